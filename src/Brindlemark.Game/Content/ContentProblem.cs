/*
 * Carries a finding with its place and writes it as one line, such as "content/a.json(3,5): error
 * C104: " followed by the message.
 */
namespace Brindlemark.Game.Content;

/// <summary>One finding, which reads like a compiler's.</summary>
public sealed record ContentProblem(
    string File, int Line, int Column, ContentFault Fault, string Record, string Message)
{
    /// <summary>
    /// This relies on the order of the numbers in ContentFault: an error must stay below
    /// Suggestion, which is 300.
    /// </summary>
    public bool IsError => Fault < ContentFault.Suggestion;

    public override string ToString() =>
        $"{File}({Line},{Column}): {(IsError ? "error" : "note")} C{(int)Fault}: "
        + (Record.Length > 0 ? $"\"{Record}\": " : "") + Message;
}
