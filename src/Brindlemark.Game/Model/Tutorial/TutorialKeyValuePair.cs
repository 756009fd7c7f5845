using System.Globalization;

namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A value that a lesson keeps between its steps; numbers are kept as text.</summary>
public sealed class TutorialKeyValuePair
{
    public string key = "";
    public string value = "";

    public string stringValue => value;

    public int intValue => int.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
