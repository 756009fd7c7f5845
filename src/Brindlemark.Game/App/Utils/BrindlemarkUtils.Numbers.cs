/*
 * Turns numbers into display text: shortened money, signs and colour tags. There are two ways to
 * colour: Compared judges a value against another one, while Signed looks only at the value's own
 * sign. The two attribute methods share ColoredAttribute and differ in unit and line ending. A
 * zero gives no text at all in the bracket and attribute methods, whereas the comparison methods
 * still show it.
 */
namespace Brindlemark.Game.App;

public static partial class BrindlemarkUtils
{
    /// <summary>
    /// Tested before the values are compared, so a genuine other value of -1 also leaves the text
    /// without colour.
    /// </summary>
    private const int NOTHING_TO_COMPARE = -1;

    /// <summary>"9999", "10.0k", "1.5m", "2.0b".</summary>
    public static string MoneyString(long amount) => amount switch
    {
        >= 1_000_000_000 => $"{amount / 1e9f:0.0}b",
        >= 1_000_000 => $"{amount / 1e6f:0.0}m",
        >= 10_000 => $"{amount / 1e3f:0.0}k",
        _ => $"{amount}",
    };

    /// <summary>With the group separators of the player's culture.</summary>
    public static string AmountToLocalFormat(long amount) => amount.ToString("N0");

    /// <summary>
    /// Only the plus has to be added, because a negative number brings its own minus when it is
    /// formatted; zero gets no sign.
    /// </summary>
    public static string SignForNumber(int number) => number > 0 ? "+" : "";

    public static string SignForNumber(float number) => number > 0 ? "+" : "";

    /// <summary>Red when below the other value and green when above; -1 stands for no other value.</summary>
    public static string ColorComparisonString(int thisValue, int otherValue, bool showSign)
    {
        // With showSign, 12 against 15 gives "+12" in red, and 15 against 12 gives "+15" in green.
        var text = $"{(showSign ? SignForNumber(thisValue) : "")}{thisValue}";
        return otherValue == NOTHING_TO_COMPARE || otherValue == thisValue
            ? text
            : Compared(text, thisValue < otherValue);
    }

    /// <inheritdoc cref="ColorComparisonString(int, int, bool)"/>
    public static string ColorComparisonString(float thisValue, float otherValue, bool showSign)
    {
        // G7 keeps at most seven significant digits, which hides the rounding noise of float sums.
        var text = $"{(showSign ? SignForNumber(thisValue) : "")}{thisValue:G7}";
        return otherValue == NOTHING_TO_COMPARE || otherValue == thisValue
            ? text + " "
            : Compared(text, thisValue < otherValue);
    }

    /// <summary>
    /// 5 becomes "(+5)" in green and -3 becomes "(-3)" in red. For 0 the line break is dropped too,
    /// so callers can join the results without blank lines.
    /// </summary>
    public static string ColoredIntegerInBracketsOrEmpty(int value, bool appendCRLF) =>
        value == 0 ? "" : Signed($"({SignForNumber(value)}{value})", value) + (appendCRLF ? "\r\n" : "");

    public static string ColoredAttributeIntegerWithSignOrEmpty(string attributeName, float value, bool appendCRLF) =>
        ColoredAttribute(attributeName, value, "", appendCRLF ? "\n" : "");

    public static string ColoredAttributePercentWithSignOrEmpty(string attributeName, float value, bool appendCRLF) =>
        ColoredAttribute(attributeName, value, "%", appendCRLF ? "\r\n" : "");

    /// <summary>
    /// The name stays outside the colour tag; only sign, number and unit are coloured. A value of 0
    /// also drops the name and the ending.
    /// </summary>
    private static string ColoredAttribute(string name, float value, string unit, string ending) =>
        value == 0 ? "" : $"{name} {Signed($"{SignForNumber(value)}{value:G7}{unit}", value)}{ending}";

    private static string Compared(string text, bool isWorse) => $"<color={(isWorse ? "red" : "green")}>{text}</color>";

    private static string Signed(string text, float value) =>
        $"<color={(value < 0 ? "red" : "#00AA00")}>{text}</color>";
}
