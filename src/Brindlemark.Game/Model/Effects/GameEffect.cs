using System.Text.RegularExpressions;

namespace Brindlemark.Game.Model.Effects;

/// <summary>The authored definition of an effect, and the base of all kinds of effect.</summary>
[ContentFolder("abilities/effects")]
public partial class GameEffect : Asset
{
    /// <summary>Has no effect.</summary>
    public bool bDebugGameEffect;
    public string uid = "";

    /// <summary>The picture beside it on cards, in lists and in notices.</summary>
    public DisplaySprite spriteIcon = new();

    /// <summary>The record's name again, by which saved games find it too.</summary>
    public string effectName = "";

    /// <summary>
    /// Heads the effect's card, and names it on the card of an item and in the lists of its holders. May hold %AMOUNT%
    /// and %DURATION%.
    /// </summary>
    public string displayEffectName = "";

    /// <summary>
    /// Names it without figures, on the card of a monster's action and in the combat log ("is Stunned for 2 Rounds").
    /// </summary>
    public string vanillaDisplayEffectName = "";

    /// <summary>
    /// Stands before the name of a piece that gained this effect, such as "Oiled", where its pattern asks for it.
    /// </summary>
    public string bestowedItemPrefix = "";

    /// <summary>Stands behind the name of a piece that gained this effect, such as "of Old Embers".</summary>
    public string bestowedItemSuffix = "";

    /// <summary>The line under the effect's name wherever it is listed. May hold %AMOUNT% and %DURATION%.</summary>
    public string briefDescription = "";

    /// <summary>The kind that its card shows under the name, such as "Healing" or "Boost".</summary>
    public string gameEffectType = "";

    /// <summary>Shows the quality of the piece that it came from on its card.</summary>
    public bool displayQuality;

    /// <summary>The text of the effect's own card. May hold %AMOUNT% and %DURATION%.</summary>
    public string baseEffectDescription = "";

    /// <summary>A word for its holder's state, such as "Soaked", which the lists of heroes and crafters show.</summary>
    public string healthStatusDisplay = "";

    /// <summary>Any state set here keeps its holder from acting.</summary>
    public HealthStatus bestowedHealthStatus;
    public bool removeWhenRevived;

    /// <summary>For an effect of a weapon: a blow that does no damage does not pass it on.</summary>
    public bool doNotApplyWhenZeroDamage;

    /// <summary>
    /// Told when it does something. Like the other messages it stands in the combat log or, outside a fight, in a
    /// notice, and says nothing while it is empty.
    /// </summary>
    public string combatLogEffectAppliedMessage =
        "THIS IS THE DEFAULT EffectApplied MESSAGE! Sorry, %target%! Boom for <color=red>%damage%HP</color> %targetHP%";

    /// <summary>
    /// Told when it ends; while this is empty, nothing is. A cure says it when there was nothing to cure.
    /// </summary>
    public string combatLogEffectWearsOffMessage = "THIS IS THE DEFAULT EffectWearsOff MESSAGE! Sorry, %target%!";

    /// <summary>Stands in for the message above when most kinds end on a hero or a monster.</summary>
    public string combatLogEffectWearsOffUnitMessage =
        "THIS IS THE DEFAULT EffectWearsOffUnit MESSAGE! Sorry, %target%!";

    /// <summary>Told when somebody comes to hold it, or holds it for longer.</summary>
    public string combatLogDurationEffectBestowedMessage =
        "THIS IS THE DEFAULT DurationEffectBestowed MESSAGE! Sorry, %target%!";

    /// <summary>
    /// Told when it is refused because of what its holder has already, and to whoever would get nothing out of it.
    /// </summary>
    public string combatLogCannotStackMessage = "THIS IS THE DEFAULT Cannot stack Effects MESSAGE! Sorry, %target%!";

    /// <summary>
    /// Told to somebody in full health by what heals, of a lock that holds, and to whom a boost of work or skills would
    /// not help.
    /// </summary>
    public string combatLogResistedMessage = "THIS IS THE DEFAULT Resisted Effects MESSAGE! Sorry, %target%!";

    /// <summary>Shown when a party sets out to a place where a monster's blow can have this effect.</summary>
    public List<LocationWarning> locationWarnings = [];

    /// <summary>How much it does: points, percent or seconds, as its kind says.</summary>
    public int effectAmount;

    /// <summary>What the amount is multiplied by, over qualities of 0 to 1 of the piece that it comes from.</summary>
    public Curve amountQualityCurve = Curve.Linear(1, 1);

    /// <summary>The same for the duration.</summary>
    public Curve durationQualityCurve = Curve.Linear(1, 1);

    /// <summary>What counts its duration down.</summary>
    public EffectTimeUnit effectDurationUnit;

    /// <summary>
    /// How long it is held, in its unit. What acts at once has 0; what is permanent or lasts while worn has -99.
    /// </summary>
    public int duration;

