namespace Brindlemark.Game.Model.Tutorial;

/// <summary>What a lesson is for; only plain tutorials can be switched off.</summary>
public enum TutorialType
{
    Tutorial,
    Story,
    Mission,
    Rumor,
}
