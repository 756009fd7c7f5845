/*
 * Copies a lesson step, whole or in part: CompleteClone makes a new step, while the Copy methods
 * overwrite the avatar, background fade or window of an existing one. CompleteClone starts from a
 * shallow copy, then replaces lists, avatar and window. A new field that holds a list needs its
 * own line there, or both steps will share it.
 */
namespace Brindlemark.Game.Model.Tutorial;

// For tools that write lessons; the game changes no step.
public sealed partial class TutorialStep
{
    public TutorialStep CompleteClone()
    {
        // This copies references too, so until the lines below replace them, a change to the
        // copy's lists would show in the source.
        var copy = (TutorialStep)MemberwiseClone();
        (copy.conditions, copy.npcsToIntroduce) = ([.. conditions], [.. npcsToIntroduce]);
        copy.glossaryLinks = glossaryLinks.ConvertAll(link => link.Clone());
        copy.allowedOtherObjects = allowedOtherObjects.Clone();
        copy.onStartStepBroadcast = onStartStepBroadcast.Clone();
        copy.onFinishStepBroadcast = onFinishStepBroadcast.Clone();
        copy.onStartStepActions = onStartStepActions.Clone();
        copy.onFinishStepActions = onFinishStepActions.Clone();
        copy.itemsToGiveToPlayer = itemsToGiveToPlayer.ConvertAll(gift => gift.Clone());
        copy.itemsToTakeFromPlayer = itemsToTakeFromPlayer.ConvertAll(due => due.Clone());
        // Source and copy hold the same avatar object at this point; this gives the copy its own.
        copy.CopyAvatarFrom(this);
        copy.CopyWindowFrom(this);
        return copy;
    }

    public void CopyAvatarFrom(TutorialStep other) => stepAvatarDetails = other.stepAvatarDetails.Clone();

    public void CopyBackgroundFadeFrom(TutorialStep other)
    {
        backgroundFadeOutColor = other.backgroundFadeOutColor;
        backgroundFadeOutSprite = other.backgroundFadeOutSprite;
        backgroundFadeOutAnchorMin = other.backgroundFadeOutAnchorMin;
        backgroundFadeOutAnchorMax = other.backgroundFadeOutAnchorMax;
    }

    public void CopyWindowFrom(TutorialStep other)
    {
        // A new object, so recolouring one window leaves the other alone.
        spriteWindow = new() { sprite = other.spriteWindow.sprite, spriteColor = other.spriteWindow.spriteColor };
        spriteWindowImageType = other.spriteWindowImageType;
        spriteWindowImageTypeFillCenter = other.spriteWindowImageTypeFillCenter;
        hasCustomAnchors = other.hasCustomAnchors;
        (windowAnchorMin, windowAnchorMax) = (other.windowAnchorMin, other.windowAnchorMax);
    }
}
