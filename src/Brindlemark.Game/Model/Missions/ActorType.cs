namespace Brindlemark.Game.Model.Missions;

/// <summary>What kind of participant a mission has.</summary>
public enum ActorType
{
    Hero,
    NPC,
    Crafter,
    ItemTemplate,
    ItemInstance,
}
