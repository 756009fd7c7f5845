namespace Brindlemark.Game.Model.Conditions;

/// <summary>Asks how many customers of a kind the player knows: 1 to 1 is "knows", 0 to 0 "does not know".</summary>
public sealed class NPCGameCondition : GameCondition
{
    public NPCTemplate? sourceTemplate;
    public int minInstanceCount = 1;
    public int maxInstanceCount = 1;

    public override bool EvaluateCondition()
    {
        if (sourceTemplate is null)
        {
            return ConditionEvaluatorUtility.Refuse(
                $"NPCGameCondition(EvaluateCondition): sourceTemplate is null for '{name}'");
        }

        if (PlayerData.instance is null)
            return ConditionEvaluatorUtility.Refuse("NPCGameCondition(EvaluateCondition): PlayerData is null!");

        var count = PlayerData.instance.countOfNPCTemplate(sourceTemplate.UID);
        return Traced(count >= minInstanceCount && count <= maxInstanceCount);
    }
}
