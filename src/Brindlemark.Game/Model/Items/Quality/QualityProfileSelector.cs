namespace Brindlemark.Game.Model.Items;

/// <summary>A profile with the range of qualities or draws, both ends included, that chooses it.</summary>
public sealed class QualityProfileSelector
{
    public int min;
    public int max;
    public QualityProfile? qualityProfile;

    public bool Covers(int value) => min <= value && value <= max;
}
