namespace Brindlemark.Game.Sounds;

public static partial class SoundLibrary
{
    private static SoundClip[] Shop() =>
    [
        Clip("doorBell", 1.5f, take =>
        {
            take.Run(0, .085f, (_, at, note) => take.Bell(at, note, 1 - at * 1.8f, .9f), 93, 90, 93, 90, 93);
        }, .7f),
        Clip("counterBell", 1.7f, take =>
        {
            take.Wood(0, 900, .3f);
            take.Bell(0, 93, 1, 2);
        }),
        Clip("doorCreak", .95f, take =>
        {
            take.Buzz(0, .35f, 34, 70, (620, 1500), 3);
            take.Buzz(.3f, .35f, 85, 48, (700, 1650), 3);
            take.Thud(.68f, 120, .3f);
        }, .7f),
        Clip("knock", .6f, take => take.Run(0, .16f, (_, at, hertz) => take.Wood(at, hertz), 205, 198, 210)),
        Clip("coinDrop", .35f, take =>
        {
            take.Coin(0);
            take.Coin(.06f, .35f);
        }, SOFT),
        Clip("purr", 1.5f, take =>
        {
            take.Buzz(0, .75f, 25, 27, (170, 430), 1);
            take.Buzz(.78f, .6f, 23, 21, (140, 380), .7f);
        }, .7f),
        Clip("dealGood", 1.4f, take =>
        {
            take.Thud(0, 130);
            take.Coins(.1f, 5, .3f);
            take.Run(.12f, .09f, Marimba, 74, 78, 81, 86);
        }),
        Clip("dealRefused", .8f, take =>
        {
            take.Wood(0, 250);
            take.Run(.04f, .17f, (_, at, note) => take.Lute(at, note, 1, .45f), 55, 49);
        }),
    ];
}
