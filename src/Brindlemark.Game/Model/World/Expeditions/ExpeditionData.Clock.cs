namespace Brindlemark.Game.Model.World;

// The time on the road. Nothing ticks: it is the game clock's distance from the departure.
public sealed partial class ExpeditionData
{
    public bool hasBegun => _hasBegun;
    public bool notifiedTimeComplete => _notifiedTimeComplete;

    public float secondsOnExpedition =>
        _hasBegun ? (float)Math.Max(BrindlemarkUtils.currentTime - epochTimeExpeditionStarted, 0) : 0;

    public bool isTimeComplete => secondsOnExpedition >= secondsToCompleteExpedition;
    public bool isIdle => _hasBegun && _isClaimed && isTimeComplete;

    /// <summary>
    /// When the party came home; now, while it is out. Hastening may put the end of the way into the past, but nobody
    /// was home before it.
    /// </summary>
    private double homecoming => Math.Min(
        Math.Max(epochTimeExpeditionStarted + secondsToCompleteExpedition, epochTimeHastened),
        BrindlemarkUtils.currentTime);

    public void StartTheExpedition(string targetLocationUID)
    {
        if (targetLocationUID != _worldLocationUID)
            Log.Error("ExpeditionData(BeginExpedition): Error starting the expedition - the destination has changed!");

        secondsToCompleteExpedition = clearedLocationUIDs.Contains(targetLocationUID)
            ? 0
            : worldLocation?.secondsToCompleteAtSpeed(Maths.RoundToInt(heroPartyList.expeditionSpeed())) ?? 0;
        _isClaimed = isWaitingForDirections = _notifiedTimeComplete = false;
        _hasBegun = true;
        (epochTimeExpeditionStarted, epochTimeHastened) = (BrindlemarkUtils.currentTime, -1);
        GameEventManager.RaiseExpeditionStarted(this);
    }

    /// <summary>Moves the departure into the past, by a share of the whole trip or else by seconds.</summary>
    /// <returns>The seconds gained.</returns>
    public float HastenExpedition(bool countAsHasting, float percentage, int seconds, bool showCelebrator)
    {
        var advance = percentage > 0 ? secondsToCompleteExpedition * percentage : seconds;
        epochTimeExpeditionStarted -= advance;
        epochTimeHastened = BrindlemarkUtils.currentTime;
        if (countAsHasting)
            PlayerData.instance.numberOfHastenedExpeditions++;
        if (countAsHasting && showCelebrator)
        {
            TextCelebrator.RequestCelebrator?.Invoke("Expedition Complete!");
            SoundManager.instance.DoRewardedAdBoost();
        }

        return advance;
    }

    /// <summary>Announces the end of the trip, once for each start.</summary>
    public void NotifyTimeComplete()
    {
        if (_notifiedTimeComplete)
            return;
        _notifiedTimeComplete = true;
        GameEventManager.RaiseExpeditionTimeComplete(this);
    }

    /// <summary>Keeps the way already made when the clock has been set back.</summary>
    /// <param name="jump">In seconds, not above 0.</param>
    public void FollowClock(double jump)
    {
        epochTimeExpeditionStarted = Math.Min(epochTimeExpeditionStarted + jump, BrindlemarkUtils.currentTime);
        epochTimeHastened += jump;
        foreach (var effect in _partyAsItSetOut.SelectMany(member => member.activeEffects))
            effect.MoveCreation((int)Math.Round(jump));
    }
}
