namespace Brindlemark.Game.Model.Hiring;

/// <summary>The words by which messages speak of a hero, a crafter or a monster.</summary>
public sealed class Pronouns
{
    public string subjectPronoun = "";
    public bool isSubjectPronounPlural;
    public string objectPronoun = "";
    public string possessiveAdjective = "";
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
