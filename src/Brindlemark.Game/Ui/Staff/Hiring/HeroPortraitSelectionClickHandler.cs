namespace Brindlemark.Game.Ui.Staff;

/// <summary>Takes the taps on a portrait that is only there to be looked at, and notes them in the log.</summary>
public sealed class HeroPortraitSelectionClickHandler : Behaviour
{
    protected override void HandleCreated() =>
        Node.Pointer.OnClick += _ => Log.Info($"HeroPortraitSelectionClickHandler - Clicked on '{Node.Name}'");
}
