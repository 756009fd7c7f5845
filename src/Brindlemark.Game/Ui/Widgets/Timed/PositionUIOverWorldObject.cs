namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Once the scene has settled, anchors its node where a camera sees something.</summary>
public sealed class PositionUIOverWorldObject : Behaviour
{
    private const float SETTLING_SECONDS = 3;

    public required Node worldObjectTarget;
    public required SceneCamera cam;

    public void PositionMe()
    {
        var point = cam.WorldToViewportPoint(worldObjectTarget.WorldCentre);
        Node.Place = new(point, point, -Node.Size / 2, Node.Size / 2);
    }

    protected override void HandleStarted() => CallLater(PositionMe, SETTLING_SECONDS);
}
