namespace Brindlemark.Game.Ui.Inspector;

/// <summary>One attribute of a thing, with its picture; a tap opens the attribute's own card.</summary>
public sealed class IconStatsDisplay : Pressable
{
    /// <summary>The attribute entries that the game's labels lead to.</summary>
    [KeptAcrossRuns]
    public static readonly IReadOnlyList<string> DefinitionNames =
    [
        "Health", "Defense", "Accuracy", "Luck", "Critical Chance", "Damage", "Armor", "Evade", "Critical Damage",
        "Attacks", "Initiative", "Speed", "Stealth", "Action Points", "Life Steal", "Bonus Gold", "Bonus XP",
        "Resist Fire", "Resist Frost", "Resist Poison", "Resist Shock", "Resist Breath", "Attack Range", "Belt Slots",
    ];

    private readonly Stat stat = new();

    public IconStatsDisplay() => Add(stat);

    /// <summary>The entry for a label as items write it, where a bonus counts as its attribute.</summary>
    public static GameAttributeDefinition? DefinitionOf(string label)
    {
        var name = label.Replace("Crit.", "Critical ").Replace("Res.", "Resist ");
        return GameAttributeDefinition.GetDefinition(name)
            ?? GameAttributeDefinition.GetDefinition(name.Replace("Bonus ", ""));
    }

    public void Show(string line)
    {
        var label = Markup.Strip(line).Split(':')[0];
        var definition = DefinitionOf(label);
        Setup(label, definition?.Picture, line, definition is null ? null : () => QuickView.instance.Show(definition));
    }

    public void Setup(string attributeName, Sprite? sprite, string value, Action? callback)
    {
        (Name, stat.Value, stat.Icon) = ($"CardAttribute {attributeName}", value, sprite);
        (OnClick, IsEnabled) = (callback, callback is not null);
    }
}
