namespace Brindlemark.Game.Model.Conditions;

/// <summary>An authored number that is worked out, and may be drawn, anew at every reading.</summary>
[ContentFolder("missions/parameters")]
public class GameParameterValue : Asset
{
    public string uid = "";

    public virtual int value => 0;

    /// <summary>The figure before multiple and offset.</summary>
    public virtual int baseValue => 0;

    /// <summary>For authors: writes one reading to the log.</summary>
    public void Test() => Log.Info($"GameParameterValue(Test): TEST RESULTS;\n {value}");
}
