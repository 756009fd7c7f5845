namespace Brindlemark.Game.Ui.Lessons;

/// <summary>What a hero is doing.</summary>
public enum HeroStatus
{
    ANY,
    Idle,
    Exploring,
    Dead,
}
