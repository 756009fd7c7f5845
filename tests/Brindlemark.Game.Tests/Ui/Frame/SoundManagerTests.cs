using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Tests;

public class SoundManagerTests
{
    private readonly ManualTime time = TestGame.ResetProgram();
    private readonly SoundManager sounds = new();

    [Fact]
    public void The_playlist_begins_with_its_second_track_fades_each_and_goes_round()
    {
        sounds.musicClips =
            [.. "abc".Select(name => new MusicClip { clip = Clip($"{name}", 60), fadeoutStart = 5, fadeoutEnd = 1 })];
        sounds.pauseBetweenMusic = 8;
        sounds.Start();
        Run(57);
        Assert.Equal(("b", .5f), (sounds.sourceMusic.Clip!.Name, sounds.sourceMusic.Volume));
        Run(13);
        Assert.Equal(("c", 1), (sounds.sourceMusic.Clip.Name, sounds.sourceMusic.Volume));
        Run(70);
        Assert.Equal("a", sounds.sourceMusic.Clip.Name);
        sounds.PlayMusicClipImmediate(-1);
        Run(59);
        Assert.Equal("c", Assert.Single(Audio.Voices).Clip.Name);
    }

    [Fact]
    public void A_busy_pool_plays_over_the_oldest_sound()
    {
        sounds.PlaySoundEffect(Clip("oldest", 9));
        Run(1);
        for (var i = 1; i < sounds.effectSources.Count; i++)
            sounds.PlaySoundEffect(Clip("other", 9));
        Run(1);
        sounds.PlaySoundEffect(Clip("one more", 9));
        Assert.Equal(
            ["oldest", "one more"],
            Audio.Voices.Where(voice => voice.Source == sounds.effectSources[0]).Select(voice => voice.Clip.Name));
    }

    [Fact]
    public void Clicks_close_together_sound_once()
    {
        SoundManager.MuteButtonClicks = false;
        foreach (var gap in new[] { 1, .03, .03 })
        {
            time.Advance(gap);
            sounds.DoButtonClick();
        }
        Assert.Equal(2, Audio.Voices.Count);
    }

    [Fact]
    public void A_muted_game_starts_silent()
    {
        Preferences.SetBool(SetupOptions.PREFERENCE_MUTE_GAME, true);
        sounds.Start();
        Assert.Equal(0, Assert.Single(Audio.Voices).Gain);
    }

    [Fact]
    public void A_volume_is_kept_and_set_again()
    {
        SliderUserPreference Slider() =>
            new() { preferenceName = "Volume", mixerParameter = SoundManager.MUSIC_CHANNEL };
        Slider().Change(.5f);
        Audio.Reset();
        Slider().Init();
        Assert.Equal(-13.86, Audio.GetDecibels(SoundManager.MUSIC_CHANNEL), 2);
    }

    private static SoundClip Clip(string name, float seconds) => new(name, seconds, () => []);

    private void Run(int seconds)
    {
        for (var i = 0; i < seconds; i++)
            MainLoop.RunFrame(1, sounds.StepFrame);
    }
}
