using System.Text.RegularExpressions;

namespace Brindlemark.Game.Model.Effects;

/// <summary>The authored definition of an effect, and the base of all kinds of effect.</summary>
[ContentFolder("abilities/effects")]
public partial class GameEffect : Asset
{
    public bool bDebugGameEffect;
    public string uid = "";
    public DisplaySprite spriteIcon = new();
    public string effectName = "";
    public string displayEffectName = ""; // may hold %AMOUNT% and %DURATION%
    public string vanillaDisplayEffectName = "";
    public string bestowedItemPrefix = "";
    public string bestowedItemSuffix = "";
    public string briefDescription = "";
    public string gameEffectType = "";
    public bool displayQuality;
    public string baseEffectDescription = ""; // may hold %AMOUNT% and %DURATION%
    public string healthStatusDisplay = "";
    public HealthStatus bestowedHealthStatus;
    public bool removeWhenRevived;
    public bool doNotApplyWhenZeroDamage;

    public string combatLogEffectAppliedMessage =
        "THIS IS THE DEFAULT EffectApplied MESSAGE! Sorry, %target%! Boom for <color=red>%damage%HP</color> %targetHP%";

    public string combatLogEffectWearsOffMessage = "THIS IS THE DEFAULT EffectWearsOff MESSAGE! Sorry, %target%!";

    public string combatLogEffectWearsOffUnitMessage =
        "THIS IS THE DEFAULT EffectWearsOffUnit MESSAGE! Sorry, %target%!";

    public string combatLogDurationEffectBestowedMessage =
        "THIS IS THE DEFAULT DurationEffectBestowed MESSAGE! Sorry, %target%!";

    public string combatLogCannotStackMessage = "THIS IS THE DEFAULT Cannot stack Effects MESSAGE! Sorry, %target%!";
    public string combatLogResistedMessage = "THIS IS THE DEFAULT Resisted Effects MESSAGE! Sorry, %target%!";
    public List<LocationWarning> locationWarnings = [];
    public int effectAmount;
    public Curve amountQualityCurve = Curve.Linear(1, 1); // a multiple over quality 0 to 1
    public Curve durationQualityCurve = Curve.Linear(1, 1);
    public EffectTimeUnit effectDurationUnit;
    public int duration; // -99 when permanent
    public bool durationCountdownPausedUntilWarmedUp = true;
    public bool expireIfCausingUnitDies;
    public EffectTimeUnit effectRepeatingUnit; // instant: fires once, when applied
    public int cyclesBeforeEffectIsApplied = 1; // the warm-up: repeat events before the first firing
    public ActiveEffectType receivingEffectCollection = ActiveEffectType.OngoingEffect;
    public string stackingClass = "";
    public List<string> prohibitedEffectStackingClasses = [];
    public List<string> prohibitedSkillUIDs = [];
    public StackingPolicy stackingPolicy;
    public bool applyEvenIfTargetDead;
    public bool canBeResisted;
    public ResistanceType resistenceType;
    public float resistedDamageModifier;
    public float resistDurationModifier;
    public EquipmentSlotType defaultDamageLocation;
    public SoundClip? applySoundEffect;
    public float applySoundEffectPitch = 1;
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
