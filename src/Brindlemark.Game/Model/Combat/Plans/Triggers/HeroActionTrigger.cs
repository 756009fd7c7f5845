namespace Brindlemark.Game.Model.Combat;

/// <summary>A condition with one value, for which an entry of a plan waits.</summary>
[ContentFolder("heroes/triggers")]
public class HeroActionTrigger : Asset
{
    public string uid = "";

    /// <summary>Its entry in the codex is called "HeroActionTrigger-" and this.</summary>
    public string triggerName = "";

    /// <summary>What players read.</summary>
    public string triggerDisplayName = "";

    /// <summary>Has no effect; the codex explains it.</summary>
    public string description = "";

    /// <summary>Stands over the slider: {0} is the value, {1} what it comes to in health.</summary>
    public string sliderHeadingFormat = "";

    public virtual bool sliderIsEnabled => true;

    /// <summary>The name of its entry in the codex.</summary>
    public string glossaryKey => $"HeroActionTrigger-{triggerName}";

    protected virtual bool isInWholeNumbers => false;

    public virtual float GetValueForInstruction(HeroData hero, HeroActionInstruction instruction) =>
        isInWholeNumbers ? MathF.Round(instruction.rawTriggerValue) : instruction.rawTriggerValue;

    public virtual float minValue(HeroData hero) => 0.01f;

    public virtual float maxValue(HeroData hero) => 0.99f;

    public virtual float GetDefaultValue(HeroData hero) => 0.5f;

    /// <param name="hero">Who acts.</param>
    /// <param name="target">A candidate, or the chosen target.</param>
    /// <param name="instruction">Holds the value.</param>
    public virtual bool TriggerConditionMet(
        HeroData hero, CombatantOrderedParticipant target, HeroActionInstruction instruction)
    {
        Log.Error("No override of default trigger condition met check! " +
            $"instruction heroActionUID={instruction.heroActionUID},triggerUID={instruction.heroActionTriggerUID}");
        return true;
    }

    public virtual string GetTriggerText(HeroData hero, HeroActionInstruction actionInstruction) =>
        string.Format(sliderHeadingFormat, actionInstruction.rawTriggerValue, InHealth(hero, actionInstruction));

    /// <summary>Stores a value as the slider would: whole and within its range, for the kinds that count so.</summary>
    public void SetValue(HeroData hero, HeroActionInstruction instruction, float value) =>
        instruction.rawTriggerValue = isInWholeNumbers
            ? Math.Clamp(MathF.Round(value), minValue(hero), Math.Max(minValue(hero), maxValue(hero)))
            : value;

    public virtual void ConfigureTriggerSetup(
        HeroData hero, ITriggerControls configureHeroAction, HeroActionInstruction actionInstruction)
    {
        SetValue(hero, actionInstruction, actionInstruction.rawTriggerValue);
        var slider = configureHeroAction.triggerSlider;
        (slider.Max, slider.Min, slider.IsWholeNumbers) = (maxValue(hero), minValue(hero), isInWholeNumbers);
        slider.Value = actionInstruction.rawTriggerValue;
        ConfigureTriggerValue(hero, configureHeroAction, actionInstruction);
    }

    public virtual void ConfigureTriggerValue(
        HeroData hero, ITriggerControls configureHeroAction, HeroActionInstruction actionInstruction)
    {
        configureHeroAction.textSliderCaption.Text = GetTriggerText(hero, actionInstruction);
        configureHeroAction.triggerSlider.IsEnabled = sliderIsEnabled;
    }

    /// <summary>The caption's second value.</summary>
    protected virtual float InHealth(HeroData hero, HeroActionInstruction instruction) =>
        instruction.rawTriggerValue * hero.maxHealth;
}
