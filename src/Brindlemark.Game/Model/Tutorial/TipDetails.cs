namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A hint, and the progress that unlocks it; a threshold of 0 is not used.</summary>
public sealed class TipDetails
{
    public string tipText = "";
    public bool isInitiallyUnlocked;
    public bool isUnlocked;
    public int minHeroLevel;
    public int minHeroCount;
    public int victoryCount;
    public int defeatCount;
    public int itemsCraftedCount;   // makes a tip conditional, but is not tested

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
