namespace Brindlemark.Runtime.Tests;

public sealed class FileTests : IDisposable
{
    private readonly DirectoryInfo directory = Directory.CreateTempSubdirectory();

    public FileTests()
    {
        DataFolder.Current = new DiskFolder(Path.Combine(directory.FullName, "data"));
        Preferences.Load();
    }

    public void Dispose()
    {
        DataFolder.Current = new MemoryFolder();
        Preferences.Load();
        directory.Delete(recursive: true);
    }

    [Fact]
    public void Preferences_are_found_again_and_missing_ones_give_the_readers_default()
    {
        Preferences.SetInt("count", -3);
        Preferences.SetFloat("volume", .25f);
        Preferences.SetString("name", "Ödön \"the\" Bold");
        Preferences.Flush();
        Preferences.Load();
        Assert.Equal(
            (-3, .25f, "Ödön \"the\" Bold", 9),
            (Preferences.GetInt("count"), Preferences.GetFloat("volume"),
            Preferences.GetString("name"), Preferences.GetInt("other", 9)));
    }

    [Fact]
    public void Preferences_that_could_not_be_written_are_tried_again()
    {
        ExpectError("Preferences(Flush): not written");
        var obstacle = directory.CreateSubdirectory(Path.Combine("data", Preferences.FILE_NAME));
        Preferences.SetInt("count", 4);
        Preferences.Flush();
        obstacle.Delete();
        Preferences.Flush();
        Preferences.Load();
        Assert.Equal(4, Preferences.GetInt("count"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"count\": \"4\", \"vol")]
    [InlineData("[1, 2]")]
    public void A_broken_preference_file_is_set_aside(string text)
    {
        DataFolder.Current.WriteSafely(Preferences.FILE_NAME, text);
        Preferences.Load();
        Assert.False(Preferences.HasKey("count"));
        Assert.Equal(text, DataFolder.Current.ReadText(Preferences.FILE_NAME + ".unreadable"));
    }

    [Theory]
    [InlineData("../outside.txt")]
    [InlineData("inner/../../outside.txt")]
    public void No_name_leads_out_of_the_data_folder(string name)
    {
        Assert.Throws<IOException>(() => DataFolder.Current.WriteSafely(name, "text"));
        Assert.Empty(directory.GetFiles());
    }
}
