using Brindlemark.Game.Ui.Shop;

namespace Brindlemark.Game.Ui.Options;

public sealed partial class SetupOptions
{
    private Column BuildLanguageRow() => new()
    {
        Padding = (36, 4, 24, 18), Gap = 14,
        Children =
        [
            new Row
            {
                Gap = 20,
                Children =
                [
                    Localized("Options_Language", new ThemedText { Style = OptionToggle.TitleStyle, Grow = 1 }),
                    LanguageButton(LocalizationManager.ENGLISH, "English"),
                    LanguageButton(LocalizationManager.GERMAN, "Deutsch"),
                ],
            },
            Localized("Options_LanguageReach", new ThemedText { Style = TextStyle.Aside, Colour = Tone.TextSoft }),
        ],
    };

    private ThemedText Localized(string key, ThemedText text)
    {
        captions.localizedTextFields.Add(new(text, key));
        return text;
    }

    private ThemedButton LanguageButton(string language, string caption) => languageButtons[language] =
        new ThemedButton
        {
            Name = $"Language: {caption}", Caption = caption, Width = 370, Height = 112,
            OnClick = () => ChooseLanguage(language),
        };

    private Column BuildSoundPanel()
    {
        var master = VolumeRow(MASTER_VOLUME_CAPTION, "MasterVolume", Audio.MASTER, "ringing-bell Gold");
        textMasterVolumeCaption = master.Find<ThemedText>()!;
        return new Column
        {
            Padding = 24, Gap = 24,
            Children =
            [
                master,
                new Heading { Text = "In the shop", Height = 120 },
                VolumeRow("Music", "MusicVolume", SoundManager.MUSIC_CHANNEL, "harp Timber"),
                VolumeRow("Effects", "EffectsVolume", SoundManager.EFFECTS_CHANNEL, "anvil-impact Iron"),
                VolumeRow("Voices", "SpeechVolume", SoundManager.SPEECH_CHANNEL, "drama-masks Copper"),
                new Row
                {
                    Grow = 1, Gap = 40, Justify = Alignment.Centre,
                    Children =
                    [
                        new MuteToggle { Name = "MuteGame", Diameter = 180, OnToggled = ShowMuteState },
                        new ThemedText { Text = "Mute everything", Style = TextStyle.Name },
                    ],
                },
            ],
        };
    }

    private Plank VolumeRow(string caption, string preference, string channel, string icon)
    {
        sliders.Add(new SliderUserPreference
        {
            Name = preference, preferenceName = preference, mixerParameter = channel,
        });
        return new Plank
        {
            IsOdd = sliders.Count % 2 == 0,
            Children =
            [
                new Row
                {
                    Padding = (36, 32, 48, 32), Gap = 40,
                    Children =
                    [
                        new Picture { Sprite = Sprites.Parse(icon), Width = 150, Height = 150 },
                        new Column
                        {
                            Grow = 1, Gap = 16,
                            Children = [new ThemedText { Text = caption, Style = TextStyle.Name }, sliders[^1]],
                        },
                    ],
                },
            ],
        };
    }

    private Column BuildShopkeeperPanel() => new()
    {
        Padding = 24, Gap = 24,
        Children =
        [
            new Row
            {
                Gap = 24,
                Children =
                [
                    toggleMaleShopKeeper = new ThemedButton
                    {
                        Name = "MaleShopkeeper", Caption = "Master", Grow = 1, OnClick = () => ToggleShopkeeper(true),
                    },
                    toggleFemaleShopKeeper = new ThemedButton
                    {
                        Name = "FemaleShopkeeper", Caption = "Mistress", Grow = 1,
                        OnClick = () => ToggleShopkeeper(false),
                    },
                ],
            },
            new ShopkeeperChooser(),
        ],
    };

    private ThemedScrollView BuildGamesPanel() => Scrolled(new Column
    {
        Padding = 24, Gap = 30,
        Children =
        [
            loginRow = new Row
            {
                Gap = 30,
                Children =
                [
                    loginButton = new ThemedButton
                    {
                        Name = "Login", Width = 420, OnClick = GooglePlayWrapper.LoginToggled,
                    },
                    textLoginStatus = new ThemedText { Name = "LoginStatus", Grow = 1 },
                    loadCloudGameButton = new ThemedButton
                    {
                        Name = "CloudGames", Caption = "Cloud Games", Mark = "raven", Width = 600,
                        OnClick = GooglePlayWrapper.ListGamesClicked,
                    },
                ],
            },
            saveGameListTransform = new Column { Name = "SavedGames", Gap = 28 },
            new ThemedText
            {
                Text = "The books are written up every minute, and whenever you leave.",
                Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre, Wraps = true,
            },
        ],
    });

    private static ThemedScrollView Scrolled(Column content) => new() { Children = [content] };
}
