namespace Brindlemark.Game.Model.Conditions;

/// <summary>What a hero is doing.</summary>
public enum HeroStatus
{
    ANY,
    Idle,
    Exploring,
    Dead,
}
