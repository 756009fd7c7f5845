/*
 * Writes a fight's diagnostic lines to the log while GameManager.isDebugging is set. An
 * interpolated string passed to Write becomes a Line, whose constructor reports through isWanted
 * whether the text is needed. If not, C# skips the appends and the expressions inside the braces
 * never run, so they must have no side effects.
 */
using System.Runtime.CompilerServices;

namespace Brindlemark.Game.Model.Combat;

/// <summary>The diagnostic lines of a fight. Unless somebody is debugging, they are not even put together.</summary>
public static class CombatTrace
{
    public static void Write(Line line)
    {
        if (GameManager.isDebugging)
            Log.Info(line.Finish());
    }

    [InterpolatedStringHandler]
    public ref struct Line
    {
        private DefaultInterpolatedStringHandler text;

        public Line(int literalLength, int formattedCount, out bool isWanted)
        {
            isWanted = GameManager.isDebugging;
            if (isWanted)
                text = new(literalLength, formattedCount);
        }

        public void AppendLiteral(string literal) => text.AppendLiteral(literal);

        public void AppendFormatted<T>(T value) => text.AppendFormatted(value);

        internal string Finish() => text.ToStringAndClear();
    }
}
