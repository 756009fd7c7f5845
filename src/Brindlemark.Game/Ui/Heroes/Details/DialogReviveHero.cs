namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The requests of the dialog that revives a fallen hero.</summary>
public static partial class DialogReviveHero
{
    /// <summary>Takes the placement of the video that was watched to its end.</summary>
    public static Action<string>? RequestAdCompletedCallback;
}
