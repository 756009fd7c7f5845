using System.Text;

namespace Brindlemark.Game.Tests;

public class CloudFaultTests
{
    private static PlayerData Live => PlayerData.instance;

    [Theory]
    [InlineData("torn")]
    [InlineData("altered")]
    [InlineData("empty")]
    [InlineData("foreign")]
    [InlineData("renamed")]
    [InlineData("huge")]
    public void A_file_that_is_not_a_whole_game_is_passed_over(string fault)
    {
        using var game = TestGame.Start();
        var other = game.PutInCloud(copy => (copy.uid, copy.secondsPlayed) = ("other", 1000));
        var file = CloudFolder.FileOf(game.PutInCloud(copy => (copy.gold, copy.secondsPlayed) = (77, 1000)).uid);
        var whole = game.Cloud!.ReadBytes(file);
        game.Cloud.Write(file, fault switch
        {
            "torn" => whole[..^100],
            "altered" => [.. whole[..^1], (byte)' '],
            "empty" => [],
            "foreign" => "[1, 2]\nDear diary"u8.ToArray(),
            "renamed" => game.Cloud.ReadBytes(CloudFolder.FileOf(other.uid)),
            _ => new byte[CloudFolder.LARGEST_FILE + 1],
        });

        game.Synchronise();

        Assert.Equal(["other"], GenericCloudSaveSystem.cloudSaveMetadata.Select(entry => entry.name));
        Assert.Equal((600, CloudSyncStatus.Complete), (Live.gold, GenericCloudSaveSystem.initialCloudSyncStatus));
    }

    [Theory]
    [InlineData("Dear diary")]
    [InlineData("{}")]
    [InlineData("""{"uid": "LIVE", "_gold": 1}""")]
    public void A_copy_that_is_not_the_game_it_is_named_for_touches_no_slot(string text)
    {
        using var game = TestGame.Start();
        new CloudFolder(game.Cloud!).Store(
            new("other", "", TimeSpan.Zero, Clock.UtcNow), Encoding.UTF8.GetBytes(text.Replace("LIVE", Live.uid)));
        game.SignIn();

        GenericCloudSaveSystem.instance!.LoadFromCloud("other", CloudLoadOperation.UpdateSlot);
        game.RunFor(.3f);

        Assert.True(game.Shows("Unable to load cloud save!"));
        Assert.Equal((600, 600, false), (Live.gold, game.StoredGame().gold, Persistence.saveFileExists(2)));
    }

    [Fact]
    public void A_full_cloud_keeps_its_old_copy_and_the_row_does_not_claim_a_new_one()
    {
        using var game = TestGame.Start();
        var cloud = new FailingFolder();
        game.Cloud = cloud;
        game.Restart();
        game.PutInCloud(copy => copy.gold = 77);
        game.SignIn();
        game.OpenSavedGames();
        cloud.FailAfter(0, FailingFolder.Failure.DiskFull);

        game.Click("CloudToggle");
        game.Click("GameButton");
        game.RunFor(.5f);

        Assert.True(game.Shows("Error saving game 'InternalError'"));
        Assert.False(game.Shows("In the cloud"));
        Assert.Equal((77, 1), (game.CloudCopy()!.gold, cloud.Names.Count()));
    }

    [Theory]
    [InlineData("Error loading game 'InternalError'", "ChooseCloudGame")]
    [InlineData("Error deleting game 'InternalError'", "DeleteCloudGame", "dialogButton2")]
    public void A_folder_that_goes_while_the_picker_shows_does_not_leave_a_press_unanswered(
        string answer, params string[] presses)
    {
        var cloud = Directory.CreateTempSubdirectory("brindlemark-cloud");
        using var game = TestGame.Start();
        game.Cloud = new DiskFolder(cloud.FullName) { MustExist = true };
        game.Restart();
        game.PutInCloud(copy => copy.gold = 77);
        game.SignIn();
        game.OpenSavedGames();
        Press("CloudGames");

        cloud.Delete(recursive: true);
        Array.ForEach(presses, Press);

        Assert.True(game.Shows(answer));
        Assert.Equal(600, Live.gold);

        void Press(string control)
        {
            game.Click(control);
            GameServices.Finish();
            game.RunFor(.4f);
        }
    }

    [Fact]
    public void A_draft_that_a_killed_upload_left_is_swept_after_a_day_and_nothing_else_is()
    {
        var cloud = new FailingFolder();
        using var game = TestGame.Start();
        game.Cloud = cloud;
        cloud.FailAfter(0, FailingFolder.Failure.KilledWhileWriting);
        game.PutInCloud(_ => { });
        cloud.Mend();
        var draft = Assert.Single(cloud.Names);
        cloud.Write($"{Guid.NewGuid():N}.tmp", "somebody else's"u8.ToArray());
        cloud.Write("notes.tmp", cloud.ReadBytes(draft));

        game.Time.Advance(80_000);
        game.PutInCloud(_ => { });
        Assert.Contains(draft, cloud.Names);

        game.Time.Advance(10_000);
        game.PutInCloud(_ => { });
        Assert.DoesNotContain(draft, cloud.Names);
        Assert.Equal(3, cloud.Names.Count());
    }

    [Fact]
    public void A_link_to_an_endless_file_is_passed_over()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var root = Directory.CreateTempSubdirectory("brindlemark-cloud");
        File.CreateSymbolicLink(Path.Combine(root.FullName, CloudFolder.FileOf("endless")), "/dev/zero");

        Assert.Empty(new CloudFolder(new DiskFolder(root.FullName)).List());
        root.Delete(recursive: true);
    }

    [Fact]
    public void On_a_disk_neither_a_name_nor_a_vanished_folder_gets_anything_written_elsewhere()
    {
        var root = Directory.CreateTempSubdirectory("brindlemark-cloud");
        using var game = TestGame.Start();
        var cloud = root.CreateSubdirectory("mount/cloud");
        game.Cloud = new DiskFolder(cloud.FullName) { MustExist = true };
        game.Restart();
        game.SignIn();
        var uid = Live.uid;

        Upload("../x");
        Assert.True(game.Shows("Error saving game 'BadInputError'"));
        Upload(uid);
        Assert.Equal(CloudFolder.FileOf(uid), Assert.Single(root.GetFiles("*", SearchOption.AllDirectories)).Name);

        cloud.Parent!.Delete(recursive: true);
        Upload(uid);
        GenericCloudSaveSystem.instance!.GetCloudSaveGameList();
        GameServices.Finish();
        Assert.True(game.Shows("Error saving game 'InternalError'"));
        Assert.True(game.Shows("Error 'InternalError' loading save game list"));
        Assert.Equal(CloudSyncStatus.Errored, GenericCloudSaveSystem.initialCloudSyncStatus);
        Assert.Empty(root.GetFileSystemInfos());
        root.Delete();

        static void Upload(string name)
        {
            Live.uid = name;
            GooglePlayGamesManager.instance!.SaveToCloud(Live, isQuitting: true);
            GameServices.Finish();
        }
    }
}
