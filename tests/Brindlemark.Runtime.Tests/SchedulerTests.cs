namespace Brindlemark.Runtime.Tests;

public sealed class SchedulerTests
{
    private readonly Scheduler owner = new();
    private readonly List<string> heard = [];

    public SchedulerTests() => MainLoop.Reset(new ManualTime());

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-3, 1)]
    [InlineData(1, 10)]
    [InlineData(1.01f, 11)]
    public void A_delayed_call_comes_in_the_frame_in_which_it_is_due(float seconds, int frame)
    {
        owner.CallLater(Ring, seconds);
        Run(20);
        Assert.Equal([$"ring {frame}"], heard);
        Assert.False(owner.IsCallPending(nameof(Ring)));
    }

    [Fact]
    public void Cancelling_by_name_leaves_other_calls()
    {
        owner.CallRepeating(Ring, .1f, .2f);
        owner.CallLater(Knock, .8f);
        Run(4);
        owner.CancelCall(nameof(Ring));
        Assert.True(owner.IsCallPending(nameof(Knock)));
        Run(10);
        Assert.Equal(["ring 1", "ring 3", "knock 8"], heard);
    }

    [Fact]
    public void A_routine_waits_for_the_frames_end_a_frame_and_seconds()
    {
        MainLoop.RunFrame(.1f, () =>
        {
            owner.StartRoutine(Routine());
            Knock();
        });
        Run(10);
        Assert.Equal(["ring 1", "knock 1", "ring 1", "ring 2", "ring 3", "ring 8"], heard);

        IEnumerable<Wait> Routine()
        {
            foreach (var wait in new[] { Wait.EndOfFrame, Wait.EndOfFrame, Wait.Frame, Wait.Seconds(.5f) })
            {
                Ring();
                yield return wait;
            }
            Ring();
        }
    }

    [Fact]
    public void A_call_that_throws_is_reported_and_the_others_go_on()
    {
        ExpectError("boom");
        var faults = new List<Exception>();
        Log.OnFault += faults.Add;
        owner.CallLater(() => throw new InvalidOperationException("boom"), 0);
        owner.CallLater(Ring, 0);
        Run(2);
        Log.OnFault -= faults.Add;
        Assert.Equal("boom", Assert.Single(faults).Message);
        Assert.Equal(["ring 1"], heard);
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            MainLoop.RunFrame(.1f);
    }

    private void Ring() => heard.Add($"ring {Clock.FrameCount}");

    private void Knock() => heard.Add($"knock {Clock.FrameCount}");
}
