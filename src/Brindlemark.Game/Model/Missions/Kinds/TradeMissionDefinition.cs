namespace Brindlemark.Game.Model.Missions;

/// <summary>A kind of mission that asks for a number of anything, mostly of goods to trade.</summary>
public abstract class TradeMissionDefinition : MissionDefinition
{
    /// <summary>How many items, or how much gold, as its kind says.</summary>
    public VariableGameParameterValue? quantityValueParameter;

    protected virtual int Level => game.crafterCount + 1;

    /// <summary>
    /// In the title and the council's order, {0} stands for the drawn quantity. The focus chooses the picture.
    /// </summary>
    protected void Offer(MissionType type, string focus, string title, string order)
    {
        if (quantityValueParameter?.value is not { } quantity)
            return;
        Offer(new ActiveMission
        {
            missionType = type, missionFocusType = focus, quantity = quantity, missionLevel = Level,
            missionName = string.Format(title, quantity),
            description = string.Format($"The town council has instructed us to {order}", quantity),
        });
    }
}
