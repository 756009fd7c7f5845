namespace Brindlemark.Game.Ui.Pending;

/// <summary>There are no cards yet for places, monsters, hero classes, hero actions and the codex index.</summary>
public static class LaterCards
{
    /// <summary>The object whose card was asked for.</summary>
    public static Action<object>? RequestShow;
}
