namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>One entry of the plan. A tap opens its settings; its buttons replace and remove it.</summary>
public sealed class PlanRow : BattleActionEntry
{
    private const string MISSING_ITEM = "<color=red>Missing Item!</color>";

    private readonly ThemedText textWhen = new() { Name = "When", Style = TextStyle.Small, Colour = Tone.TextSoft };
    private readonly Badge missingItemObject = new() { Name = "MissingItem", IgnoresLayout = true };
    private readonly RoundButton replaceButton = new() { Mark = "swap", Diameter = 100 };
    private readonly RoundButton removeButton = new() { Mark = "minus", Mood = ButtonMood.Refuse, Diameter = 116 };

    private readonly ThemedText textTargetDetails = new()
    {
        Name = "Target", Style = TextStyle.Small, Colour = Tone.TextSoft, Grow = 1,
    };

    private PlanEntry entry = null!;

    public PlanRow(Action<PlanEntry> configure, Action<PlanEntry> replace, Action<PlanEntry> remove)
    {
        OnClick = () => configure(entry);
        (replaceButton.OnClick, removeButton.OnClick) = (() => replace(entry), () => remove(entry));
        var mark = new Picture { Sprite = new IconSprite("archery-target", Dye.Awning), Width = 48, Height = 48 };
        Icon.Add(missingItemObject);
        Texts.Add(textWhen);
        Texts.Add(new Row { Gap = 14, Children = [mark, textTargetDetails] });
        Line.Add(replaceButton);
        Line.Add(removeButton);
    }

    public HeroActionInstruction heroInstruction => entry.Instruction;

    public void Setup(PlanEntry shown)
    {
        entry = shown;
        var (hero, index, instruction, move, pocket) = entry;
        (Name, replaceButton.Name, removeButton.Name) = ($"PlanRow_{index}", $"Replace_{index}", $"Remove_{index}");
        ShowMove(hero, move);
        if (pocket?.item is { } item)
            (Icon.Icon, Icon.Quality) = (item.itemTemplate?.displaySprite, item.qualityBand);

        var trouble = entry.IsMissingItem ? $"{MISSING_ITEM} {BeltAdviceFor(hero)}"
            : move.isAllowedByEquipmentReason(hero) is not "" and var reason ? $"<color=red>{reason}</color>"
            : null;
        (Wood, missingItemObject.IsActive) = (trouble is null ? null : Troubled, entry.IsMissingItem);
        textWhen.Text = trouble ?? instruction.actionTrigger?.GetTriggerText(hero, instruction)
            ?? (entry.ItemText is not "" and var used ? used : OccasionOf(move));
        textWhen.Colour = trouble is null && instruction.hasTrigger ? Tone.BrassLight : Tone.TextSoft;
        textTargetDetails.Text = instruction.targetingProfile?.displayName ?? "";
    }

    private static string BeltAdviceFor(HeroData hero) =>
        hero.beltSlotsAvailable > 0 ? "Hang one on the belt." : "Put on a belt first.";

    private static string OccasionOf(HeroAction move) => move switch
    {
        { phase: HeroAction.BEFORE_FIGHT } => "Once, before the first round",
        { phase: HeroAction.AFTER_FIGHT } => "Once, after a victory",
        { onlyUseInFirstRound: true } => "In the first round only",
        { actionCoolDownRounds: > 0 and var rounds } => $"When ready, then a rest of {rounds} rounds",
        HeroBardSongAction => "Whenever the last song has ended",
        _ => "Always",
    };
}
