using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>The woman behind the counter: the colours chosen for her, and her changing face.</summary>
public sealed class FemaleShopkeeperFigure : Behaviour
{
    public static readonly IReadOnlyList<SKColor> eyeColors =
        [.. new[] { "8A5A38", "4C93D8", "5FA548", "D9A441", "8E98A3", "9460C8" }.Select(Tone.Hex)];

    private static readonly SKColor PlainBrown = new(128, 102, 76);
    private static readonly SKColor PlainGreen = new(51, 102, 76);

    public static SKColor SkinTone => Stored(SetupOptions.PREFERENCE_FemaleShopKeeperSkinTone, "#F2AA7B", PlainBrown);

    public static SKColor Hair => Stored(SetupOptions.PREFERENCE_FemaleShopKeeperHair, "#8E1B7B", PlainBrown);

    public static SKColor Outfit => Stored(SetupOptions.PREFERENCE_FemaleShopKeeperOutfit, "#43AF58", PlainGreen);

    public static int Eyes =>
        Math.Clamp(Preferences.GetInt(SetupOptions.PREFERENCE_FemaleShopKeeperEyes, 0), 0, eyeColors.Count - 1);

    public static SKColor EyeColour => eyeColors[Eyes];

    public static Appearance Looks => new("bun", Hair, SkinTone, Costume.Apron, Outfit, Tone.Parchment);

    private ShopkeeperFigure Figure => (ShopkeeperFigure)Node;

    public static void SetSkinTone(SKColor colour) => Choose(SetupOptions.PREFERENCE_FemaleShopKeeperSkinTone, colour);

    public static void SetHair(SKColor colour) => Choose(SetupOptions.PREFERENCE_FemaleShopKeeperHair, colour);

    public static void SetOutfitColor(SKColor colour) => Choose(SetupOptions.PREFERENCE_FemaleShopKeeperOutfit, colour);

    /// <summary>A hue from 0 to 1, at its strongest.</summary>
    public static void SetHair(float hue) => SetHair(SKColor.FromHsv(hue * 360 % 360, 100, 100));

    public static void SetOutfitColor(float hue) => SetOutfitColor(SKColor.FromHsv(hue * 360 % 360, 100, 100));

    public static void SetEyes(int index)
    {
        Preferences.SetInt(SetupOptions.PREFERENCE_FemaleShopKeeperEyes, index);
        ShopKeeper.OnLooksChanged?.Invoke();
    }

    public void Smile()
    {
        Figure.SetParameter(ShopkeeperFigure.IS_HAPPY, 1);
        CallLater(Normal, Chance.Range(10, 12));
    }

    public void Normal()
    {
        Figure.SetParameter(ShopkeeperFigure.IS_HAPPY, 0);
        Figure.SetParameter(ShopkeeperFigure.IS_SURPRISED, 0);
        CallLater(Chance.Range(0, 100) <= 50 ? Surprised : Smile, Chance.Range(5, 7));
    }

    public void Surprised()
    {
        Figure.SetParameter(ShopkeeperFigure.IS_SURPRISED, 1);
        CallLater(Normal, Chance.Range(5, 7));
    }

    protected override void HandleStarted() => CallLater(Smile, Chance.Range(5, 10));

    /// <summary>A stored text that is no colour is replaced by a plain one.</summary>
    private static SKColor Stored(string key, string usual, SKColor plain)
    {
        if (SKColor.TryParse(Preferences.GetString(key, usual), out var colour))
            return colour;
        Store(key, plain);
        return plain;
    }

    private static void Store(string key, SKColor colour) => Preferences.SetString(key, $"#{Markup.Digits(colour)}");

    private static void Choose(string key, SKColor colour)
    {
        Store(key, colour);
        ShopKeeper.OnLooksChanged?.Invoke();
    }
}
