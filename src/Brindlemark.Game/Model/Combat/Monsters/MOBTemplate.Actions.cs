namespace Brindlemark.Game.Model.Combat;

// What the list of actions adds up to, and what can be wrong with it.
public sealed partial class MOBTemplate
{
    private const int SHORTEST_UID = 10;

    public IEnumerable<MOBAttackActionTemplate> attacks =>
        mobActionTemplates.Select(entry => entry.actionTemplate).OfType<MOBAttackActionTemplate>();

    // Despite their names the two are per turn, so for all of the monster's attacks in a round.
    public int minDamagePerAttack => attacks.Select(attack => attack.minDamage).DefaultIfEmpty().Min() * turnAttacks;
    public int maxDamagePerAttack => attacks.Select(attack => attack.maxDamage).DefaultIfEmpty().Max() * turnAttacks;

    /// <summary>
    /// A rough figure for the monster's card: what the attacks add to its critical chance, in percent, as if all its
    /// actions were equally likely.
    /// </summary>
    public float totalCriticalChance => Enumerable.Range(0, turnAttacks).Aggregate(0f, (total, _) =>
        (total + attacks.Sum(attack => attack.criticalChance)) / Math.Max(mobActionTemplates.Count, 1));

    private int turnAttacks => Math.Max(_attacksPerRound, 0);

    /// <summary>Fills in what may be left out, and logs the mistakes; the monster is used all the same.</summary>
    public void Validate()
    {
        if (string.IsNullOrEmpty(sortName))
            sortName = MOBName;
        if (displaySprite.sprite is null)
            displaySprite = new(MOBSprite);
        foreach (var mistake in FindMistakes())
            Log.Error(mistake);
    }

    internal IEnumerable<string> FindMistakes()
    {
        if (uid is not { Length: >= SHORTEST_UID })
            yield return $"{(string.IsNullOrEmpty(uid) ? "NULL" : "Short")} UID for MOBTemplate '{name}'";
        if (mobActionTemplates.Count == 0)
            yield return $"MOB Template for '{MOBName}' does not have at least one MOB action template!";

        foreach (var (index, entry) in mobActionTemplates.Index())
        {
            var action = $"MOB Template for '{MOBName}' Action #{index}";
            if (index > 0 && entry.chance < mobActionTemplates[index - 1].chance)
                yield return $"{action} has chance below previous action!";
            if (entry is { chance: <= 0, mustExecuteIfPossible: false })
                yield return $"{action} has no chance to fire!";
            if (index == mobActionTemplates.Count - 1 && entry.chance != 100)
                yield return $"{action} has chance below 100!";
        }
    }
}
