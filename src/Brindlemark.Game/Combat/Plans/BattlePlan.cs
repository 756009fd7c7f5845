namespace Brindlemark.Game.Combat;

/// <summary>The saved list of actions that a hero works through in a fight.</summary>
public sealed class BattlePlan
{
    public string name = "";
    public List<HeroActionInstruction> heroActions = [];

    public BattlePlan()
    {
    }

    public BattlePlan(string planName)
    {
        name = planName;
        Reset();
    }

    /// <summary>Leaves the standard attack as the only instruction.</summary>
    public void Reset() => heroActions = [new HeroActionInstruction(HeroData.HEROACTION_STANDARD_ATTACK)];

    public void ResetAllCooldowns() => heroActions.ForEach(instruction => instruction.ResetCoolDown());
}
