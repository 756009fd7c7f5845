using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Widgets;

/// <summary>The codex's strip of letters: sliding along it leafs through them, letting go opens one.</summary>
public sealed class GlossaryLetterSlideSelector : Part
{
    public SKColor normalColor = Tone.BrassLight;
    public SKColor highlightColor = Tone.Gain;
    public bool pointerIsDown;
    public float relativePosition;
    public int letterIndex;
    public string lettersToMap = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    public string mappedLetter = "A";
    public string lastLetter = "";
    public float downtime;   // seconds

    private readonly Label quickviewGlossaryPagerText;

    /// <param name="caption">The index page's big letter, which follows the finger.</param>
    public GlossaryLetterSlideSelector(Label caption)
        : base(8)
    {
        (quickviewGlossaryPagerText, MinHeight, Padding) = (caption, 100, (36, 0));
        Pointer.DragAxis = DragAxis.Horizontal;
        Pointer.OnDrag = _ => Follow();
        Pointer.OnPress = _ =>
        {
            (pointerIsDown, downtime, lastLetter) = (true, 0, caption.Text);
            Follow();
        };
    }

    /// <summary>Fades from the normal colour to the highlight in the first second of a hold.</summary>
    public SKColor displayColor => Tone.Mix(normalColor, highlightColor, Maths.Clamp01(downtime));

    public float usableWidth => Size.X - Padding.Size.X;

    protected override object State => lettersToMap;

    protected override void HandleDisabled()
    {
        pointerIsDown = false;
        downtime = 0;
        mappedLetter = "";
        lastLetter = "";
    }

    protected override void HandleFrame()
    {
        if (!pointerIsDown)
            return;
        if (Input.IsPointerHeld)
        {
            downtime += Clock.FrameTime;
            Follow();
            return;
        }
        (pointerIsDown, downtime) = (false, 0);
        QuickView.instance.ShowGlossary(mappedLetter);
        SoundManager.instance?.DoButtonClick();
    }

    protected override void Paint(Painter painter, SKRect box)
    {
        painter.Chip(box);
        for (var i = 0; i < lettersToMap.Length; i++)
        {
            var x = Padding.Left + usableWidth * i / Math.Max(1, lettersToMap.Length - 1);
            painter.Text($"{lettersToMap[i]}", x, box.MidY, TextStyle.Label, Tone.TextSoft, Alignment.Centre);
        }
    }

    private void Follow()
    {
        relativePosition = Maths.Clamp01((WorldToLocal(Input.PointerPosition).X - Padding.Left) / usableWidth);
        letterIndex = Maths.RoundToInt(relativePosition * (lettersToMap.Length - 1));
        mappedLetter = $"{lettersToMap[letterIndex]}";
        quickviewGlossaryPagerText.Colour = displayColor;
        if (mappedLetter == lastLetter)
            return;
        quickviewGlossaryPagerText.Text = lastLetter = mappedLetter;
        SoundManager.instance?.DoButtonClick();
    }
}
