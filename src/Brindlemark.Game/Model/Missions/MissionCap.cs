namespace Brindlemark.Game.Model.Missions;

/// <summary>How many missions the board holds, and the reputation at which it will hold one more.</summary>
public readonly record struct MissionCap(int Missions, long NextAt)
{
    private const int LEAST_STEP = 100;

    /// <summary>Each further mission takes a further step of reputation, the last one times the factor.</summary>
    public static MissionCap For(long reputation, int initialMissions, int firstStep, float factor)
    {
        var step = Math.Max(firstStep, LEAST_STEP);
        var cap = new MissionCap(initialMissions, step);
        // This always ends: the steps never shrink, and reputation counts up to the largest int.
        while (Math.Min(reputation, int.MaxValue) >= cap.NextAt)
        {
            step = Maths.RoundToInt(Math.Max(factor, 1) * step);
            cap = new(cap.Missions + 1, cap.NextAt + step);
        }
        return cap;
    }
}
