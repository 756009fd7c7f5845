namespace Brindlemark.Game.Model.Tutorial;

/// <summary>One entry of the codex: a text of its own, a link to something in the game, or an alias.</summary>
public sealed class GlossaryEntry
{
    public string entryName = "";
    public string title = "";
    public string subtitle = "";
    public DisplaySprite displaySprite = new();
    public string displayText = "";
    public bool hideFromIndex;
    public HeroAction? actionToShow;
    public HeroClassDefinition? classToShow;
    public LearnableSkill? skillToShow;
    public CrafterTemplate? crafterClassToShow;
    public WorldLocation? locationToShow;
    public ItemTemplate? templateToShow;
    public MOBTemplate? mobToShow;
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
