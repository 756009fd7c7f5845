namespace Brindlemark.Game.Ui.Videos;

/// <summary>One line that a crier says, and the face that goes with it.</summary>
public sealed class AdvertLine
{
    public string words = "";

    /// <summary>A face such as "smile".</summary>
    public string expression = "smile";
}
