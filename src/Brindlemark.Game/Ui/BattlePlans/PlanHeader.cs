namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>Whose plan it is, which of their plans, and how much of the action points it spends.</summary>
public sealed class PlanHeader : Plank
{
    private readonly Person portrait = new() { Width = 180, Height = 204 };
    private readonly ThemedText textHeroName = new() { Name = "PlanHero", Style = TextStyle.Caption, Grow = 1 };
    private readonly ThemedDropDown dropDownBattlePlanList = new() { Name = "PlanChooser", Grow = 1, Height = 96 };
    private readonly ThemedText textBattlePlanTotals = new() { Name = "PlanCost", Style = TextStyle.Figure };
    private readonly ActionPoints points = new() { Height = 50 };

    private readonly ThemedText textAvailableActionPoints = new()
    {
        Name = "PlanPointsLeft", Style = TextStyle.Small, Colour = Tone.TextSoft,
    };

    public PlanHeader(Action<int> choosePlan)
    {
        dropDownBattlePlanList.OnChange = choosePlan;
        var budget = new Column { Gap = 6, Children = [points, textAvailableActionPoints] };
        budget.Attach(new FixedGlossaryLink { link = "Action Points" });
        var title = new Row
        {
            Height = 96, Gap = 40, Children = [textHeroName, dropDownBattlePlanList, textBattlePlanTotals],
        };
        Add(new Row
        {
            Padding = (28, 16, 36, 18), Gap = 36,
            Children = [portrait, new Column { Grow = 1, Gap = 12, Children = [title, budget] }],
        });
    }

    /// <summary>While a move is being replaced, its points count as free.</summary>
    public void Show(PlanEditor editor, int replacedIndex, bool isChoosing)
    {
        var (hero, names, freed) = (editor.Hero, editor.PlanNames, editor.PointsFreedBy(replacedIndex));
        (portrait.Portrait, textHeroName.Text) = (hero.sprite, Markup.Literal(hero.heroName));
        (dropDownBattlePlanList.Options, dropDownBattlePlanList.SelectedIndex) = (names, hero.currentBattlePlanIndex);
        dropDownBattlePlanList.prompt = editor.Plan.name;   // shows for a plan whose skill was forgotten
        dropDownBattlePlanList.IsActive = !isChoosing && (names.Count > 1 || hero.currentBattlePlanIndex > 0);
        textHeroName.IsActive = !dropDownBattlePlanList.IsActive;

        (points.Total, points.Spent) = (hero.actionPoints, editor.Cost - freed);
        textBattlePlanTotals.Text = $"AP Cost: {points.Spent}/{points.Total}";
        textBattlePlanTotals.Colour = points.Spent > points.Total ? Tone.Loss : Tone.Text;
        textAvailableActionPoints.Text = $"Available Action Points: {editor.AvailablePoints + freed}";
    }
}
