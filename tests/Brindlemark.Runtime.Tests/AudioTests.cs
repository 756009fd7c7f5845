namespace Brindlemark.Runtime.Tests;

public sealed class AudioTests
{
    [Fact]
    public void A_source_plays_for_its_clips_length_over_its_pitch_at_all_its_volumes()
    {
        Audio.Reset();
        var source = new SoundSource("Effects") { Pitch = 2, Volume = .5f };
        source.PlayOneShot(new SoundClip("tick", 1, () => []));
        Audio.SetDecibels("Effects", -20);
        Audio.SetDecibels(Audio.MASTER, -20);
        Assert.Equal(.005f, Assert.Single(Audio.Voices).Gain, 5);
        MainLoop.RunFrame(.4f);
        Assert.Equal((true, .8f), (source.IsPlaying, source.Position));
        MainLoop.RunFrame(.2f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_clip_that_cannot_be_made_is_silent()
    {
        ExpectError("stays silent");
        Assert.Empty(new SoundClip("broken", 1, () => throw new InvalidDataException()).GetSamples());
    }

    [Fact]
    public void A_clip_that_is_made_for_two_at_once_is_whole()
    {
        SoundClip? clip = null;
        var isAskedAgain = false;
        clip = new("bell", 1, Parts);

        Assert.Equal([1, 2], clip.GetSamples());
        Assert.Equal([1, 2], clip.GetSamples());

        IEnumerable<short[]> Parts()
        {
            if (!isAskedAgain)
            {
                isAskedAgain = true;
                clip!.GetSamples();
            }
            yield return [1];
            yield return [2];
        }
    }

    [Fact]
    public void A_take_has_room_for_its_longest_part_whatever_the_rounding() =>
        Assert.NotEmpty(new Take(4.9f + Take.LONGEST_RING, 1).CutAt(4.9f, .1f, 1, new Echoes(0)));

    [Fact]
    public void What_was_played_rings_on_after_a_cut()
    {
        var (take, echoes) = (new Take(1 + Take.LONGEST_RING, 1), new Echoes(0));
        take.Ring(.5f, 100, 3, 1);
        short[] first = [.. take.CutAt(1, .1f, 1, echoes).SelectMany(part => part)];
        short[] second = [.. take.CutAt(2, .1f, 1, echoes).SelectMany(part => part)];
        Assert.Equal((SoundClip.SAMPLE_RATE, SoundClip.SAMPLE_RATE), (first.Length, second.Length));
        Assert.InRange(second.Max(), 1000, first.Max());
        Assert.Equal(2 * first[^1] - first[^2], second[0], 20.0);
    }
}
