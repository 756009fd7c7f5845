namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    private static SoundClip[] Handling() =>
    [
        Clip("buttonClick", .14f, take => take.Wood(0, 760), SOFT),
        Clip("moveDrag", .3f, take =>
        {
            take.Noise(0, .16f, 500, 900, 1, .4f);
            take.Wood(.12f, 380, .12f);
        }, SOFT),
        Clip("paperSlide", .4f, take => take.Paper(0, .32f), SOFT),
        Clip("pagingSound", .32f, take =>
        {
            take.Paper(0, .16f);
            take.Noise(.15f, .07f, 900, 500, 1.1f);
        }, SOFT),
        Clip("openJournal", .75f, take =>
        {
            take.Thud(0, 140, .35f);
            take.Paper(.08f, .2f);
            take.Paper(.3f, .24f, .7f);
        }, SOFT),
        Clip("itemPickup", .3f, take =>
        {
            take.Noise(0, .08f, 700, 1500, .8f, .3f);
            take.Tone(.04f, .08f, 390, 700, .6f, .004f, 0);
        }),
        Clip("changeCraftingComponent", .4f, take =>
        {
            take.Glass(0, 1760, .5f);
            take.Wood(.07f, 560);
        }, SOFT),
        Clip("changeCraftingRecipe", .4f, take =>
        {
            take.Paper(0, .18f, .8f);
            take.Wood(.17f, 640, .5f);
        }, SOFT),
        Clip("genericStartCrafting", .95f, take =>
        {
            take.Wood(0, 300);
            take.Wood(.15f, 340);
            take.Bubbles(.28f, 7, .5f);
        }),
        Clip("invalidActionBeep", .32f, take =>
        {
            take.Wood(0, 230);
            take.Wood(.11f, 190);
        }, .8f),
        Clip("clipError", .6f, take => take.Run(0, .13f, Marimba, 57, 53), .8f),
        Clip("clipCannotAfford", .75f, take =>
        {
            take.Coin(0, .35f);
            take.Lute(.1f, 53, 1, .5f);
            take.Lute(.28f, 49, 1, .6f);
        }),
        Clip("abandonedAd", .8f, take =>
        {
            take.Flute(0, 69, .18f);
            take.Tone(.2f, .4f, 392, 330, .45f, .03f, .01f, .2f);
        }, .8f),
        Clip("storageCleared", .8f, take =>
        {
            take.Noise(0, .25f, 400, 700, 1.4f, .2f);
            take.Thud(.24f);
            take.Marimba(.36f, 74, .6f);
        }),
    ];
}
