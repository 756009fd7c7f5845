namespace Brindlemark.Game.Model.Tutorial;

/// <summary>One entry of the codex: a text of its own, a link to something in the game, or an alias.</summary>
public sealed class GlossaryEntry
{
    /// <summary>What texts call it: a phrase that they colour white leads to the entry of that name.</summary>
    public string entryName = "";

    /// <summary>Heads the entry; its first letter files it.</summary>
    public string title = "";

    /// <summary>The kind of thing that it is.</summary>
    public string subtitle = "";
    public DisplaySprite displaySprite = new();

    /// <summary>What it says.</summary>
    public string displayText = "";

    /// <summary>Reached only from texts.</summary>
    public bool hideFromIndex;

    /// <summary>Something in the game that its card leads to. Of this and the next six, one will do.</summary>
    public HeroAction? actionToShow;
    public HeroClassDefinition? classToShow;
    public LearnableSkill? skillToShow;
    public CrafterTemplate? crafterClassToShow;
    public WorldLocation? locationToShow;
    public ItemTemplate? templateToShow;
    public MOBTemplate? mobToShow;

    /// <summary>The entry that stands in for this one, which then has no text.</summary>
    public string referredGlossaryEntryName = "";

    public string firstLetter => title.Length == 0 ? " " : title[..1];

    public void Validate(int number)
    {
        if (referredGlossaryEntryName == "")
            return;

        var prefix = $"GlossaryEntry(Validate): Entry #{number}: ";
        if (entryName == "")
            Log.Error(prefix + "entryName='' has a referredEntry value but no EntryName value to allow for lookups!");
        if (displayText != "")
            Log.Error(prefix + $"The entry for '{entryName}' has both a referredEntry value and display Text!");
    }

    internal void TakePictureOfLink() => displaySprite = templateToShow?.displaySprite ?? locationToShow?.displaySprite
        ?? skillToShow?.displaySprite ?? crafterClassToShow?.displaySprite ?? classToShow?.displaySprite
            ?? displaySprite;
}
