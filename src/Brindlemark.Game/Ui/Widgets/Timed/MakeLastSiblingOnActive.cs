namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Brings its node above its siblings at each showing.</summary>
public sealed class MakeLastSiblingOnActive : Behaviour
{
    protected override void HandleEnabled() => Node.MoveToFront();
}
