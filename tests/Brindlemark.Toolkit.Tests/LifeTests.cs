/*
 * Checks what hiding and destroying a node do to its behaviours and to the work it has under way.
 * Both tests collect words in Heard, so the order of events and the absence of one can be
 * compared.
 */
namespace Brindlemark.Toolkit.Tests;

public sealed class LifeTests : StageTest
{
    [Fact]
    public void Hooks_follow_showing_also_through_a_parent()
    {
        var parent = Show(new Node { Children = [new Node { Behaviours = [new Witness(Heard)] }] });
        Run();
        parent.IsActive = false;
        Run();
        parent.IsActive = true;
        Run();
        parent.Destroy();
        Run();
        // The behaviour sits on the child while only the parent is switched. Being shown again
        // repeats enabled but not started, and destroying a shown node disables it first.
        Assert.Equal(
            "created enabled started frame disabled enabled frame disabled destroyed", string.Join(' ', Heard));
    }

    [Fact]
    public void Hiding_ends_routines_and_completes_tweens_but_delayed_calls_go_on()
    {
        var node = Show(new Node());
        node.CallLater(() => Heard.Add("call"), .1f);
        var routine = node.StartRoutine(Enumerable.Repeat(Wait.Frame, 100));
        node.ScaleTo(2, 1, done: () => Heard.Add("tween"));
        Run();
        node.IsActive = false;
        Run(60);
        // Only 61 of the routine's 100 frames have passed, so it was hiding that stopped it. The
        // tween jumps to its target scale of 2, but its done callback stays silent.
        Assert.Equal((false, 2, "call"), (routine.IsRunning, node.Scale, Assert.Single(Heard)));
    }

    private sealed class Witness(List<string> heard) : Behaviour
    {
        protected override void HandleCreated() => heard.Add("created");
        protected override void HandleEnabled() => heard.Add("enabled");
        protected override void HandleStarted() => heard.Add("started");
        protected override void HandleFrame() => heard.Add("frame");
        protected override void HandleDisabled() => heard.Add("disabled");
        protected override void HandleDestroyed() => heard.Add("destroyed");
    }
}
