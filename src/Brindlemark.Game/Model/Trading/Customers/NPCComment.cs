namespace Brindlemark.Game.Model.Trading;

/// <summary>Something that a customer says on stepping up to the counter.</summary>
public sealed class NPCComment
{
    public string comment = "";

    /// <summary>Whose lips it suits.</summary>
    public Gender gender = Gender.neutral;

    /// <summary>Empty means buying and selling alike.</summary>
    public List<NPCTradingOperation> operations = [];

    /// <summary>Whose lips it suits.</summary>
    public SocialStatusEnum statuses = Suitability.EVERY_STATUS;

    /// <summary>Its voice.</summary>
    public SoundClip? clipComment;

    public bool Suits(NPC npc, NPCTradingOperation operation) =>
        gender.Suits(npc.gender) && npc.socialStatus.Fits(statuses)
        && (operations.Count == 0 || operations.Contains(operation));
}
