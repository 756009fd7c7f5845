namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    private const int MOST_REFERRALS = 8;

    /// <summary>The card that a term in a text leads to: that of the thing it names, or the entry's own.</summary>
    public void ShowGlossaryEntry(string entryName)
    {
        var entry = Glossary.GetGlossaryEntry(entryName);
        for (var step = 0; entry is { referredGlossaryEntryName: not "" } && LinkOf(entry) is null; step++)
            entry = step < MOST_REFERRALS ? Glossary.GetGlossaryEntry(entry.referredGlossaryEntryName) : null;

        if (entry is null)
            SoundManager.instance.DoCantDoThatSound();
        else if (LinkOf(entry) is { } showLinked)
            showLinked();
        else
            Open(QuickViewFocusType.GlossaryEntry, entry.entryName, () => DescribeEntry(entry));
    }

    private Action? LinkOf(GlossaryEntry entry) => entry switch
    {
        { skillToShow: { } skill } => () => Show(skill),
        { crafterClassToShow: { } profession } => () => Show(profession),
        { templateToShow: { } template } => () => Show(template.BaseItem),
        _ => null,
    };

    private void DescribeEntry(GlossaryEntry entry)
    {
        SetHeader(entry.displaySprite, entry.title, entry.subtitle);
        SetBody(entry.displayText);
    }
}
