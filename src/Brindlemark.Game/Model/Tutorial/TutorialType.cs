namespace Brindlemark.Game.Model.Tutorial;

/// <summary>What a lesson is for; only plain tutorials can be switched off.</summary>
public enum TutorialType
{
    /// <summary>Teaches something. Players can quit it, or switch all of them off.</summary>
    Tutorial,

    /// <summary>Has to be read to its end.</summary>
    Story,

    /// <summary>Asks for something that can be refused.</summary>
    Mission,

    /// <summary>Has to be read to its end, like a story.</summary>
    Rumor,
}
