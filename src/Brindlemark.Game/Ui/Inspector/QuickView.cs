using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Inspector;

/// <summary>
/// The inspector: one card over everything that tells about any object. Its rows lead to other cards, and it keeps
/// its own way back through them.
/// </summary>
public sealed partial class QuickView : InitializeableComponent, IOverlay
{
    public const string CLOSE_BUTTON_OBJECT_NAME = "buttonQuickViewClose";
    public const string PREV_BUTTON_OBJECT_NAME = "buttonQuickViewBack";
    public const string GLOSSARY_INDEX = "Codex Index";
    public const string TUTORIAL_INDEX = "Tutorial Index";
    private const int TAPS_FOR_DEVELOPER_MODE = 8;

    public delegate void QuickViewEvent();

    public static QuickView instance = null!;
    public static bool isShowing;
    public static bool isGlossaryLink;
    public static bool bShowItemProvenance;

    /// <summary>While a lesson holds the inspector open, closing only leads back to its first card.</summary>
    public static bool closeToDepthZeroMode;

    public static QuickViewEvent? headerImageClickCallback;

    /// <summary><see cref="Lessons.TutorialUI"/> then comes to the front again.</summary>
    public static QuickViewEvent? OnQuickViewOpened;
    public static QuickViewEvent? OnQuickViewClosed;

    /// <summary>A game state that is left when the inspector closes; the main menu stands for none.</summary>
    public GameState popStackIfStateIs = GameState.MainMenu;

    public bool isDeveloperMode;
    public bool isDebugging;

    private readonly List<QuickViewFocus> quickViewDepth = [];
    private bool preQuickviewCheckNPCState;
    private int tapCount;

    public static int depth => instance?.quickViewDepth.Count ?? 0;

    public BackKeyTarget Target => BackKeyTarget.Inspector;

    public bool IsOpen => isShowing;

    public override void Init()
    {
        instance = this;
        IsActive = false;
        BuildTree();
        backButton.OnClick += Close;
        quickViewCloseButton.OnClick += CloseImmediateAll;
        window.Dim.OnClick = CloseImmediateAll;
        header.OnPictureTapped = HandleHeaderTapped;
    }

    /// <summary>One step back; from the first card, out.</summary>
    public void Close()
    {
        if (!isShowing)
            return;
        SoundManager.instance.DoButtonClick();
        if (!closeToDepthZeroMode || depth > 1)
            quickViewDepth.RemoveAt(depth - 1);
        if (depth == 0)
            Hide();
        else
            FillTopCard();
    }

    public void CloseImmediateAll()
    {
        if (!isShowing)
            return;
        quickViewDepth.RemoveRange(1, depth - 1);
        Close();
    }

    public void CloseForMenu() => CloseImmediateAll();

    /// <summary>Drops a card that repeats the one below it, and empties the frame for the next.</summary>
    public void CheckNoFocusDoubles()
    {
        if (quickViewDepth is [.., var below, var top] && top.SameFocusAs(below))
        {
            top.ScrollOffset = below.ScrollOffset;
            quickViewDepth.RemoveAt(depth - 2);
        }
        if (isDebugging)
            Log.Info($"QuickView(CheckNoFocusDoubles): Depth is now {depth}");
        ClearLineItems();
        scroll.ScrollToTop();
        backButton.IsActive = depth > 1;
    }

    /// <summary>Counts taps on the picture; enough of them in one opening switch the developer's helps on.</summary>
    public void OnImageTap()
    {
        SoundManager.instance.DoButtonClick();
        if (++tapCount < TAPS_FOR_DEVELOPER_MODE)
            return;
        Persistence.bSaveClearData = true;
        if (isDeveloperMode)
            return;
        header.Title += " : Dev Mode";
        isDeveloperMode = GameManager.isDebugging = AdManager.instance.isDebugging = true;
        TutorialManager.instance.debugTutorials = true;
    }

    public void OnHeaderImageClick() => headerImageClickCallback?.Invoke();

    private void HandleHeaderTapped()
    {
        OnImageTap();
        OnHeaderImageClick();
    }

    private void HandleBackKey()
    {
        if (GameManager.backKeyTarget == BackKeyTarget.Inspector)
            Close();
    }

    private void Open(QuickViewFocusType kind, object subject, Action fill)
    {
        if (depth > 0)
            quickViewDepth[^1].ScrollOffset = scroll.Offset;
        quickViewDepth.Add(new QuickViewFocus(kind, subject, fill));
        FillTopCard();
        MoveToFront();
        if (!isShowing)
            Reveal();
    }

    private void FillTopCard()
    {
        CheckNoFocusDoubles();
        headerImageClickCallback = null;
        quickViewDepth[^1].Fill();
        textDescription.Text = textDescription.Text.Trim();
        textDescription.IsActive = textDescription.Text.Length > 0;
        scroll.Offset = quickViewDepth[^1].ScrollOffset;
    }

    private void Reveal()
    {
        tapCount = 0;
        IsActive = false; // ends the fading of the card before
        isShowing = IsActive = IsInteractive = true;
        NavigationPanel.IgnoreBackKey();
        GameManager.OnBackKeyDown += HandleBackKey;
        preQuickviewCheckNPCState = NPCPanelManager.isCheckingNPCs;
        if (preQuickviewCheckNPCState)
            NPCPanelManager.ToggleNPCs?.Invoke(false);
        OnQuickViewOpened?.Invoke();
    }

    private void Hide()
    {
        isGlossaryLink = isShowing = IsInteractive = closeToDepthZeroMode = false;
        window.Close(() => IsActive = false);

        // Setting the gold, even to what it is, makes every purse on screen read it again.
        var game = PlayerData.instance;
        game.gold += 0;
        GameManager.OnBackKeyDown -= HandleBackKey;
        NavigationPanel.CancelIgnoreBackKey();
        if (preQuickviewCheckNPCState)
            NPCPanelManager.ToggleNPCs?.Invoke(true);
        if (popStackIfStateIs != GameState.MainMenu && GameManager.instance.gameState == popStackIfStateIs)
        {
            GameManager.instance.PopGameStateFromStack();
            LatePresses.instance.Take();
        }
        popStackIfStateIs = GameState.MainMenu;
        OnQuickViewClosed?.Invoke();
    }
}
