using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.App;

/// <summary>
/// Walks up to a door in its node's picture: moving enlarges the picture, looking brings the door to the middle.
/// </summary>
public sealed class IntroCamera : Behaviour
{
    private const string CAPTURE_FILE = "Doors.png";

    public List<DoorOpening> doors = [];
    public Node LookAtTargetFinal = null!;
    public Action? OnRemoved;

    /// <summary>How many times larger the picture is at the end of the walk.</summary>
    public float finalPostion = 4;
    public float timeToMove = 0.6f;
    public float lookSwivelTime = 0.6f;

    public void BeginMoving() => Node.ScaleTo(finalPostion, timeToMove, Ease.In);

    public void StartLooking()
    {
        var target = Node.WorldToLocal(LookAtTargetFinal.WorldCentre);
        Node.Pivot = target / Node.Size;
        Node.ShiftTo(Node.Size / 2 - target, lookSwivelTime, Ease.In);
    }

    public void OpenDoors() => doors.ForEach(door => door.OpenDoor());

    public void RemoveIntro() => OnRemoved?.Invoke();

    /// <summary>A developer's aid: keeps a picture of the stage in the data folder.</summary>
    public void CaptureBackground()
    {
        using var picture = Node.Stage!.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Log.Info($"Writing to '{DataFolder.Current.Location}/{CAPTURE_FILE}'");
        DataFolder.Current.WriteSafely(CAPTURE_FILE, png.ToArray());
    }
}
