/*
 * Checks how single lesson steps treat presses, keys, cards, dialogs and the player's bags. Most
 * tests build a short trial lesson from Step, Touch, Outline and Calling, start it with Play and
 * then act through the game; others take a real lesson by its name. The test framework makes a new
 * instance for each case, so the game field is never shared between cases and Dispose ends it.
 * Screens are opened before Play, because a running step holds back presses on controls that it
 * does not allow.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Lessons;
using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Tests;

public sealed class LessonStepTests : IDisposable
{
    private const string NEXT = TutorialUI.NEXT_STEP_BUTTON_NAME;

    private readonly TestGame game = TestGame.Start();

    private static GameState State => GameManager.instance.gameState;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Only_the_controls_of_the_step_answer_and_one_touch_goes_one_step_on()
    {
        var lesson = Play(Step(Touch("menuCrafters"), Outline("menuShelves")), Step(Touch("navBack")), Step());
        lesson.steps[0].onFinishStepBroadcast = [TutorialBroadCastMethod.FromText("MainMenuPanel.MoveToFront")];

        // The shelves are outlined but may not be touched, and the inventory is not named at all.
        // Neither press may change the screen or the step.
        Array.ForEach(["menuShelves", "menuInventory"], name => game.ClickAt(game.Find(name).WorldCentre));
        Assert.Equal((GameState.MainMenu, 0), (State, lesson.currentStepNumber));
        Assert.Equal([true, false], game.Stage.Root.Branch().OfType<LessonOutline>().Select(frame => frame.Advances));

        // The second press of the pair must not count for the next step: the lesson stands at step
        // 1, and navBack has not been pressed.
        game.DoubleClick("menuCrafters");
        Assert.Equal((GameState.Crafting, 1), (State, lesson.currentStepNumber));

        // The step's last call has found the shop's panel, so it was made before the drawer hid that panel.
        Assert.DoesNotContain(TestGame.LogLines, line => line.Message.Contains("Unable to locate"));
    }

    [Fact]
    public void A_press_beside_the_control_that_is_asked_for_is_answered()
    {
        var speech = SoundManager.instance.speechSource;
        game.MeetLesson("The Kettle");
        // Waits for the lesson's own speech to end, so that any speech heard after the wrong press
        // is the answer to it.
        game.RunUntil(() => !speech.IsPlaying);

        game.ClickAt(game.Find("menuShelves").WorldCentre);
        Assert.True(speech.IsPlaying);
        game.RunUntil(() => !speech.IsPlaying);
        game.Click("menuCrafters");
        Assert.False(speech.IsPlaying);
    }

    [Fact]
    public void A_list_cannot_be_scrolled_away_from_under_the_control_that_is_asked_for()
    {
        // Twenty more crafters make the list long enough to scroll; a short one would stay in
        // place even without the lesson.
        Enumerable.Range(0, 20).ToList().ForEach(_ => game.AddCrafter("Tailor"));
        game.Click("menuCrafters");
        Play(Step(Touch("Alchemist_type")), Step());
        var place = game.Find("Alchemist_type").WorldCentre;

        // Tries both ways of scrolling, then gives a movement time to show before the place is
        // compared.
        game.Stage.Pointer.Wheel(place, new(0, 5));
        game.Drag(place, place - new Vector2(0, 400));
        game.RunFor(1);

        Assert.Equal(place, game.Find("Alchemist_type").WorldCentre);
    }

    [Theory]
    [InlineData(TutorialType.Tutorial, "dialogButton2", true)]
    [InlineData(TutorialType.Mission, "dialogButton2", true)]
    [InlineData(TutorialType.Tutorial, "dialogButton1", false)]
    [InlineData(TutorialType.Tutorial, "navBack", false)]
    [InlineData(TutorialType.Tutorial, "Escape", false)]
    [InlineData(TutorialType.Story, "Escape", false)]
    public void Escape_asks_before_quitting_and_only_yes_ends_the_lesson(TutorialType type, string answer, bool ends)
    {
        var events = new List<string>();
        AnalyticsUtils.OnEvent += (name, _) => events.Add(name);
        // With the shelves open, an Escape or navBack that got past the question would leave the
        // Store state, which the check at the end would catch.
        game.Click("menuShelves");
        var lesson = Play(Step(Touch("navBack")), Step());
        lesson.tutorialType = type;

        game.PressKey(Key.Escape);
        // A story opens no dialog and keeps its words on the screen. The other types show the
        // question, and their words are hidden while it is up.
        Assert.Equal((type != TutorialType.Story, type == TutorialType.Story),
            (DialogBox.isShowingDialog, game.IsShown("LessonWords")));
        if (answer == "Escape")
            game.PressKey(Key.Escape);
        else
            game.Click(answer);
        game.RunFrame();

        // Whatever the answer, the screen and the step stay as they were. navBack and a second
        // Escape only close the question, and just dialogButton2 completes the lesson and reports
        // it as abandoned.
        Assert.Equal((GameState.Store, 0, false), (State, lesson.currentStepNumber, DialogBox.isShowingDialog));
        Assert.Equal((ends, !ends), (lesson.State.isComplete, game.IsShown("LessonWords")));
        Assert.Equal(ends ? ["TutorialAbandoned"] : [], events);
    }

    [Fact]
    public void A_link_opens_its_card_over_the_last_step_and_only_the_card_can_be_touched()
    {
        var step = Step();
        step.stepInstructions = "Workmanship";
        step.glossaryLinks = [new() { glossaryEntry = "Workmanship", glossaryReference = "Quality" }];
        game.Click("menuShelves");
        Play(step);

        // Presses a point inside the text, where the only word is the link.
        game.ClickAt(game.Find("LessonWords").LocalToWorld(new(80, 30)));
        game.RunFor(.5f);
        // Click throws when its control cannot be reached, so this shows that the card holds back
        // the bar behind it.
        Assert.Throws<VisitException>(() => game.Click("navBack"));
        Assert.Equal(("Quality", false), (game.Text("CardTitle"), game.IsShown("LessonWords")));

        game.Click(QuickView.CLOSE_BUTTON_OBJECT_NAME);
        Assert.Equal("Complete", game.Text(NEXT));
    }

    [Fact]
    public void A_card_that_a_lesson_held_open_can_be_closed_once_the_lesson_has_ended()
    {
        var step = Calling("TutorialUI.SetQuickViewCloseToZeroMode");
        step.allowShowQuickView = true;
        Play(step);
        QuickView.instance.ShowGlossary();
        game.RunFor(.5f);

        // Ends the lesson while its card is still open. The hold that the step put on the close
        // button must end with it, or the card could not be closed.
        LessonSetUp.View.CompleteTutorial();
        game.Click(QuickView.CLOSE_BUTTON_OBJECT_NAME);

        Assert.False(QuickView.isShowing);
    }

    [Fact]
    public void An_announcement_gets_its_touches_and_the_bar_beside_it_does_not()
    {
        game.GiveItem("Tana Leaves");
        game.Click("menuInventory");
        Play(Step(Touch("navForward")), Step());

        SystemAnnouncement.RequestMakeAnnouncement!("News", "Announcements");
        game.RunFor(.5f);
        // Even the control that the step asks for is out of reach while the announcement is up;
        // only the announcement's own button answers.
        Assert.Throws<VisitException>(() => game.Click("navForward"));
        game.Click("buttonAnnouncementClose");

        Assert.True(game.IsShown("LessonWords"));
    }

    [Fact]
    public void A_note_moves_aside_for_its_control_and_a_story_can_go_on_without_it()
    {
        // The one control that would lead on does not exist, so the story can go on only if it
        // offers its Next button.
        var step = Step(Outline("menuMissions"), Outline("menuCrafters"), Touch("NoSuchControl"));
        var lesson = new TutorialLesson { uid = "story", tutorialType = TutorialType.Story, steps = [step, Step()] };
        game.AwaitLesson(lesson);

        Assert.True(game.Find(nameof(TutorialStepDisplay)).WorldRect.Bottom < game.Find("menuCrafters").WorldRect.Top);
        game.Click(NEXT);
        Assert.Equal(1, lesson.currentStepNumber);
    }

    [Fact]
    public void The_first_potion_can_be_sold_from_the_second_page_of_the_bags()
    {
        game.EmptyInventory(40);
        var lesson = game.MeetLesson("Behind the Window");
        // Reversing the 40 slots moves what lay at the front to the back, so the potion has to be
        // looked for on the second page, which is named page_1.
        PlayerData.instance.inventory.Reverse();
        game.FollowStep();

        game.Click("page_1");
        game.FollowLesson();

        Assert.True(lesson.State.isComplete);
    }

    [Fact]
    public void The_first_haggle_is_made_under_its_note()
    {
        var lesson = game.MeetLesson("Watch the Face");
        var (slider, gold) = (game.Find("haggleSlider").WorldRect, PlayerData.instance.gold);

        // Pulls the slider from its middle to its right end, which asks for more than the fair
        // price; the gold gained must show that the customer paid it.
        game.Drag(new Vector2(slider.MidX, slider.MidY), new(slider.Right, slider.MidY));
        game.RunFor(.5f);
        game.Click("navForward");
        game.RunFor(2);

        Assert.True(lesson.isComplete && game.IsShown("LessonWords"));
        var fairPrice = ItemDatabase.GetTemplateByName("Kitchen Sword")!.BaseItem.itemPrice;
        Assert.True(PlayerData.instance.gold - gold > fairPrice);
    }

    [Fact]
    public void The_wait_for_a_customer_stands_still_and_goes_on_where_it_was()
    {
        Play(Step());
        // Only 7 are left on the clock, far less than the 200 that pass under the note, so a clock
        // that kept running would have run out.
        var left = NPCPanelManager.instance.timeToNextCheck = 7;

        game.RunFor(200);
        game.Click(NEXT);

        Assert.Equal(left, NPCPanelManager.instance.timeToNextCheck, .2f);
    }

    [Theory]
    [InlineData("StackInventoryForLearning", "2 at 0, 1 at 50")]
    [InlineData("StackInventoryForLearning2", "3 at 50")]
    [InlineData("InventoryTutorialStacking", "2 at 0, 1 at 50")]
    [InlineData("StackInventoryForPotionCraftingTutorial", "6 at 0, 5 at 50")]
    [InlineData("StackInventoryForBasicPotionCraftingTutorial", "3 at 0")]
    [InlineData("StackInventoryForAdvancedPotionCraftingTutorial", "6 at 0, 4 at 5")]
    public void A_step_lays_out_leaves_even_in_full_bags(string operation, string piles)
    {
        // The single slot is taken up by one leaf of quality 50, so the operation has to make room
        // for the piles it lays out.
        var bags = game.EmptyInventory(1);
        game.GiveItem("Tana Leaves", 1, 50);

        Play(Calling($"TutorialUI.{operation}"));

        // Writes the piles from lowest to highest quality, such as "2 at 0, 1 at 50", so that
        // their order in the bags does not matter.
        Assert.Equal(piles, string.Join(", ", bags.Where(slot => !slot.isEmpty)
            .OrderBy(slot => slot.itemDetails.itemQualityInt)
            .Select(slot => $"{slot.quantity} at {slot.itemDetails.itemQualityInt}")));
    }

    [Theory]
    [InlineData("HighlightWorldMap Hen Lane", "Hen Lane", "menuHeroes", "Doorward_action")]
    [InlineData("HighlightLearnableSkillNodes false", "Quick Hands", "menuCrafters", "Alchemist_type", "tabSkills")]
    public void A_step_marks_a_place_or_the_skills_within_reach(string operation, string marked, params string[] way)
    {
        game.Enlist("Doorward");
        PlayerData.instance.crafters[0].lastLevel = 3;
        // The way is walked before the lesson starts, as the step names no controls and would hold
        // these presses back.
        Array.ForEach(way, game.Click);

        Play(Calling($"TutorialUI.{operation}"));

        Assert.Equal([marked], LessonSetUp.View.OutlinedControls.Select(control => control.Name));
    }

    /// <summary>
    /// The operation runs as the step starts. Its text names a class and a method, and an argument
    /// may follow, as in "TutorialUI.HighlightWorldMap Hen Lane".
    /// </summary>
    private static TutorialStep Calling(string operation)
    {
        var step = Step();
        step.onStartStepBroadcast = [TutorialBroadCastMethod.FromText(operation)];
        return step;
    }

    /// <summary>
    /// Marked only: a press on it is held back, unlike one on a Touch control, which is let through
    /// and ends the step.
    /// </summary>
    private static AllowedOtherObjectDetails Outline(string name) =>
        new() { otherObjectName = name, showHighlight = true };

    private static AllowedOtherObjectDetails Touch(string name) =>
        new() { otherObjectName = name, showHighlight = true, allowInteractions = true, advancesStep = true };

    private static TutorialStep Step(params AllowedOtherObjectDetails[] controls) =>
        new() { stepInstructions = "Words", allowedOtherObjects = [.. controls] };

    private TutorialLesson Play(params TutorialStep[] steps) =>
        game.AwaitLesson(new TutorialLesson { name = "Trial", uid = "trial", steps = [.. steps] });
}
