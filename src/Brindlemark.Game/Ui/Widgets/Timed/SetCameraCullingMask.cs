namespace Brindlemark.Game.Ui.Widgets;

/// <summary>Lets a camera show all its layers a moment after the start.</summary>
public sealed class SetCameraCullingMask : Behaviour
{
    public required SceneCamera mainCamera;
    public float timeToSet = 1;

    public void SetCullingMask() => mainCamera.cullingMask = SceneCamera.EVERY_LAYER;

    protected override void HandleStarted() => CallLater(SetCullingMask, timeToSet);
}
