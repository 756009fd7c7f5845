using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>The settings of one entry of a plan: when it is used, and at whom. A choice counts at once.</summary>
public sealed partial class ConfigureHeroAction : OverlayWindow, ITriggerControls
{
    private HeroData currentHero = null!;
    private HeroActionInstruction actionInstruction = null!;

    public ConfigureHeroAction(Action close) => BuildTree(close);

    public Slider triggerSlider { get; private set; } = null!;
    public Label textSliderCaption { get; private set; } = null!;

    private HeroAction move => actionInstruction.heroAction!;

    public void ConfigureInstruction(HeroData hero, HeroActionInstruction instruction)
    {
        (currentHero, actionInstruction) = (hero, instruction);
        instruction.Validate(hero);
        DisplayInstruction();
        IsActive = true;
    }

    public void DisplayInstruction()
    {
        (imageAction.Icon, textHeroActionName.Text) = (move.displaySprite, move.heroActionName);
        textHeroActionType.Text = move.heroActionType;
        textHeroActionCost.Text = $"Action Cost: {move.actionPointCost} AP";
        textDescription.Text = move.actionLongDescription;
        DisplayItemsUsed();
        DisplayTriggers();
        DisplayTargets();
    }

    public void OnSliderTriggerChanged(float value)
    {
        actionInstruction.isStandIn = false;
        actionInstruction.actionTrigger?.SetValue(currentHero, actionInstruction, value);
        actionInstruction.actionTrigger?.ConfigureTriggerValue(currentHero, this, actionInstruction);
    }

    public void ConfigureHeroActionHeaderClick() => QuickView.instance.Show(move);

    private void TriggerTypeChanged(HeroActionTrigger trigger)
    {
        (actionInstruction.heroActionTriggerUID, actionInstruction.isStandIn) = (trigger.uid, false);
        DisplayTriggers();
    }

    private void TargetToggleChanged(TargetingProfile profile)
    {
        (actionInstruction.targetingProfileUID, actionInstruction.isStandIn) = (profile.uid, false);
        DisplayTargets();
    }

    private void HandleTriggerHelp() =>
        QuickView.instance.ShowGlossaryEntry(actionInstruction.actionTrigger!.glossaryKey);

    private void DisplayItemsUsed()
    {
        var pockets = move.GetUsedSlotsForHero(currentHero, []);
        listItemsUsed.IsActive = move is IItemUsingHeroAction
            && move.targetItemDisplayOption != BattlePlanTargetItemDisplayOptions.DoNotDisplay;
        textNoMatchingitems.IsActive = pockets.Count == 0;
        textNoMatchingitems.Text = currentHero.beltSlotsAvailable > 0
            ? "Nothing for this hangs on the belt. Fill it on the hero's page."
            : "This hero has no pockets. Put on a belt on the hero's page.";
        beltItemDisplays.Show(pockets, (display, pocket) =>
            display.Setup(pocket, BattlePlanTargetItemDisplayOptions.DisplayItemNameAndSlot));
    }

    private void DisplayTriggers()
    {
        var chosen = actionInstruction.actionTrigger;
        triggerConditions.IsActive = chosen is not null;
        triggerToggles.Show(move.actionTriggers, chosen, trigger => trigger.triggerDisplayName, TriggerTypeChanged);
        chosen?.ConfigureTriggerSetup(currentHero, this, actionInstruction);
    }

    private void DisplayTargets()
    {
        targetSelection.IsActive = move.allowedTargetingProfiles.Count > 0;
        var chosen = targetSelection.IsActive ? actionInstruction.targetingProfile : null;
        targetListToggles.Show(
            move.allowedTargetingProfiles, chosen, profile => profile.displayName, TargetToggleChanged);
        textTargetDescription.Text = chosen?.description ?? "";
    }
}
