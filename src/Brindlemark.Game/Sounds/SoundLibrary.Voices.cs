namespace Brindlemark.Game.Sounds;

// Nobody speaks words aloud: people hum the rhythm of what their parchment says.
public static partial class SoundLibrary
{
    private const string VOWELS = "aeiouy";
    private const float SYLLABLE = .105f;
    private const int MOST_SYLLABLES = 9;

    public static SoundClip Murmur(string text, bool isFemale)
    {
        var plain = Markup.Strip(text).ToLowerInvariant();
        var vowels = plain.Where((letter, i) => VOWELS.Contains(letter) && (i == 0 || !VOWELS.Contains(plain[i - 1])))
            .Take(MOST_SYLLABLES).DefaultIfEmpty('u').ToArray();
        return Clip($"murmur: {plain}", vowels.Length * SYLLABLE + .25f, take =>
        {
            for (var i = 0; i < vowels.Length; i++)
            {
                var hertz = (isFemale ? 250 : 145) * take.Random.Range(.9f, 1.18f);
                var glide = i < vowels.Length - 1 ? 1.03f : plain.EndsWith('?') ? 1.35f : .84f;
                var length = SYLLABLE * (i < vowels.Length - 1 ? .95f : 1.7f);
                take.Buzz(i * SYLLABLE, length, hertz, hertz * glide, MouthFor(vowels[i]), 1);
                take.Tone(i * SYLLABLE, length, hertz, hertz * glide, .16f, .02f, 0, .3f);
            }
        }, SOFT);
    }

    private static SoundClip[] Voices() =>
    [
        Clip("sigh", .9f, take =>
        {
            take.Noise(0, .75f, 1150, 600, 1, .25f, 2.5f);
            take.Buzz(.05f, .5f, 190, 130, MouthFor('a'), .16f);
        }, SOFT),
        Clip("grumble", .8f, take => take.Run(0, .17f, (_, at, hertz) =>
        {
            take.Buzz(at, .22f, hertz, hertz * .85f, MouthFor('u'), 1);
        }, 118, 104, 90), .7f),
        Clip("laugh", .8f, take => take.Run(0, .135f, (_, at, hertz) =>
        {
            take.Noise(at, .05f, 1300, 1100, .5f, .4f, 2);
            take.Buzz(at + .03f, .09f, hertz, hertz * .9f, MouthFor('a'), 1);
        }, 265, 245, 225, 205), .7f),
        Clip("achoo", 1, take =>
        {
            take.Buzz(0, .35f, 210, 300, MouthFor('a'), .5f);
            take.Noise(.44f, .14f, 3400, 2400, 1.6f, .08f, 1.5f);
            take.Buzz(.53f, .26f, 340, 190, MouthFor('u'), 1);
        }, .7f),
    ];

    private static (float Low, float High) MouthFor(char vowel) => vowel switch
    {
        'a' => (730, 1150),
        'e' => (500, 1750),
        'o' => (500, 850),
        'u' => (340, 800),
        _ => (330, 2100),
    };
}
