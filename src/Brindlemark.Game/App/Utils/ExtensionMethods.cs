using System.Text;

namespace Brindlemark.Game.App;

/// <summary>Helpers on texts, lists and game objects; this file has the ones on texts.</summary>
public static partial class ExtensionMethods
{
    public static string Append(this string? target, string? addition) => target + addition;

    /// <summary>Puts a line feed before the addition, also when the target is empty.</summary>
    public static string AppendWithCRLF(this string target, string? addition) =>
        string.IsNullOrEmpty(addition) ? target : $"{target}\n{addition}";

    /// <summary>Takes off trailing line feeds; a carriage return stays.</summary>
    public static string TrimTrailingCRLF(this string target) => target.TrimEnd('\n');

    public static string Reverse(this string target) => new([.. Enumerable.Reverse(target)]);

    public static string UppercaseFirst(this string? target) =>
        string.IsNullOrEmpty(target) ? "" : char.ToUpper(target[0]) + target[1..];

    public static string TitleCase(this string source) => source.UppercaseFirst();

    /// <summary>"Sword Long" becomes "Long Sword".</summary>
    public static string TransposeWords(this string source) =>
        JoinAfterText(" ", Enumerable.Reverse(source.Split(' ')));

    public static string InsertSpacesBeforeCapitals(this string source) =>
        string.Concat(source.Select((letter, i) => i > 0 && char.IsUpper(letter) ? $" {letter}" : $"{letter}"));

    /// <summary>A character outside ASCII counts as a question mark.</summary>
    public static int SumOfASCII(this string source) => Encoding.ASCII.GetBytes(source).Sum(code => code);

    /// <summary>The pieces between commas, untrimmed, empty ones included.</summary>
    public static List<string> ToGenericListOfStrings(this string source, bool enforceUnique) =>
        [.. enforceUnique ? source.Split(',').Distinct() : source.Split(',')];

    /// <summary>A separator only ever follows some text, so empty pieces at the start leave no trace.</summary>
    private static string JoinAfterText(string separator, IEnumerable<string> pieces) =>
        string.Join(separator, pieces.SkipWhile(string.IsNullOrEmpty));
}
