using System.Text.RegularExpressions;

namespace Brindlemark.Game.Ui.Lessons;

/// <summary>The note of a lesson's step: who speaks, the words, and the buttons to go on or to quit.</summary>
public sealed partial class TutorialStepDisplay : Row
{
    /// <summary>Units kept free between the note and an outline, or the screen's edge.</summary>
    private const float CLEARANCE = 36;

    /// <summary>The band of the column in which the note would like to stand; it stays until a step moves it.</summary>
    private (Vector2 Min, Vector2 Max) anchors = (new(0, .7f), new(1, .9f));

    public TutorialStepDisplay(Action next, Action quit) => BuildTree(next, quit);

    public void ShowStep(TutorialLesson lesson, TutorialStep step)
    {
        if (step.hasCustomAnchors)
            anchors = (step.windowAnchorMin, step.windowAnchorMax);
        Place = new(anchors.Min with { Y = 0 }, anchors.Max with { Y = 0 }, default, new(0, Place.FIT));
        imageWindow.Show(step);
        textStepInstructions.Place = step.hasTextCustomAnchors
            ? new(step.textAnchorMin, step.textAnchorMax, default, default)
            : Place.Fill();
        textStepInstructions.Text = WordsOf(step);
        tutorialLinkHandler.links = step.glossaryLinks;
        ShowButtons(lesson, step);
        ShowAvatar(step.stepAvatarDetails);
        imageWindow.Pop(.94f, .18f);
    }

    public void Beckon()
    {
        if (seal.IsActive)
            seal.Pop(1.08f, .35f);
        else
            buttonNext.Pop(1.3f, .35f);
    }

    public void Clear() => (imageAvatar.Portrait, imageAvatar.IsActive) = (null, false);

    public void ApplyTweeks(List<TutorialUITextTweek> tweeks)
    {
        var fitting = tweeks.Where((tweek, i) =>
            i == 0 || (tweek.screenWidth, tweek.screenHeight) == Device.Current.ScreenSize);
        if (fitting.LastOrDefault() is not { } chosen)
            return;
        textStepInstructions.Style = TextStyle.Body with { Size = chosen.overrideFontSize };
        imageWindow.Padding = (chosen.overrideLeftOffset, 28, 40, 30);
    }

    /// <summary>Stands where the step wants it, or as near to there as leaves these frames uncovered.</summary>
    public void KeepClearOf(List<SKRect> frames)
    {
        Stage?.UpdateLayout();
        var (height, wish) = (Size.Y, WishedTop(Size.Y));
        var top = frames.SelectMany(frame => new[] { frame.Top - CLEARANCE - height, frame.Bottom + CLEARANCE })
            .Append(wish).Where(IsFree).DefaultIfEmpty(wish).MinBy(place => Math.Abs(place - wish));
        Shift = new(0, MathF.Round(top));

        bool IsFree(float place) => place >= 0 && place + height <= Painter.HEIGHT
            && !frames.Exists(frame => frame.IntersectsWith(Rect with { Top = place, Bottom = place + height }));
    }

    /// <summary>White phrases are links, and on parchment they need a colour of their own to say so.</summary>
    private static string WordsOf(TutorialStep step)
    {
        var words = step.stepInstructions.Replace("%CRLF%", "\n");
        foreach (var link in step.glossaryLinks.Where(link => link.glossaryEntry != ""))
        {
            var marked = $"<color=white>{link.glossaryEntry}</color>";
            words = words.Replace(marked, link.glossaryEntry).Replace(link.glossaryEntry, marked);
        }
        return WhitePhrase().Replace(words, "<color=white><color=cyan><b>$1</b></color></color>");
    }

    [GeneratedRegex("<color=white>(.*?)</color>")]
    private static partial Regex WhitePhrase();

    /// <summary>A band above the screen's middle has the note at its upper edge, any other at its lower edge.</summary>
    private float WishedTop(float height)
    {
        var (top, bottom) = (anchors.Min.Y * Painter.HEIGHT, anchors.Max.Y * Painter.HEIGHT);
        return top + bottom < Painter.HEIGHT ? top : bottom - height;
    }

    private void ShowButtons(TutorialLesson lesson, TutorialStep step)
    {
        seal.IsActive = step.nextButtonIsSeal && !lesson.isComplete;

        // In a lesson that cannot be quit, Next is the way on when the control that it asks for never appears.
        buttonNext.IsActive = !seal.IsActive
            && (step.showNextStepButton || lesson.isComplete || !lesson.CanBeQuit);
        buttonNext.Caption = lesson.isComplete ? "Complete" : step.nextButtonCaption;
        buttonQuit.IsActive = step.allowQuitTutorial;
        buttonQuit.Caption = step.quitButtonCaption == "" ? "Quit" : step.quitButtonCaption;
        buttons.IsActive = buttonNext.IsActive || buttonQuit.IsActive;
    }

    private void ShowAvatar(StepAvatarDetails avatar)
    {
        imageAvatar.StopTween(Tweens.FADE, jumpToEnd: true);
        imageAvatar.StopTween(Tweens.MOVE, jumpToEnd: true);
        avatar.ApplyToImage(imageAvatar);
        imageWindow.Tail = imageAvatar.IsActive ? 150 : null;
        if (avatar.stepAvatarFadeInTime > 0)
        {
            (var final, imageAvatar.Opacity) = (imageAvatar.Opacity, 0);
            imageAvatar.FadeTo(final, avatar.stepAvatarFadeInTime, Ease.Linear);
        }
        if (avatar.stepAvatarSlideInTime > 0)
        {
            imageAvatar.Shift = new(-2 * AVATAR_WIDTH, 0);
            imageAvatar.ShiftTo(default, avatar.stepAvatarSlideInTime);
        }
    }
}
