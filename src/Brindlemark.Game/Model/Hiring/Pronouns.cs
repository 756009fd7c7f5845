namespace Brindlemark.Game.Model.Hiring;

/// <summary>The words by which messages speak of a hero, a crafter or a monster.</summary>
public sealed class Pronouns
{
    /// <summary>"she"</summary>
    public string subjectPronoun = "";

    /// <summary>For "they", who dodge where she dodges.</summary>
    public bool isSubjectPronounPlural;

    /// <summary>"her"</summary>
    public string objectPronoun = "";

    /// <summary>"her" gloves</summary>
    public string possessiveAdjective = "";

    /// <summary>the gloves are "hers"</summary>
    public string possessivePronoun = "";

    public static Pronouns defaultPronouns => new()
    {
        subjectPronoun = "they",
        objectPronoun = "them",
        possessiveAdjective = "their",
        possessivePronoun = "theirs",
    };

    public string demo => $"{subjectPronoun} / {objectPronoun} / {possessivePronoun}";

    public Pronouns Clone() => (Pronouns)MemberwiseClone();
}
