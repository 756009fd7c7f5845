namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    private static SoundClip[] Shows() =>
    [
        Clip("heal", 1.3f, take =>
        {
            take.Bubbles(0, 3, .3f, 260);
            take.Run(.3f, .1f, Bell, 78, 81);
        }),
        Clip("restore", 1.6f, take =>
        {
            take.Bubbles(0, 4, .3f, 300);
            take.Run(.28f, .07f, Lute, 62, 69, 74, 78, 81);
        }),
        Clip("healRisingCross", 1.4f, take =>
        {
            take.Run(0, .15f, Flute, 74, 78, 81);
            take.Bell(.45f, 86, .5f);
        }),
        Clip("healBandage", .9f, take =>
        {
            take.Noise(0, .2f, 900, 2200, 1.5f, .7f);
            take.Noise(.22f, .16f, 2200, 1000, 1.3f, .3f);
            take.Marimba(.42f, 74, .6f);
        }),
        Clip("prolongedHealing", 2, take => take.Run(0, .26f, Marimba, 69, 74, 69, 74, 78)),
        Clip("boostAccuracy", .9f, take =>
        {
            take.Noise(0, .2f, 1200, 3800, 1.3f, .5f, 3);
            take.Wood(.2f, 420);
            take.Glass(.22f, 2349, .4f);
        }),
        Clip("boostSpeed", .9f, take =>
        {
            take.Noise(0, .4f, 400, 3000, 1.2f, .6f, 2);
            take.Run(0, .05f, Marimba, 69, 74, 78, 81, 86, 90);
        }),
        Clip("boostDamage", 1, take =>
        {
            take.Noise(0, .22f, 2500, 5200, 1.6f, .4f, 6);
            take.Anvil(.26f, .7f);
        }),
        Clip("beserkBoost", 1.1f, take =>
        {
            take.Run(0, .15f, (_, at, hertz) => take.Thud(at, hertz), 82, 82, 110);
            take.Buzz(.3f, .5f, 80, 115, (600, 1000), 2);
        }),
        Clip("sparkleArea", 1.4f, take => take.Run(0, .06f, Bell, 93, 88, 95, 90, 98, 93, 100), .8f),
        Clip("insight", 1.5f, take =>
        {
            take.Tone(0, .3f, 440, 880, .3f, .1f, 0);
            take.Bell(.28f, 88);
        }),
        Clip("profits", 1.2f, take =>
        {
            take.Run(0, .12f, Bell, 83, 88);
            take.Coins(.2f, 10, .6f);
        }),
        Clip("poisonGas", 1.3f, take =>
        {
            take.Noise(0, 1.1f, 3200, 900, 1.4f, .1f);
            take.Bubbles(.2f, 6, .8f, 170);
        }),
        Clip("poisonDart", .6f, take =>
        {
            take.Noise(0, .13f, 4200, 1500, 2, .3f, 4);
            take.Wood(.13f, 300);
            take.Tone(.15f, .25f, 150, 120, .25f, .005f, .2f, .5f);
        }),
        Clip("shockTrap", .8f, take =>
        {
            take.Buzz(0, .5f, 95, 60, (1400, 3100), 4);
            for (var i = 0; i < 14; i++)
                take.Noise(take.Random.Range(0f, .5f), .012f, 4500, 2500, 1.4f);
        }),
    ];
}
