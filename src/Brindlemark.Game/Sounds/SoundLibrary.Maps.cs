namespace Brindlemark.Game.Sounds;

// What is heard on opening each map.
public static partial class SoundLibrary
{
    private static SoundClip[] Maps() =>
    [
        Clip("mapFarmland", 2, take =>
        {
            take.Run(0, .13f, Lute, 62, 66, 69, 74);
            take.Run(.6f, .11f, (_, at, hertz) => take.Tone(at, .07f, hertz, hertz * 1.3f, .2f, .01f, 0), 2600, 2900,
                2600, 3200);
        }, SOFT),
        Clip("mapFen", 2.4f, take =>
        {
            take.Bell(0, 59, .7f, 2.2f);
            take.Run(.5f, .24f, (_, at, hertz) => take.Buzz(at, .14f, hertz, hertz * 1.2f, (450, 900), 1.2f), 70, 78);
            take.Bubbles(1.1f, 3, .5f, 240);
        }, SOFT),
        Clip("mapTerraces", 2, take =>
        {
            take.Thud(0, 73);
            take.Bubbles(.1f, 9, .9f, 190);
            take.Noise(.4f, 1.1f, 2200, 4200, .5f, .6f);
            take.Tone(.8f, .6f, 1050, 1175, .16f, .2f, .01f);
        }, SOFT),
        Clip("mapSummit", 2.6f, take =>
        {
            take.Noise(0, 2, 380, 760, .9f, .45f, 5);
            take.Run(0, .38f, Bell, 86, 93, 90);
        }, SOFT),
        Clip("mapMill", 1.8f, take =>
        {
            take.Buzz(0, .5f, 46, 64, (500, 1200), 1);
            take.Run(.1f, .22f, (_, at, hertz) => take.Wood(at, hertz), 190, 150, 190, 150, 190);
            take.Tone(1.25f, .08f, 3000, 3700, .15f, .01f, 0);
        }, SOFT),
        Clip("mapSunken", 2.4f, take =>
        {
            take.Bubbles(0, 10, 1.1f, 300);
            take.Run(.3f, .6f, (_, at, note) => take.Bell(at, note, .6f, 1.6f), 54, 50);
        }, SOFT),
        Clip("mapMine", 2, take =>
        {
            take.Noise(0, 1.5f, 130, 80, 1.2f, .3f);
            take.Run(0, .4f, (_, at, level) => take.Anvil(at, level), .7f, .35f, .15f);
        }, SOFT),
        Clip("mapVault", 2.2f, take =>
        {
            take.Run(0, .09f, (_, at, hertz) => take.Wood(at, hertz, .5f), 700, 760, 700, 820);
            take.Coins(.45f, 3, .5f);
            take.Run(.5f, .2f, Lute, 47, 54, 62);
        }, SOFT),
        Clip("mapLedger", 2.6f, take =>
        {
            take.Thud(0, 140, .35f);
            take.Paper(.05f, .45f);
            take.Paper(.35f, .4f);
            take.Run(.7f, .28f, Lute, 66, 64, 62, 57);
        }, SOFT),
    ];
}
