namespace Brindlemark.Game.Model.Trading;

/// <summary>A line about a customer that the player learns only once its conditions hold.</summary>
public sealed class ConditionalDescription
{
    public List<GameCondition> conditions = [];
    public string description = "";

    public bool conditionsMet => conditions.AllHold();

    public string displayDescription => conditionsMet ? description : "";
}
