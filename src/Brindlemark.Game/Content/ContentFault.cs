namespace Brindlemark.Game.Content;

/// <summary>The kinds of mistakes in content; the number is the code in the message.</summary>
public enum ContentFault
{
    BrokenJson = 100,
    UnknownFolder = 101,
    UnknownField = 102,
    UnknownKind = 103,
    WrongValue = 104,
    UnknownReference = 105,
    Duplicate = 106,
    MissingName = 107,
    Layout = 108,
    BrokenRule = 200,
    Suggestion = 300,
    RecipeSuggestion = 301,
}
