namespace Brindlemark.Game.Model.Trading;

public sealed partial class NPC
{
    private int _level;
    private long _levelXPNeeded;
    private long _levelProgress;
    private long _levelTarget;

    public int level => Levelled._level;

    /// <summary>The experience that the present level takes from its start to its end.</summary>
    public long levelXPNeeded => Levelled._levelXPNeeded;

    /// <summary>The total experience at which the next level begins.</summary>
    public long levelTarget => Levelled._levelTarget;

    public long levelProgress => Levelled._levelProgress;

    public float progression => levelTarget <= 0 ? 0 : (float)levelProgress / levelXPNeeded;

    /// <summary>
    /// Setting it adds the difference, held between the smallest and the largest share of a level that a customer may
    /// gain at a time.
    /// </summary>
    public long experiencePoints
    {
        get => _experiencePoints;
        set
        {
            var increase = value - _experiencePoints;
            var most = NPCTrading.tradingUpperExperienceLimit * levelXPNeeded;
            var least = NPCTrading.tradingLowerExperienceLimit * levelXPNeeded;
            if (most < increase)
                increase = (long)most;
            if (least > increase)
                increase = (long)least;
            _experiencePoints += increase;
            CalculateLevel();
        }
    }

    private NPC Levelled
    {
        get
        {
            if (_level == 0)
                CalculateLevel();
            return this;
        }
    }

    public void CalculateLevel()
    {
        var catalogue = NPCDatabase.instance;
        var rest = Math.Max(0, _experiencePoints);
        _level = 1;
        _levelTarget = _levelXPNeeded = Math.Max(1, catalogue.firstLevelXP);
        while (rest >= _levelXPNeeded)
        {
            rest -= _levelXPNeeded;
            _level++;
            _levelXPNeeded = Math.Max(1, (long)MathF.Round(catalogue.levelXPIncreaseRate * _levelXPNeeded));
            _levelTarget += _levelXPNeeded;
        }
        _levelProgress = rest;
    }
}
