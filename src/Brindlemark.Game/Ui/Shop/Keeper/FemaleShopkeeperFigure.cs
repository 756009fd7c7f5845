namespace Brindlemark.Game.Ui.Shop;

/// <summary>The woman behind the counter: the colours chosen for her, and her changing face.</summary>
public sealed class FemaleShopkeeperFigure : Behaviour
{
    public static readonly IReadOnlyList<SKColor> eyeColors =
        [.. new[] { "8A5A38", "4C93D8", "5FA548", "D9A441", "8E98A3", "9460C8" }.Select(Tone.Hex)];

    private static readonly SKColor PlainBrown = new(128, 102, 76);
    private static readonly SKColor PlainGreen = new(51, 102, 76);

    public static SKColor SkinTone => Stored(PlayerOptions.FemaleShopKeeperSkinTone, PlainBrown);

    public static SKColor Hair => Stored(PlayerOptions.FemaleShopKeeperHair, PlainBrown);

    public static SKColor Outfit => Stored(PlayerOptions.FemaleShopKeeperOutfit, PlainGreen);

    public static int Eyes => Math.Clamp(PlayerOptions.FemaleShopKeeperEyes.Value, 0, eyeColors.Count - 1);

    public static SKColor EyeColour => eyeColors[Eyes];

    public static Appearance Looks => new("bun", Hair, SkinTone, Costume.Apron, Outfit, Tone.Parchment);

    private ShopkeeperFigure Figure => (ShopkeeperFigure)Node;

    public static void SetSkinTone(SKColor colour) => Choose(PlayerOptions.FemaleShopKeeperSkinTone, colour);

    public static void SetHair(SKColor colour) => Choose(PlayerOptions.FemaleShopKeeperHair, colour);

    public static void SetOutfitColor(SKColor colour) => Choose(PlayerOptions.FemaleShopKeeperOutfit, colour);

    /// <summary>A hue from 0 to 1, at its strongest.</summary>
    public static void SetHair(float hue) => SetHair(SKColor.FromHsv(hue * 360 % 360, 100, 100));

    public static void SetOutfitColor(float hue) => SetOutfitColor(SKColor.FromHsv(hue * 360 % 360, 100, 100));

    public static void SetEyes(int index)
    {
        PlayerOptions.FemaleShopKeeperEyes.Value = index;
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
    private static SKColor Stored(Preference<string> choice, SKColor plain)
    {
        if (SKColor.TryParse(choice.Value, out var colour))
            return colour;
        Store(choice, plain);
        return plain;
    }

    private static void Store(Preference<string> choice, SKColor colour) =>
        choice.Value = $"#{Markup.Digits(colour)}";

    private static void Choose(Preference<string> choice, SKColor colour)
    {
        Store(choice, colour);
        ShopKeeper.OnLooksChanged?.Invoke();
    }
}
