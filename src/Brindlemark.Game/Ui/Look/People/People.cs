namespace Brindlemark.Game.Ui.Look;

/// <summary>The people of the town: 0 to 59 are heroes and crafters, 60 to 139 customers.</summary>
public static class People
{
    public const int COUNT = 140;

    private static readonly string[] Hair =
        ["2F2320", "6B3A20", "A8562A", "D9A441", "8E8C93", "E6DFD2", "7A2E2A", "4A3B6B"];
    private static readonly string[] Skin =
        ["F6D3B0", "E8B58A", "C98A5C", "9A6040", "6F4630", "F2C8A0", "B9C98A", "9FC0C4"];
    private static readonly string[] Cloth =
        ["3E7A74", "B8503A", "4C6FA8", "7A4E8C", "6C8A3A", "8A5A38", "C98A2E", "5B6470", "F2E4C8"];
    private static readonly string[] Trim = ["EDB84A", "F2DDB0", "D9573F", "8FC3C8", "B98A5A"];
    private static readonly string[] Grounds = ["D9A15A", "7FA99B", "C9785A", "8C9CC0", "B7A85C"];
    private static readonly string[] Moods =
    [
        "smile", "calm", "driven", "cheeky", "smile", "serious", "eyesClosed", "cute", "suspicious", "smile",
        "calm",
    ];

    private static readonly string[] Beards =
        ["full2", "moustache3", "full3", "goatee2", "moustache9", "full4", "chin", "moustache2"];

    /// <summary>Heads that suit the story; hats sit well on only some of them.</summary>
    private static readonly (string Head, bool Hat)[] Women =
    [
        ("bangs", true), ("bun", false), ("longBangs", true), ("grayBun", false), ("medium2", true),
        ("bangs2", false), ("mediumBangs2", true), ("long", true), ("buns", false), ("medium3", true),
        ("longCurly", false), ("mediumBangs3", true), ("grayMedium", false), ("cornrows2", false), ("medium1", true),
        ("bun2", false), ("mediumBangs", true), ("hijab", false),
    ];

    private static readonly (string Head, bool Hat)[] Men =
    [
        ("short2", true), ("noHair1", true), ("short4", false), ("grayShort", true), ("dreads2", false),
        ("short5", true), ("noHair3", true), ("shaved3", false), ("short3", true), ("turban", false),
        ("twists", false), ("noHair2", true), ("afro", false), ("cornrows", false), ("dreads1", false),
    ];

    /// <summary>
    /// Person number n, always the same one: even numbers are women, odd ones men. Every list is walked at its own
    /// pace, so that neighbours differ in everything. Numbers are saved, so the lists must stay as they are.
    /// </summary>
    public static Appearance Number(int n)
    {
        var woman = n % 2 == 0;
        var i = n / 2;
        var (head, hat) = woman ? Women[i % Women.Length] : Men[i % Men.Length];
        var costume = (Costume)((i + i / 6) % 6);
        var headgear = (costume, i / 3 % 2) switch
        {
            _ when !hat => Headgear.None,
            (Costume.Plate or Costume.Fur, 0) => Headgear.Helmet,
            (Costume.Robe, 0) => Headgear.PointedHat,
            (Costume.Cloak or Costume.Tunic, 0) => Headgear.FeatherCap,
            (Costume.Apron, 0) => Headgear.Kerchief,
            (Costume.Robe or Costume.Cloak, 1) => Headgear.Circlet,
            _ => Headgear.None,
        };
        return new(head, Hair[(i * 3 + n % 2) % Hair.Length], Skin[(i * 5 + i / 8 + n % 2 * 3) % Skin.Length], costume,
            Cloth[(i * 4 + n % 2 * 2) % Cloth.Length], Trim[(i * 2 + n % 2) % Trim.Length])
        {
            Headgear = headgear,
            Beard = !woman && i % 3 != 1 ? Beards[(i * 3 + i / 4) % Beards.Length] : null,
            Expression = Moods[(n * 3 + i) % Moods.Length],
            PointedEars = i % 7 == 3
                && head is "short2" or "short3" or "short5" or "noHair1" or "noHair2" or "medium3" or "medium2",
        };
    }

    /// <summary>A colour for the niche behind person number n, so that a queue is not all of one.</summary>
    public static SKColor GroundOf(int n) => Tone.Hex(Grounds[Math.Abs(n) % Grounds.Length]);
}
