namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A hint, and the progress that unlocks it; a threshold of 0 is not used.</summary>
public sealed class TipDetails
{
    /// <summary>What it says.</summary>
    public string tipText = "";

    /// <summary>A tip that is there from the start has this and the next.</summary>
    public bool isInitiallyUnlocked;
    public bool isUnlocked;

    /// <summary>Unlocks when a hero has this level. Tips unlock at the next start of the program.</summary>
    public int minHeroLevel;

    /// <summary>Unlocks with so many heroes.</summary>
    public int minHeroCount;

    /// <summary>Unlocks after so many victories.</summary>
    public int victoryCount;

    /// <summary>Unlocks after so many defeats.</summary>
    public int defeatCount;

    /// <summary>Holds the tip back until the next start, whatever the number.</summary>
    public int itemsCraftedCount;

    public bool isConditional =>
        minHeroLevel > 0 || minHeroCount > 0 || victoryCount > 0 || defeatCount > 0 || itemsCraftedCount > 0;

    public void EvaluateTip()
    {
        var game = PlayerData.instance;
        isUnlocked |= (minHeroLevel <= 0 || game.heroes.Exists(hero => hero.level >= minHeroLevel))
            && game.heroes.Count >= minHeroCount
            && game.numberOfVictories >= victoryCount
            && game.numberOfDefeats >= defeatCount;
    }
}
