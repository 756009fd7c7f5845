using System.Text;

namespace Brindlemark.Testing;

/// <summary>Signing in, and a cloud that another machine has written to.</summary>
public static class CloudSetUp
{
    /// <summary>The synchronisation follows ten seconds later.</summary>
    public static void SignIn(this TestGame game)
    {
        GooglePlayGamesManager.instance!.Login();
        GameServices.Finish();
    }

    public static void Synchronise(this TestGame game)
    {
        game.SignIn();
        game.RunFor(10.5f);
        game.RunUntil(() => !GenericCloudSaveSystem.isRunningSyncCheck);
        GameServices.Finish();
    }

    public static void OpenSavedGames(this TestGame game)
    {
        GameManager.instance.setupOptions!.Show();
        game.RunFor(.3f);
        game.Click("tabSavedGames");
    }

    /// <summary>Puts a changed copy of the live game into the cloud.</summary>
    public static PlayerData PutInCloud(this TestGame game, Action<PlayerData> change)
    {
        var copy = Persistence.CreateFromJSONString(Persistence.toJSONString(PlayerData.instance), false)!;
        copy.isCloudSave = true;
        change(copy);
        var data = Encoding.UTF8.GetBytes(Persistence.toJSONString(copy));
        new CloudFolder(game.Cloud!).Store(
            new(copy.uid, copy.saveDescription, TimeSpan.FromSeconds(copy.secondsPlayed), Clock.UtcNow), data);
        return copy;
    }

    /// <summary>The cloud's copy of a game, by default of the live one.</summary>
    public static PlayerData? CloudCopy(this TestGame game, string? uid = null) =>
        new CloudFolder(game.Cloud!).Find(uid ?? PlayerData.instance.uid) is { } found
            ? Persistence.CreateFromJSONString(Encoding.UTF8.GetString(found.Data), false)
            : null;
}
