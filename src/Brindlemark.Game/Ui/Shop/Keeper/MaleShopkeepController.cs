namespace Brindlemark.Game.Ui.Shop;

/// <summary>The men who can stand behind the counter, and which of them was chosen.</summary>
public static class MaleShopkeepController
{
    /// <summary>The choice is stored as a place in this list: only append.</summary>
    public static readonly IReadOnlyList<(string Name, Appearance Looks)> Shopkeepers =
    [
        ("Tobit", new("short4", "A8562A", "F2C8A0", Costume.Apron, "F2E4C8", "B8774A") { Beard = "chin" }),
        ("Barnaby", new("noHair1", "7A3A22", "C98A5C", Costume.Apron, "4C6FA8", "F2DDB0") { Beard = "full3" }),
        ("Idris", new("twists", "2F2320", "6F4630", Costume.Apron, "C98A2E", "8A5A38")),
        ("Old Pell", new("grayShort", "E6DFD2", "F6D3B0", Costume.Apron, "7A4E8C", "C98A5A") { Beard = "full2" }),
        ("Sorrel", new("short3", "D9A441", "E8B58A", Costume.Apron, "B8503A", "F2DDB0") { PointedEars = true }),
        ("Grub", new("short5", "2F2320", "B9C98A", Costume.Apron, "5B6470", "B8774A")
        {
            PointedEars = true, Beard = "chin",
        }),
    ];

    public static int currentSkin => Math.Clamp(PlayerOptions.MaleShopKeeperSkin.Value, 0, Shopkeepers.Count - 1);

    public static Appearance Looks => Shopkeepers[currentSkin].Looks;

    /// <summary>Before the first comes the last, and after the last the first.</summary>
    public static void ChangeTexture(int index)
    {
        PlayerOptions.MaleShopKeeperSkin.Value =
            index < 0 ? Shopkeepers.Count - 1 : index < Shopkeepers.Count ? index : 0;
        ShopKeeper.OnLooksChanged?.Invoke();
    }

    public static void GoForward() => ChangeTexture(currentSkin + 1);

    public static void GoBackward() => ChangeTexture(currentSkin - 1);
}
