namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    /// <summary>What things say when they are used up, opened or given.</summary>
    private static SoundClip[] Things() =>
    [
        Clip("sip", .6f, take =>
        {
            take.Noise(0, .2f, 900, 2300, .5f, .6f);
            take.Bubbles(.22f, 2, .14f, 260);
        }, SOFT),
        Clip("bite", .55f, take =>
        {
            take.Noise(0, .05f, 2600, 1300, 1);
            take.Wood(.01f, 310, .5f);
            take.Noise(.2f, .04f, 1500, 900, .5f);
            take.Noise(.32f, .04f, 1300, 800, .4f);
        }, SOFT),
        Clip("pageTurned", .45f, take => take.Paper(0, .34f, .8f), SOFT),
        Clip("sackOpened", .5f, take =>
        {
            take.Noise(0, .26f, 400, 900, .8f, .4f);
            take.Thud(.24f, 95, .4f);
        }),
        Clip("tinOpened", .6f, take =>
        {
            take.Wood(0, 620, .4f);
            take.Glass(.1f, 1480, .6f);
            take.Coin(.2f, .3f);
        }, .8f),
        Clip("basketOpened", .55f, take =>
        {
            take.Run(0, .06f, (_, at, hertz) => take.Wood(at, hertz, .5f), 720, 610, 760, 660);
            take.Noise(.24f, .14f, 700, 1200, .5f, .3f);
        }, .8f),
        Clip("chestOpened", .95f, take =>
        {
            take.Anvil(0, .25f);
            take.Buzz(.12f, .45f, 40, 78, (560, 1300), 2.4f);
            take.Thud(.6f, 105, .6f);
        }, .8f),
        Clip("giftOfLeaves", .9f, take =>
        {
            take.Paper(0, .24f, .6f);
            take.Marimba(.2f, 81, .5f);
        }, .8f),
        Clip("giftOfStones", .9f, take =>
        {
            take.Run(0, .07f, (_, at, hertz) => take.Wood(at, hertz, .6f), 980, 1240, 860);
            take.Marimba(.24f, 78, .5f);
        }, .8f),
        Clip("giftOfWool", .9f, take =>
        {
            take.Thud(0, 130, .5f);
            take.Marimba(.2f, 74, .5f);
        }, .8f),
    ];
}
