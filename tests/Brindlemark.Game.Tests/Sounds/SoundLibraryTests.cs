namespace Brindlemark.Game.Tests;

public sealed class SoundLibraryTests
{
    [Fact]
    public void Every_clip_is_as_long_as_it_says_matched_in_loudness_unclipped_and_silent_at_its_ends() => Assert.All(
        SoundLibrary.Effects
            .Concat(SoundLibrary.Music)
            .Append(SoundLibrary.Murmur("Anything for a cough?", isFemale: true)),
        clip =>
        {
            var samples = Array.ConvertAll(clip.GetSamples(), sample => sample / (float)short.MaxValue);
            Assert.Equal(clip.Length, samples.Length / (float)SoundClip.SAMPLE_RATE, .001f);
            Assert.InRange(Take.Loudness(samples) / SoundLibrary.LOUDNESS, .45f, 1.05f);
            Assert.InRange(samples.Max(Math.Abs), 0, .75f);
            Assert.InRange(samples[..2].Concat(samples[^20..]).Max(Math.Abs), 0, .02f);
        });
}
