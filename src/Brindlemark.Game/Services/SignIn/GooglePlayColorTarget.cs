namespace Brindlemark.Game.Services;

/// <summary>A button whose colour tells whether the player is signed in.</summary>
public sealed record GooglePlayColorTarget(
    RaisedButton image, SKColor colorLoggedIn, SKColor colorLoggedOut, SKColor colorPlatformNotAvailable)
{
    public void Display() => image.Mood = ButtonMoods.Of(
        GameServices.Current is null ? colorPlatformNotAvailable
        : GooglePlayGamesManager.loggedIn ? colorLoggedIn
        : colorLoggedOut);
}
