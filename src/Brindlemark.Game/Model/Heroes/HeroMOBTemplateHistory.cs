namespace Brindlemark.Game.Model.Heroes;

/// <summary>A hero's saved tally against one kind of monster; no rule adds to it.</summary>
public sealed class HeroMOBTemplateHistory
{
    public const float MOB_EXPERIENCE_INCREASE_RATE = 1.2f;

    public string templateName = "";
    public int accuracyBoost;
    public int damageBoost;
    public int killedCount;

    public MOBTemplate? template => field ??= MOBDatabase.GetTemplateByName(templateName);

    /// <summary>How many steps of practice the kills are worth; each needs more of them than the one before.</summary>
    public int CalcAccuracyBoost(HeroData hero)
    {
        var rate = Math.Max(hero.heroClass?.MOBFightingExperienceRate ?? MOB_EXPERIENCE_INCREASE_RATE, 1);
        var (steps, left) = (0, killedCount);
        for (float need = (template?.level ?? 0) / 10 + 5; left >= need; need *= rate)
            (steps, left) = (steps + 1, left - (int)need);
        return steps;
    }
}
