using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>A hero's effects in brief, in a strip at the foot of the skill tree.</summary>
public sealed class HeroActiveEffectsListViewer : Wash
{
    public int minimumEntries = 3;

    private readonly Pool<ActiveEffectDisplay> entries;
    private readonly ThemedText textNone = new()
    {
        Text = "No Active Effects", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
    };

    public HeroActiveEffectsListViewer()
    {
        (Colour, BlocksPointer, Place) = (Tone.Night.Fade(.72f), true, Place.Bottom(176));
        var contentList = new Row { Gap = 10, Padding = (4, 12, 12, 14), Align = Alignment.Stretch };
        entries = new(contentList, () => new ActiveEffectDisplay());
        Add(new Picture { Sprite = Sprites.Parse("sparkles Gold"), Place = Place.At(46, 22, 80, 80) });
        Add(new ThemedText
        {
            Text = "Effects", Style = TextStyle.Label, Colour = Tone.TextSoft, Align = Alignment.Centre,
            Place = Place.At(6, 104, 160, 52),
        });
        Add(new ThemedScrollView { IsHorizontal = true, Place = Place.Fill(170, 0, 0, 0), Children = [contentList] });
        Add(textNone);
    }

    public void RefreshList(HeroData hero)
    {
        var effects = hero.shown.activeEffects;
        textNone.IsActive = effects.Count == 0;
        entries.Show(Enumerable.Range(0, Math.Max(effects.Count, minimumEntries)), (entry, index) =>
        {
            if (index < effects.Count)
                entry.Setup(effects[index], effect => QuickView.instance.Show(effect), index);
            else
                entry.MakeBlank();
        });
    }
}
