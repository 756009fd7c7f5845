namespace Brindlemark.Game.Model.Combat;

/// <summary>How a monster's card labels an action.</summary>
public enum MOBActionType
{
    Physical_Attack,
    Elemental_Attack,
    Potion_Attack,
    Healing_Action,
}