    /// <summary>Holds the countdown until the effect has fired for the first time.</summary>
    public bool durationCountdownPausedUntilWarmedUp = true;

    /// <summary>Ends it as soon as whoever caused it has fallen.</summary>
    public bool expireIfCausingUnitDies;

    /// <summary>When it fires again. Instant fires once, as it is applied.</summary>
    public EffectTimeUnit effectRepeatingUnit;

    /// <summary>
    /// How many of these events pass before it first fires. What fires only once takes 0, or its duration would never
    /// run.
    /// </summary>
    public int cyclesBeforeEffectIsApplied = 1;

    /// <summary>
    /// Which list of its holder receives it. Heroes, crafters and monsters have only the ongoing one; with none it acts
    /// and is not kept.
    /// </summary>
    public ActiveEffectType receivingEffectCollection = ActiveEffectType.OngoingEffect;

    /// <summary>
    /// Effects of one class do not stand side by side: the policy says what a second one does. Without a class they do.
    /// </summary>
    public string stackingClass = "";

    /// <summary>Who holds an effect of one of these classes refuses this one.</summary>
    public List<string> prohibitedEffectStackingClasses = [];

    /// <summary>Has no effect.</summary>
    public List<string> prohibitedSkillUIDs = [];

    /// <summary>What a second effect of the class does to the one that is held; with none it is refused.</summary>
    public StackingPolicy stackingPolicy;

    /// <summary>Also reaches the fallen, from a blow or as a heal.</summary>
    public bool applyEvenIfTargetDead;

    /// <summary>Has no effect.</summary>
    public bool canBeResisted;

    /// <summary>The resistance that weakens its damage.</summary>
    public ResistanceType resistenceType;

    /// <summary>What resisted damage is multiplied by.</summary>
    public float resistedDamageModifier;

    /// <summary>Has no effect.</summary>
    public float resistDurationModifier;

    /// <summary>Where its damage lands. Only physical damage minds the armour there.</summary>
    public EquipmentSlotType defaultDamageLocation;

    /// <summary>Heard when somebody takes it outside a fight.</summary>
    public SoundClip? applySoundEffect;
    public float applySoundEffectPitch = 1;

    /// <summary>The sparks that fly when somebody takes it outside a fight.</summary>
    public List<HeroVFXType> heroVFXTypes = [];

    public string effectDescription => baseEffectDescription;

    public bool targetIsImmobilized => bestowedHealthStatus != HealthStatus.None;

    public int QualityBasedEffectAmount(int quality) =>
        Maths.FloorToInt(amountQualityCurve.Evaluate(quality / 100f) * effectAmount);

    public int QualityBasedDuration(int quality) =>
        Maths.FloorToInt(durationQualityCurve.Evaluate(quality / 100f) * duration);

    public string GetEffectDescriptionForQuality(int quality) =>
        FillFigures(baseEffectDescription, QualityBasedEffectAmount(quality), QualityBasedDuration(quality));

    /// <summary>One of the effect's texts with what one application of it does.</summary>
    public string FillFigures(string text, int magnitude, int lasts)
    {
        if (effectDurationUnit == EffectTimeUnit.realWorldSeconds)
            text = text.Replace("%DURATION%", BrindlemarkUtils.SecondsToTimeString(lasts));
        else if (lasts == 1)
            text = CountedNoun().Replace(text, "1 $1").Replace("next 1 ", "next ");
        return text.Replace("%AMOUNT%", DescribeAmount(magnitude)).Replace("%DURATION%", $"{lasts}");
    }

    public string GetEffectNameForMagnitudeAndDuration(
        int magnitude, int duration, bool fillMagnitude = true, bool fillDuration = true) =>
        displayEffectName
            .Replace("%AMOUNT%", fillMagnitude ? $"{magnitude}" : "")
            .Replace("%DURATION%", fillDuration ? $"{duration}" : "");

    /// <summary>Logs what is wrong with the timing or the icon, and answers with any other fault or "".</summary>
    public virtual string Validate()
    {
        healthStatusDisplay ??= "";
        if (effectDurationUnit == EffectTimeUnit.permanent && duration != ActiveEffect.PERMANENT_DURATION)
            Log.Error($"Duration unit for '{name}' is permanent but duration is not set to -99");
        if (effectDurationUnit != EffectTimeUnit.instant && duration == 0)
            Log.Error($"Duration unit for '{name}' is not instant but duration is set to zero");
        if (spriteIcon.sprite is null)
            Log.Error($"GameEffect '{name}' is missing a spriteIcon");

        if (durationQualityCurve.Evaluate(0) <= 0)
            return $"The DurationQualityCurve for '{name}' allows ZERO!";
        return amountQualityCurve.Evaluate(0) <= 0 ? $"The AmountQualityCurve for '{name}' allows ZERO!" : "";
    }

    protected virtual string DescribeAmount(int magnitude) => $"{magnitude}";

    [GeneratedRegex(@"%DURATION% ([\w ]*?\w)s\b")]
    private static partial Regex CountedNoun();
}
