using Brindlemark.Game.Ui.Map;
using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Heroes;

// The bar and the button: health at home, the clock on the road.
public sealed partial class ChooseHeroEntry
{
    /// <summary>The hourglass steps with the seconds, so that it costs no frame of its own.</summary>
    private const float DEGREES_A_SECOND = 30;

    private HeroActivity activity;
    private ExpeditionData? ed;
    private int lastSecondsShown;

    /// <summary>Called each frame while the row is in view; at home it costs two comparisons.</summary>
    public void FollowClock()
    {
        if (isStale)
            DisplayHeroDetails();
        if (ed is null)
            return;

        if (activity == HeroActivity.UnderWay && !ed.isTimeComplete && !ed.hasReturned)
        {
            ShowSecondsRemaining(ed);
        }
        else if (HeroTrips.ActivityOf(heroData) != activity)
        {
            DisplayHeroDetails();
            actionButton.Pop(1.35f, .4f);
        }
    }

    /// <summary>Nobody reads hours out of a count of seconds, so a long trip tells them too.</summary>
    private static string Countdown(int seconds) => seconds < 120
        ? $"{seconds}s"
        : $"{seconds}s  ({BrindlemarkUtils.SecondsToTimeString(seconds - seconds % 60, true).TrimEnd()})";

    private void DisplayActivity()
    {
        var theme = GUITheme.instance;
        var (icon, mood) = activity switch
        {
            HeroActivity.Ready when disableHeroDetails => (null, ButtonMood.Confirm),
            HeroActivity.Ready => (theme.displaySpriteHeroQuestingAvailable, ButtonMood.Plain),
            HeroActivity.InvalidPlan => (theme.displaySpriteHeroInvalidBattlePlan, ButtonMood.Refuse),
            HeroActivity.Fallen => (theme.displaySpriteHeroDead, ButtonMood.Refuse),
            HeroActivity.AwaitingOrders => (theme.displaySpriteWaitingDungeonDirections, ButtonMood.Chosen),
            HeroActivity.Complete => (theme.displaySpriteHeroQuestingComplete, ButtonMood.Confirm),
            _ => ((DisplaySprite?)theme.displaySpriteHeroQuestingInProgress, ButtonMood.Off),
        };
        actionButton.Mark = icon is null ? "plus" : Sprites.IconOf(icon);
        (actionButton.Mood, actionButton.MarkPicture.Rotation) = (mood, 0);
        actionButton.Gleams = activity == HeroActivity.Complete;
        imageExpedition.IsActive = ed is not null;
        (textPlace.IsActive, textPlace.Grow) = (activity != HeroActivity.Ready, ed is null ? .55f : 1.15f);

        if (ed is null)
            DisplayHealth();
        else
            DisplayHeroQuestDetails(ed);
    }

    private void DisplayHealth()
    {
        (bar.Kind, bar.Colour) = (PlayerOptions.ShowHealthInColour.Value ? BarKind.Health : BarKind.Experience, null);
        (bar.Share, bar.Caption) = (heroData.healthFillerIgnoreExpedition, heroData.effectTargetHP);
        textPlace.Text = $"<color=red>{(activity == HeroActivity.Fallen ? "Fallen" : "Invalid plan")}</color>";
    }

    private void DisplayHeroQuestDetails(ExpeditionData trip)
    {
        var isWaiting = activity == HeroActivity.AwaitingOrders;
        imageExpedition.Icon =
            isWaiting ? trip.world?.heroExploringDisplaySprite : trip.worldLocation?.heroExploringDisplaySprite;
        textPlace.Text = (isWaiting ? trip.world?.worldName : trip.worldLocation?.displayName) ?? "";
        (bar.Kind, bar.Share, lastSecondsShown) = (BarKind.Progress, 1, -1);
        (bar.Colour, bar.Caption) = activity switch
        {
            HeroActivity.AwaitingOrders => (Tone.Teal, "Awaiting Orders ..."),
            HeroActivity.Complete => (Tone.Leaf, "Complete"),
            _ => ((SKColor?)null, "Finalizing..."),
        };

        if (activity == HeroActivity.UnderWay)
        {
            ShowSecondsRemaining(trip);
        }
        else if (activity == HeroActivity.Complete && trip.combatSession is { } fight)
        {
            actionButton.Name = fight.isHeroVictory ? "claim_victory" : "claim_defeat";
            WorldMapLocationView.AdviseExpeditionCombatCompleted?.Invoke(trip.expeditionId);
        }
    }

    private void ShowSecondsRemaining(ExpeditionData trip)
    {
        var (elapsed, whole) = (trip.secondsOnExpedition, trip.secondsToCompleteExpedition);
        var seconds = Maths.CeilToInt(whole - elapsed);
        if (seconds != lastSecondsShown || SetupOptions.bSmoothStepProgressBars)
            bar.Share = elapsed / whole;
        if (seconds == lastSecondsShown)
            return;

        (lastSecondsShown, bar.Caption) = (seconds, Countdown(seconds));
        actionButton.MarkPicture.Rotation = -seconds % 12 * DEGREES_A_SECOND;
    }
}
