namespace Brindlemark.Game.Model.Combat;

/// <summary>Anybody who can cause an effect: a hero, a crafter or a monster.</summary>
public interface IGameUnit
{
    string name { get; }
    string uniqueId { get; }
}
