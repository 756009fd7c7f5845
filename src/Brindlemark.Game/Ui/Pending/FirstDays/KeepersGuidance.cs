using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Pending;

/// <summary>
/// Stands in for the first lessons: until something has been made and a shelf has paid, the keeper keeps saying what
/// to do next and frames the control for it. From then on the keeper says it when tapped.
/// </summary>
public sealed class KeepersGuidance(KeeperSpeech speech) : Behaviour
{
    public const string FAREWELL = "Buy, brew, sell: that is the trade. <b>Tap me</b> whenever you wonder what next.";

    private const float SECONDS_BETWEEN_LOOKS = .5f;
    private const float SECONDS_TO_READ = 8;

    private readonly Selection frame = new() { Name = "AdviceFrame", Place = Place.Fill(-14) };

    /// <summary>The game whose player is being led by the hand.</summary>
    private PlayerData? pupil;
    private Advice? given;

    public void Answer()
    {
        var advice = NextStep.Find();
        speech.Say(advice.Words, SECONDS_TO_READ);
        Point(advice);
    }

    protected override void HandleEnabled() => CallRepeating(Look, SECONDS_BETWEEN_LOOKS, SECONDS_BETWEEN_LOOKS);

    protected override void HandleDisabled()
    {
        CancelCalls();
        Point(null);
    }

    private void Look()
    {
        var game = PlayerData.instance;
        if (GameManager.instance.isShowingAnnouncements)
            return;
        if (game.shopRevenue == 0 || game.numberOfItemsCrafted == 0)
        {
            pupil = game;

            // Anything else that the keeper has to say goes first.
            if (speech.Words == "" || speech.Words == given?.Words)
                Answer();
        }
        else if (pupil is not null)
        {
            if (pupil == game)
                speech.Say(FAREWELL, SECONDS_TO_READ);
            pupil = null;
        }
        if (given is not null && speech.Words != given.Words)
            Point(null);
    }

    private void Point(Advice? advice)
    {
        if (advice == given)
            return;
        given = advice;
        var control = advice is { Control.Length: > 0 } ? Node.Find(advice.Control) : null;
        frame.IsActive = control is not null;
        if (control is null)
            return;
        control.Add(frame).MoveToBack();
        frame.Pop(1.15f, .3f);
    }
}
