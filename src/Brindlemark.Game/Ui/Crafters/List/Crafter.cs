using Brindlemark.Game.Ui.Options;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The card of one crafter: where a job is started, watched, rushed and collected.</summary>
public sealed partial class Crafter : Plank
{
    public const string MAX_LEVEL_CAPTION = "Max Level";

    /// <summary>The hourglass steps with the seconds, so that it costs no frame of its own.</summary>
    private const float DEGREES_A_SECOND = 30;

    /// <summary><see cref="CraftersList"/> redraws every card.</summary>
    public static Action? RequestCheckNonCraftingCrafter;

    /// <summary><see cref="CraftersList"/> redraws this crafter's card.</summary>
    public static Action<CrafterData>? RefreshCrafter;
    public static Action<string>? RefreshCrafterById;

    private int? lastSecondDisplayed;

    public Crafter(CrafterData crafterData)
    {
        this.crafterData = crafterData;
        BuildTree();
    }

    public CrafterData crafterData { get; }

    public CrafterDisplayState crafterDisplayState { get; private set; }

    private CrafterTemplate Profession => crafterData.crafterTemplate;

    /// <summary>Takes its place in the list; <paramref name="index"/> is the crafter's among those hired.</summary>
    public void Setup(int position, int index)
    {
        Name = $"Crafter_{position}_{Profession.crafterName}_{crafterData.crafterName}";
        progressBar.Name = $"Crafter_{index}_progress";
        (SiblingIndex, IsOdd) = (position, position % 2 == 1);
    }

    public void CrafterActionClick()
    {
        if (crafterData.isCraftingComplete)
            Profession.CrafterCompleteClick(this, crafterData);
        else if (crafterData.isCrafting)
            RequestHastenCrafting();
        else
            Profession.CrafterActionClick(this, crafterData, true);
    }

    public void CrafterIconClick() => Profession.CrafterIconClick(this, crafterData);

    /// <summary>Clears the bench once its work has been collected.</summary>
    public void TidyUpAfterCrafting()
    {
        crafterData.ResetCrafting();
        RefreshCrafterDisplay();
        GameManager.instance.CheckMainMenuOverlays();
    }

    public void ResetCrafter()
    {
        crafterData.itemsCrafted++;
        TidyUpAfterCrafting();
    }

    public void RepeatCrafting(ItemTemplate template)
    {
        if (!crafterData.isCrafting)
            ConfirmCrafting.RequestCrafting?.Invoke(crafterData, template, BeginCraftingFromRepeat,
                CraftersList.RefreshCraftersList);
    }

    public void BeginCraftingFromRepeat(CraftingRequest request)
    {
        ExecuteCrafting(request);
        GameManager.instance.Leave(GameState.ConfirmCraftingQuantity);
    }

    public void ExecuteCrafting(CraftingRequest request)
    {
        crafterData.RequestCrafting(request);
        CraftersList.RefreshCraftersList?.Invoke();
    }

    public void RefreshCrafterDisplay()
    {
        crafterData.CalculateEfficiency();
        (portrait.Portrait, portrait.Level) = (crafterData.sprite, crafterData.lastLevel.ToString());
        (portrait.HasLevelUp, portrait.HasPoints) =
            (crafterData.hasLevelledUp, crafterData.learningPointsAvailable > 0);
        var effectMark = crafterData.activeEffectCount > 0 ? "<color=yellow>*</color>" : "";
        textClass.Text = $"{Profession.crafterName}{effectMark} <color=orange>{crafterData.healthStatus}</color>";

        var name = Markup.Literal(crafterData.crafterName);
        var isNameUntold = crafterData.isCrafting && crafterData.crafterName != Profession.crafterName;
        textTitle.Text = crafterData.isCrafting ? crafterData.craftingDescription : name;
        textAside.Text = isNameUntold ? name : crafterData.crafterRank;
        if (crafterData.isCraftingComplete)
            ShowComplete("Complete");
        else if (crafterData.isCrafting)
            ShowWorking();
        else
            ShowIdle();
        actionButton.Name = $"{Profession.crafterName}_{crafterData.status}_action";
    }

    /// <summary>Follows the clock. A card that is scrolled out of view only looks out for the end of its job.</summary>
    public void FollowClock(bool isInView)
    {
        if (crafterDisplayState != CrafterDisplayState.CraftingInProgress)
            return;
        if (crafterData.isCraftingComplete || !crafterData.isCrafting)
        {
            RefreshCrafterDisplay();
            actionButton.Pop(1.35f, .4f);
            WithdrawRushOffer();
        }
        else if (isInView)
        {
            ShowProgress();
        }
    }

    private void ShowIdle()
    {
        var theme = GUITheme.instance;
        var canCraft = crafterData.canCraftItem = Profession.CraftingIsViable(crafterData);
        ShowAction(canCraft ? theme.iconCraftingAvailable : theme.iconCraftingNotAvailable,
            canCraft ? ButtonMood.Plain : ButtonMood.Off);
        (progressBar.Kind, progressBar.Colour, progressBar.Share) = (BarKind.Experience, null, crafterData.xpFiller);
        progressBar.Caption = crafterData.lastLevel >= Profession.maxLevel
            ? MAX_LEVEL_CAPTION
            : $"{crafterData.experienceGainedThisLevel:N0} / {crafterData.neededExperienceGainNextLevel:N0}";
        crafterDisplayState = CrafterDisplayState.Idle;
    }

    private void ShowWorking()
    {
        ShowBusyLook();
        ShowProgress();
        crafterDisplayState = CrafterDisplayState.CraftingInProgress;
    }

    private void ShowBusyLook()
    {
        ShowAction(GUITheme.instance.iconCraftingInProgress, ButtonMood.Off);
        (progressBar.Kind, progressBar.Colour, lastSecondDisplayed) = (BarKind.Progress, null, null);
    }

    private void ShowProgress()
    {
        var seconds = crafterData.SecondsToCompleteCrafting();
        if (seconds != lastSecondDisplayed || SetupOptions.bSmoothStepProgressBars)
            progressBar.Share = crafterData.craftingProgress;
        if (seconds != lastSecondDisplayed)
            ShowTimeLeft(seconds);
    }

    private void ShowTimeLeft(int seconds)
    {
        lastSecondDisplayed = seconds;
        progressBar.Caption = seconds == CrafterData.NEVER_COMPLETE
            ? "Disabled!"
            : BrindlemarkUtils.SecondsToTimeString(seconds, true).TrimEnd();
        actionButton.MarkPicture.Rotation = -seconds % 12 * DEGREES_A_SECOND;
    }

    private void ShowComplete(string caption)
    {
        ShowAction(GUITheme.instance.iconCraftingComplete, ButtonMood.Confirm);
        (progressBar.Kind, progressBar.Colour, progressBar.Share) = (BarKind.Progress, Tone.Leaf, 1);
        (progressBar.Caption, portrait.Expression) = (caption, "smileBig");
        crafterDisplayState = CrafterDisplayState.CraftingComplete;
    }

    private void ShowAction(Sprite? icon, ButtonMood mood)
    {
        actionButton.Icon = icon;
        actionButton.Mood = mood;
        actionButton.Gleams = mood == ButtonMood.Confirm;
        actionButton.MarkPicture.Rotation = 0;
        portrait.Expression = null;
    }
}
