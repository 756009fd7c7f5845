namespace Brindlemark.Game.Model.Items;

/// <summary>What a new item gains from its quality. Every list has one entry per band.</summary>
[ContentFolder("goods/quality-profiles")]
public sealed class QualityProfile : Asset
{
    public const int APPLY_POLICY_ADD = 0;
    public const int APPLY_POLICY_REPLACE = 1;

    public string uid = "";

    /// <summary>Excuses a profile that gives no attributes.</summary>
    public bool intentionallyZeroAttributes;

    /// <summary>What a piece at the foot of each band gains; within a band it rises towards the next one's.</summary>
    public List<GameAttributes> qualityAttributes = [];

    /// <summary>Only the checks read it.</summary>
    public List<int> qualityStandardAttributesLimit = [];

    /// <summary>Only the checks read it.</summary>
    public List<int> bonusAttributesLimit = [];

    /// <summary>The effects that a piece of each band has.</summary>
    public List<GameEffectList> qualityEffects = [];

    /// <summary>Only the checks read it.</summary>
    public List<int> qualityEffectsLimit = [];

    /// <summary>How many uses more a piece of each band has.</summary>
    public List<int> additionalMaxCharges = [];

    public int maxEffectsPossible => qualityEffects.Select(band => band.gameEffects.Count).DefaultIfEmpty().Max();

    public int effectsAtLevel(int level) => qualityEffects.ElementAtOrDefault(level)?.gameEffects.Count ?? 0;

    /// <summary>Attributes rise across each band towards those of the next; the top band has its own.</summary>
    public GameAttributes GetAttributesForQuality(int qualityValue)
    {
        if (qualityValue <= 0) return new GameAttributes();

        var band = QualitySystem.GetQualityForPerformance(qualityValue);
        var index = QualitySystem.GetQualityLevelIndex(band);
        var own = qualityAttributes.ElementAtOrDefault(index) ?? new GameAttributes();
        var next = QualitySystem.GetNextLevel(band);
        if (next == band) return own;

        return GameAttributes.Lerp(
            index > 0 ? own : new GameAttributes(), qualityAttributes.ElementAtOrDefault(index + 1) ?? own,
            Maths.InverseLerp(band.itemQuality, next.itemQuality, qualityValue));
    }

    public void ApplyProfileToItem(ItemInstance item, int applyPolicy)
    {
        var quality = item.itemQualityInt;
        var band = QualitySystem.GetBandIndex(quality);
        if (applyPolicy == APPLY_POLICY_REPLACE)
        {
            item.ReplaceAttributes(GetAttributesForQuality(quality));
            if (band < additionalMaxCharges.Count) item.charges = additionalMaxCharges[band];
        }
        else if (applyPolicy == APPLY_POLICY_ADD)
        {
            item.AddAttributes(GetAttributesForQuality(quality), true, true);
            item.charges += additionalMaxCharges.ElementAtOrDefault(band);
        }

        qualityEffects.ElementAtOrDefault(band)?.gameEffects.ForEach(effect => effect.BestowOnItem(item, quality));
    }

    /// <summary>Pads the lists to the number of bands and gives the first problem, or an empty text.</summary>
    public string Validate()
    {
        if (!intentionallyZeroAttributes && qualityAttributes.TrueForAll(block => block.isZero))
        {
            return $"<color=yellow><b>QualityProfile '{name}' does not have a qualityAttribute level that is "
                + "non-zero!</b></color>";
        }

        var bands = QualitySystem.instance.levels.Count;
        while (qualityEffects.Count < bands) qualityEffects.Add(new GameEffectList());
        List<int>[] counts =
            [qualityEffectsLimit, qualityStandardAttributesLimit, bonusAttributesLimit, additionalMaxCharges];
        foreach (var list in counts) list.AddRange(new int[Math.Max(0, bands - list.Count)]);

        foreach (var (band, effects) in qualityEffects.Index())
        {
            if (effects.gameEffects.FindIndex(entry => entry?.gameEffect is null) is >= 0 and var position)
            {
                return $"QualityProfile '{name}' qualityEffects #{band} has null BESTOWED EFFECT for gameEffects "
                    + $"entry #{position}";
            }
        }

        return "";
    }

    protected internal override void HandleLoaded()
    {
        if (uid.Length < 10) uid = Guid.NewGuid().ToString();
    }
}
