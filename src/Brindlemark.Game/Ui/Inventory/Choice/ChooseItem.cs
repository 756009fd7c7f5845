namespace Brindlemark.Game.Ui.Inventory;

/// <summary>The one screen on which the player picks from a list of items or recipes.</summary>
public sealed partial class ChooseItem : InitializeableComponent
{
    public const string HEADING_CRAFT_ITEMS = "Craft Items";
    public const string HEADING_KNOWN_ITEMS = "Known Items";

    public static ItemChoiceRequest? OnRequestDisplayItems;
}
