namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    private static SoundClip[] Rewards() =>
    [
        Clip("coinsSale", .85f, take => take.Coins(0, 8, .5f), .5f),
        Clip("shopItemCollect", 1, take =>
        {
            take.Wood(0, 320);
            take.Coins(.06f, 4, .2f);
            take.Bell(.22f, 86, .7f, .9f);
        }),
        Clip("recoveredItem", .8f, take =>
        {
            take.Wood(0, 440, .6f);
            take.Run(.06f, .1f, Marimba, 69, 74);
        }),
        Clip("gainXP", .8f, take => take.Run(0, .055f, Marimba, 74, 76, 78, 81, 86), .8f),
        Clip("learnSkill", 1.5f, take =>
        {
            take.Paper(0, .14f, .6f);
            take.Run(.1f, .08f, Lute, 62, 69, 74, 76);
            take.Bell(.44f, 90, .5f);
        }),
        Clip("levelUpAvailable", 1.2f, take => take.Run(0, .16f, Bell, 81, 86), .8f),
        Clip("npcLevelUp", 1.1f, take =>
        {
            take.Run(0, .11f, Flute, 74, 78);
            take.Flute(.22f, 81, .45f);
            take.Lute(.22f, 62, .6f);
        }),
        Clip("levelUp", 2, take =>
        {
            take.Run(0, .1f, Lute, 62, 66, 69, 74);
            take.Run(.42f, .02f, Bell, 78, 81, 86);
            take.Thud(.42f, 73, .6f);
        }),
        Clip("LevelUp", 1.6f, take =>
        {
            take.Run(0, .13f, Flute, 69, 69, 71);
            take.Flute(.39f, 74, .7f);
            take.Run(.39f, .03f, Lute, 50, 57, 66);
        }),
        Clip("HeroLevelup", 2, take =>
        {
            take.Run(0, .14f, (_, at, note) => Horn(take, at, note, .13f), 57, 57, 57);
            take.Run(.42f, 0, (_, at, note) => Horn(take, at, note, .95f), 62, 66, 69);
            take.Thud(.42f, 73);
        }),
        Clip("waxSeal", 2.6f, take =>
        {
            take.Thud(0, 110, 2);
            take.Noise(.05f, .3f, 900, 300, .25f, .15f);
            take.Run(.45f, .13f, Bell, 62, 66, 69, 74, 78);
            take.Run(.46f, 0, (_, at, note) => Horn(take, at, note, 1.4f), 50, 57, 62);
        }),
        Clip("homecoming", 1.6f, take =>
        {
            take.Run(0, .03f, Lute, 50, 57, 62, 66);
            take.Thud(0, 73, .5f);
            Horn(take, .02f, 57, .14f);
            Horn(take, .2f, 62, .55f);
        }),
        Clip("lootFound", .5f, take =>
        {
            take.Wood(0, 392, .4f);
            take.Marimba(0, 74);
        }, SOFT),
        Clip("heroDefeat1", 2.2f, take =>
        {
            take.Run(0, .3f, Lute, 62, 60, 58, 57);
            take.Lute(.9f, 38, 1.2f);
            take.Thud(.9f, 62, .7f);
        }),
        Clip("reviveSound", 2.4f, take =>
        {
            take.Run(0, .09f, Lute, 50, 57, 62, 66, 69, 74, 78, 81);
            take.Flute(.7f, 86, 1.1f, .7f);
        }),
        Clip("rewardedAdBoost", 1.6f, take =>
        {
            take.Noise(0, .45f, 600, 4000, .9f, .8f);
            take.Run(0, .1f, Bell, 74, 81, 86, 88, 93);
        }),
        Clip("reputationGain", 1.3f, take =>
        {
            take.Run(0, .025f, Lute, 55, 59, 62);
            take.Run(.22f, .025f, Lute, 62, 66, 69, 74);
        }),
        Clip("reputationLoss", 1.3f, take =>
        {
            take.Run(0, .03f, Lute, 62, 65, 69);
            take.Run(.28f, .04f, Lute, 58, 55, 50);
        }),
        Clip("A Present", 1.6f, take =>
        {
            take.Paper(0, .22f);
            take.Bubbles(.22f, 1, .01f, 500);
            take.Run(.3f, .1f, Bell, 81, 83, 90);
        }),
        Clip("welcome", 2.2f, take =>
        {
            take.Run(0, .045f, Lute, 50, 57, 62, 66, 69);
            take.Flute(.35f, 74, .25f);
            take.Flute(.62f, 78, .8f);
        }),
    ];

    private static void Horn(Take take, float at, float note, float length) =>
        take.Tone(at, length, Take.Hertz(note), Take.Hertz(note), .4f, .03f, .003f, .7f, .45f, .25f, .12f);
}
