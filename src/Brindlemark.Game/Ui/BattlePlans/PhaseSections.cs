namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>
/// Rows of moves under a heading for each of the three phases. The moves keep their order: one that follows a move of
/// a later phase stands under that later heading. A heading shows even when no row is below it.
/// </summary>
public sealed class PhaseSections<TRow> : Column where TRow : BattleActionEntry
{
    private readonly List<(Pool<TRow> Rows, Node Remark)> sections = [];
    private readonly bool hasAdvice;

    /// <param name="makeRow">Makes a new row, when there are more moves than rows.</param>
    /// <param name="battleAdvice">Stands under the middle heading.</param>
    public PhaseSections(Func<TRow> makeRow, string battleAdvice = "")
    {
        (Gap, hasAdvice) = (12, battleAdvice != "");
        AddSection("Pre-Battle Actions", "Nothing before the fight", makeRow);
        AddSection("Battle Actions", battleAdvice, makeRow);
        AddSection("Post-Battle Actions", "Nothing after the fight", makeRow);
    }

    public IEnumerable<TRow> Rows => sections.SelectMany(section => section.Rows.Active);

    public void Show<TItem>(List<TItem> items, Func<TItem, HeroAction> moveOf, Action<TRow, TItem> fill)
    {
        var reached = HeroAction.BEFORE_FIGHT;
        var placed = items.ToLookup(item => reached = Math.Max(reached, moveOf(item).listedPhase));
        foreach (var (phase, (rows, remark)) in sections.Index())
        {
            var own = placed[phase].ToList();
            remark.IsActive = phase == HeroAction.IN_ROUNDS
                ? hasAdvice
                : own.Count == 0 && !items.Exists(item => moveOf(item).phase == phase);
            rows.Show(own.Index(), (row, entry) =>
            {
                row.IsOdd = entry.Index % 2 == 1;
                fill(row, entry.Item);
            });
        }
    }

    private void AddSection(string caption, string remarkText, Func<TRow> makeRow)
    {
        Add(new Heading { Text = caption }).Label.Outline = 4;
        var remark = Add(new PlanRemark(remarkText));
        sections.Add((new Pool<TRow>(Add(new Column { Gap = 16 }), makeRow), remark));
    }
}
