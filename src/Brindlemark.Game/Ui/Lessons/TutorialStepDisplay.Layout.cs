/*
 * Builds the controls of a lesson's note once: the avatar, and the paper with the words, the seal
 * and the row of buttons. BuildTree must run before anything uses the fields. Both ways onward
 * call the same next action, the Next button at its click and the seal only after its words had
 * time to be read.
 */
namespace Brindlemark.Game.Ui.Lessons;

public sealed partial class TutorialStepDisplay
{
    private const float AVATAR_WIDTH = 250;
    private const float BUTTON_HEIGHT = 116;

    private readonly GlossaryLink tutorialLinkHandler = new();
    private Person imageAvatar = null!;
    private NotePaper imageWindow = null!;
    private ThemedText textStepInstructions = null!;
    private Row buttons = null!;
    private ThemedButton buttonQuit = null!;
    private ThemedButton buttonNext = null!;
    /// <summary>
    /// Starts inactive. Show either this or buttonNext, since a search by their common name could
    /// otherwise find two controls.
    /// </summary>
    private Row seal = null!;

    private void BuildTree(Action next, Action quit)
    {
        (Gap, Align, Padding) = (44, Alignment.Start, (40, 0));
        imageAvatar = Add(new Person
        {
            Width = AVATAR_WIDTH, Height = 300, Ground = Tone.Hex("7FA99B"), Expression = "smile",
        });
        textStepInstructions = new ThemedText
        {
            Name = "LessonWords", OnParchment = true, Wraps = true, Behaviours = [tutorialLinkHandler],
        };
        buttonQuit = new ThemedButton { Name = TutorialUI.QUIT_BUTTON_NAME, Mood = ButtonMood.Refuse, OnClick = quit };
        buttonNext = new ThemedButton
        {
            Name = TutorialUI.NEXT_STEP_BUTTON_NAME, Mood = ButtonMood.Confirm, OnClick = next,
        };
        // Gives both buttons the same least width, so that a short label does not make one
        // narrower than 260.
        foreach (var button in new[] { buttonQuit, buttonNext })
            (button.MinWidth, button.MinHeight, button.Height) = (260, BUTTON_HEIGHT, BUTTON_HEIGHT);
        // The empty node takes up the spare width and so pushes Quit and Next to opposite ends.
        buttons = new Row { Children = [buttonQuit, new Node { Grow = 1 }, buttonNext] };

        // The seal takes the place of the Next button, and its name.
        seal = new Row
        {
            Justify = Alignment.Centre, Padding = (0, 36, 0, 50), IsActive = false,
            Children = [new SealButton(next) { Name = TutorialUI.NEXT_STEP_BUTTON_NAME }],
        };
        // Comes last because its children are the words, the seal and the buttons made above.
        imageWindow = Add(new NotePaper
        {
            Grow = 1, BlocksPointer = true,
            Children =
            [
                new Column { Gap = 22, Children = [new Node { Children = [textStepInstructions] }, seal, buttons] },
            ],
        });
    }
}
