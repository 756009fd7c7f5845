using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Options;

/// <summary>The options screen: switches, sound, the shopkeeper's looks, saved games and statistics.</summary>
public sealed partial class SetupOptions : InitializeableComponent
{
    public const string MASTER_VOLUME_CAPTION = "Master Volume";
    public const string MASTER_VOLUME_CAPTION_MUTED = "Master Volume - [MUTED]";

    private const float SAVE_DELAY = 0.03f;
    private const float WELCOME_DELAY = 0.5f;

    public static Action? RequestDisplayGameList;
    public static bool bSmoothStepProgressBars;

    private int lastTab;
    private float fpsTime;
    private int frameCount;

    public override void Init()
    {
        IsActive = false;
        Device.Current.TargetFrameRate = -1;
        BuildTree();
        AddOptionRows();
        ShowTab(lastTab);
        ShowShopkeeperChoice();
        ShowLanguage();
        GooglePlayGamesManager.OnLoginStatusChanged += UpdateGPGLoginButton;
        GooglePlayGamesManager.instance?.RegisterLoadSaveButtonImage(loginButton);
        RequestDisplayGameList += DisplayGameList;
        GameManager.OnGameStateChange += HandleGameStateChange;
    }

    /// <summary>Makes the stored volumes heard without the screen having been open.</summary>
    public void InitVolumes() => sliders.ForEach(slider => slider.Init());

    public void Show() => GameManager.instance.PushGameStateToStack(GameState.GameOptions);

    public void Close() => GameManager.instance.PopGameStateFromStack();

    public void ClickOnTab(int tab)
    {
        ShowTab(tab);
        SoundManager.instance.DoButtonClick();
    }

    public void DelayedSave() => Persistence.SaveAsQuittingInBackground(PlayerData.instance);

    /// <param name="status">True for the man, false for the woman.</param>
    public void ToggleShopkeeper(bool status)
    {
        PlayerOptions.ShopKeeperIsMale.Value = status;
        ShopKeeper.ShowShopKeeper();
        ShowShopkeeperChoice();
    }

    public void RequestResetPlayer()
    {
        SoundManager.instance.PlaySoundEffect(SoundManager.instance.heroDefeat1);
        NPCPanelManager.ToggleNPCs?.Invoke(false);
        DialogBox.RequestShowDialog?.Invoke("Confirm Reset", " All progress will be lost.\n Are you sure?",
            DialogBox.KILL_SPRITE,
            DialogButtonSpecification.Cancel(isForward: true),
            new DialogButtonSpecification { caption = "Reset!", buttonCallback = ResetPlayer },
            onCloseAction: () => NPCPanelManager.ToggleNPCs?.Invoke(true));
    }

    protected override void HandleEnabled()
    {
        GameManager.OnBackKeyDown += HandleBackKey;
        GameEventManager.OnPlayerDataChange += ShowGold;
        Persistence.OnGameSaved += HandleGameSaved;
        ShowGold(PlayerData.instance);
        ShowVersion();
        ShowMuteState();
        UpdateGPGLoginButton();
        DisplayGameList();
        CallLater(DelayedSave, SAVE_DELAY);
    }

    protected override void HandleDisabled()
    {
        GameManager.OnBackKeyDown -= HandleBackKey;
        GameEventManager.OnPlayerDataChange -= ShowGold;
        Persistence.OnGameSaved -= HandleGameSaved;
        foreach (var view in tabs.Select(tab => tab.panelObject).OfType<ScrollView>())
            view.ScrollToTop();
    }

    protected override void HandleFrame()
    {
        frameCount++;
        fpsTime += Clock.FrameTime;
        if (fpsTime < 1)
            return;
        textFPS.Text = $"FPS:{frameCount}";
        (frameCount, fpsTime) = (0, 0);
        ShowVersion();
        UpdateGPGLoginButton();
    }

    private void HandleBackKey()
    {
        if (GameManager.backKeyTarget != BackKeyTarget.Screen)
            return;
        SoundManager.instance.DoButtonClick();
        Close();
    }

    private void HandleGameStateChange(GameState previousState, GameState newState)
    {
        IsActive = GameManager.instance.gameState == GameState.GameOptions;
        if (IsActive)
            MoveToFront();
    }

    private void ResetPlayer()
    {
        var isReset = GameManager.instance.ResetPlayerToStart(PlayerData.instance.saveGameSlot);
        DialogBox.RequestCloseDialog?.Invoke();
        if (!isReset)
            return;
        Close();
        if (PlayerOptions.DisableTutorials.Value)
            GameManager.instance.DoDelayedWelcomeMessage(WELCOME_DELAY);
    }

    private void ChooseLanguage(string language)
    {
        LocalizationManager.instance.SelectLanguage(language);
        captions.Localize();
        ShowLanguage();
    }

    private void ShowTab(int tab)
    {
        tabStrip.activeTabIndex = lastTab = tab;
        for (var i = 0; i < tabs.Count; i++)
            tabs[i].panelObject.IsActive = i == tab;
        resetButton.IsActive = tabs[tab].tabOutline.Name == "tabSavedGames";
        DisplayGameList();
    }

    private void ShowShopkeeperChoice()
    {
        MarkChoice(toggleMaleShopKeeper, PlayerOptions.ShopKeeperIsMale.Value);
        MarkChoice(toggleFemaleShopKeeper, !PlayerOptions.ShopKeeperIsMale.Value);
    }

    private void ShowLanguage()
    {
        foreach (var (language, button) in languageButtons)
            MarkChoice(button, language == LocalizationManager.selectedLanguage);
    }

    private static void MarkChoice(ThemedButton button, bool isChosen) =>
        (button.Mood, button.Mark) = isChosen ? (ButtonMood.Chosen, "check") : (ButtonMood.Plain, "");

    private void ShowMuteState() =>
        textMasterVolumeCaption.Text = MuteToggle.IsMuted ? MASTER_VOLUME_CAPTION_MUTED : MASTER_VOLUME_CAPTION;

    private void ShowGold(PlayerData game) => purse.Text = $"{game.gold:N0}";

    private void ShowVersion()
    {
        var (width, height) = Device.Current.ScreenSize;
        textVersion.Text = $"{width}x{height}\n{BuildReleaseHistory.instance.latestVersionBundleDetails}";
    }
}
