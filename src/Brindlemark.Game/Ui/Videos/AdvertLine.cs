namespace Brindlemark.Game.Ui.Videos;

/// <summary>One breath of a crier's patter, and the face that goes with it.</summary>
public sealed class AdvertLine
{
    public string words = "";
    public string expression = "smile";
}
