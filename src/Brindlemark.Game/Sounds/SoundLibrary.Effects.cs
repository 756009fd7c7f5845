namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    private static SoundClip[] Handling() =>
    [
        Clip("buttonClick", .14f, take => take.Wood(0, 760), SOFT),
        Clip("moveDrag", .22f, take => { take.Noise(0, .16f, 500, 900, 1, .4f); take.Wood(.12f, 380, .12f); }, SOFT),
        Clip("paperSlide", .4f, take => take.Paper(0, .32f), SOFT),
        Clip("pagingSound", .32f, take => { take.Paper(0, .16f); take.Noise(.15f, .07f, 900, 500, 1.1f); }, SOFT),
        Clip("openJournal", .65f, take => { take.Thud(0, 140, .35f); take.Paper(.08f, .2f); take.Paper(.3f, .24f, .7f); }, SOFT),
        Clip("itemPickup", .3f, take => { take.Noise(0, .08f, 700, 1500, .8f, .3f); take.Tone(.04f, .08f, 390, 700, .6f, .004f, 0); }),
        Clip("changeCraftingComponent", .4f, take => { take.Glass(0, 1760, .5f); take.Wood(.07f, 560); }, SOFT),
        Clip("changeCraftingRecipe", .4f, take => { take.Paper(0, .18f, .8f); take.Wood(.17f, 640, .5f); }, SOFT),
        Clip("genericStartCrafting", .95f, take => { take.Wood(0, 300); take.Wood(.15f, 340); take.Bubbles(.28f, 7, .5f); }),
        Clip("invalidActionBeep", .32f, take => { take.Wood(0, 230); take.Wood(.11f, 190); }, .8f),
        Clip("clipError", .6f, take => take.Run(0, .13f, Marimba, 57, 53), .8f),
        Clip("clipCannotAfford", .75f, take => { take.Coin(0, .35f); take.Lute(.1f, 53, 1, .5f); take.Lute(.28f, 49, 1, .6f); }),
        Clip("abandonedAd", .8f, take => { take.Flute(0, 69, .18f); take.Tone(.2f, .4f, 392, 330, .45f, .03f, .01f, .2f); }, .8f),
        Clip("storageCleared", .8f, take => { take.Noise(0, .25f, 400, 700, 1.4f, .6f); take.Thud(.24f); take.Marimba(.36f, 74, .6f); }),
    ];

    private static SoundClip[] Rewards() =>
    [
        Clip("coinsSale", .85f, take => take.Coins(0, 8, .5f)),
        Clip("shopItemCollect", 1, take => { take.Wood(0, 320); take.Coins(.06f, 4, .2f); take.Bell(.22f, 86, .7f, .9f); }),
        Clip("recoveredItem", .8f, take => { take.Wood(0, 440, .6f); take.Run(.06f, .1f, Marimba, 69, 74); }),
        Clip("gainXP", .8f, take => take.Run(0, .055f, Marimba, 74, 76, 78, 81, 83), .8f),
        Clip("learnSkill", 1.5f, take => { take.Paper(0, .14f, .6f); take.Run(.1f, .08f, Lute, 62, 69, 74, 76); take.Bell(.44f, 90, .5f); }),
        Clip("levelUpAvailable", 1.2f, take => take.Run(0, .16f, Bell, 81, 86), .8f),
        Clip("npcLevelUp", 1.1f, take => { take.Run(0, .11f, Flute, 74, 78); take.Flute(.22f, 81, .45f); take.Lute(.22f, 62, .6f); }),
        Clip("levelUp", 2, take => { take.Run(0, .1f, Lute, 62, 66, 69, 74); take.Run(.42f, .02f, Bell, 78, 81, 86); take.Thud(.42f, 73, .6f); }),
        Clip("LevelUp", 1.6f, take => { take.Run(0, .13f, Flute, 69, 69, 71); take.Flute(.39f, 74, .7f); take.Run(.39f, .03f, Lute, 50, 57, 66); }),
        Clip("HeroLevelup", 2, take =>
        {
            take.Run(0, .14f, (_, at, note) => Horn(take, at, note, .13f), 57, 57, 57);
            take.Run(.42f, 0, (_, at, note) => Horn(take, at, note, .95f), 62, 66, 69);
            take.Thud(.42f, 73);
        }),
        Clip("heroDefeat1", 2.2f, take => { take.Run(0, .3f, Lute, 62, 60, 58, 57); take.Lute(.9f, 38, 1.2f); take.Thud(.9f, 62, .7f); }),
        Clip("reviveSound", 2.4f, take => { take.Run(0, .09f, Lute, 50, 57, 62, 66, 69, 74, 78, 81); take.Flute(.7f, 86, 1.1f, .7f); }),
        Clip("rewardedAdBoost", 1.6f, take => { take.Noise(0, .45f, 600, 4000, .9f, .8f); take.Run(.3f, .07f, Bell, 74, 81, 86, 88, 93); }),
        Clip("reputationGain", 1.3f, take => { take.Run(0, .025f, Lute, 55, 59, 62); take.Run(.22f, .025f, Lute, 62, 66, 69, 74); }),
        Clip("reputationLoss", 1.3f, take => { take.Run(0, .03f, Lute, 62, 65, 69); take.Run(.28f, .04f, Lute, 58, 55, 50); }),
        Clip("A Present", 1.6f, take => { take.Paper(0, .22f); take.Bubbles(.22f, 1, .01f, 500); take.Run(.3f, .1f, Bell, 81, 83, 90); }),
        Clip("welcome", 2.2f, take => { take.Run(0, .045f, Lute, 50, 57, 62, 66, 69); take.Flute(.35f, 74, .25f); take.Flute(.62f, 78, .8f); }),
    ];

    private static SoundClip[] Shop() =>
    [
        Clip("doorBell", 1.5f, take => take.Run(0, .085f, (_, at, note) => take.Bell(at, note, 1 - at * 1.8f, .9f), 93, 90, 93, 90, 93), .7f),
        Clip("counterBell", 1.7f, take => { take.Wood(0, 900, .3f); take.Bell(0, 93, 1, 2); }),
        Clip("doorCreak", .95f, take => { take.Buzz(0, .35f, 34, 70, (620, 1500), 3); take.Buzz(.3f, .35f, 85, 48, (700, 1650), 3); take.Thud(.68f, 120, .3f); }, .7f),
        Clip("knock", .6f, take => take.Run(0, .16f, (_, at, hertz) => take.Wood(at, hertz), 205, 198, 210)),
        Clip("coinDrop", .35f, take => { take.Coin(0); take.Coin(.06f, .35f); }, SOFT),
        Clip("purr", 1.5f, take => { take.Buzz(0, .75f, 25, 27, (170, 430), 1); take.Buzz(.78f, .6f, 23, 21, (140, 380), .7f); }, .7f),
        Clip("dealGood", 1.4f, take => { take.Thud(0, 130); take.Coins(.1f, 5, .3f); take.Run(.12f, .09f, Marimba, 74, 78, 81, 86); }),
        Clip("dealRefused", .8f, take => { take.Wood(0, 250); take.Run(.04f, .17f, (_, at, note) => take.Lute(at, note, 1, .45f), 55, 49); }),
    ];

    private static SoundClip[] Shows() =>
    [
        Clip("heal", 1.3f, take => { take.Bubbles(0, 3, .3f, 260); take.Run(.3f, .1f, Bell, 78, 81); }),
        Clip("restore", 1.6f, take => { take.Bubbles(0, 4, .3f, 300); take.Run(.28f, .07f, Lute, 62, 69, 74, 78, 81); }),
        Clip("healRisingCross", 1.4f, take => { take.Run(0, .15f, Flute, 74, 78, 81); take.Bell(.45f, 86, .5f); }),
        Clip("healBandage", .9f, take => { take.Noise(0, .2f, 900, 2200, 1.5f, .7f); take.Noise(.22f, .16f, 2200, 1000, 1.3f, .3f); take.Marimba(.42f, 74, .6f); }),
        Clip("prolongedHealing", 2, take => take.Run(0, .26f, Marimba, 69, 74, 69, 74, 78)),
        Clip("boostAccuracy", .9f, take => { take.Noise(0, .2f, 1200, 3800, 1.3f, .85f, 3); take.Wood(.2f, 420); take.Glass(.22f, 2349, .4f); }),
        Clip("boostSpeed", .9f, take => { take.Noise(0, .4f, 400, 3000, 1.2f, .6f, 2); take.Run(.1f, .04f, Marimba, 69, 74, 78, 81, 86, 90); }),
        Clip("boostDamage", 1, take => { take.Noise(0, .22f, 2500, 5200, 1.6f, .4f, 6); take.Anvil(.26f, .7f); }),
        Clip("beserkBoost", 1.1f, take => { take.Run(0, .15f, (_, at, hertz) => take.Thud(at, hertz), 82, 82, 110); take.Buzz(.3f, .5f, 80, 115, (600, 1000), 2); }),
        Clip("sparkleArea", 1.4f, take => take.Run(0, .06f, Bell, 93, 88, 95, 90, 98, 93, 100), .8f),
        Clip("insight", 1.5f, take => { take.Tone(0, .3f, 440, 880, .3f, .1f, 0); take.Bell(.28f, 88); }),
        Clip("profits", 1.2f, take => { take.Run(0, .12f, Bell, 83, 88); take.Coins(.2f, 10, .6f); }),
        Clip("poisonGas", 1.3f, take => { take.Noise(0, 1.1f, 3200, 900, 1.4f, .1f); take.Bubbles(.2f, 6, .8f, 170); }),
        Clip("poisonDart", .6f, take => { take.Noise(0, .13f, 4200, 1500, 2, .3f, 4); take.Wood(.13f, 300); take.Tone(.15f, .25f, 150, 120, .25f, .005f, .2f, .5f); }),
        Clip("shockTrap", .8f, take =>
        {
            take.Buzz(0, .5f, 95, 60, (1400, 3100), 4);
            for (var i = 0; i < 14; i++)
                take.Noise(take.Random.Range(0f, .5f), .012f, 4500, 2500, 1.4f);
        }),
    ];

    private static void Horn(Take take, float at, float note, float length) =>
        take.Tone(at, length, Take.Hertz(note), Take.Hertz(note), .4f, .03f, .003f, .7f, .45f, .25f, .12f);
}
