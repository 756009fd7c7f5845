/*
 * Merges the texts of the supported languages into one shared dictionary, so that a look-up falls
 * back to another language where the chosen one has a gap. Start must run first: it reads the
 * saved language and hands it to SelectLanguage, which checks, saves and loads it.
 * GetLocalizedString is static and reads the dictionary that was loaded last; before any load it
 * can only give its complaint.
 */
namespace Brindlemark.Game.Ui.Frame;

/// <summary>Holds the chosen language and answers look-ups from its file.</summary>
public sealed class LocalizationManager
{
    public const string LOCALIZATIONMANAGER_LAST_LANGUAGE = "LocalizationManager_SelectedLanguage";
    public const string KEY_WELCOME_MESSAGE = "WELCOME_MESSAGE";
    public const string NO_NETWORK_FOR_STORE = "NoNetworkForStore";
    public const string HEADING_NO_NETWORK = "NoNetwork_Heading";
    public const string ENGLISH = "EN-AU";
    public const string GERMAN = "DE-DEU";

    public static LocalizationManager instance = null!;

    /// <summary>
    /// The order counts: a text that the chosen language lacks comes from the first language here
    /// that has it.
    /// </summary>
    public readonly List<string> supportedLanguages = [ENGLISH, GERMAN];
    public string defaultLanguage = ENGLISH;

    private static Dictionary<string, string> localizedText = [];

    public static string selectedLanguage { get; private set; } = ENGLISH;

    public bool isReady { get; private set; }

    /// <summary>How many texts the chosen language's own file gave.</summary>
    public int loadedStrings { get; private set; }

    /// <summary>The text in the chosen language, else in another, else a complaint that names the key.</summary>
    public static string GetLocalizedString(string key) =>
        localizedText.GetValueOrDefault(key) ?? $"Error: No localized text found for '{key}' in '{selectedLanguage}'";

    public void Start()
    {
        instance ??= this;
        SelectLanguage(Preferences.GetString(LOCALIZATIONMANAGER_LAST_LANGUAGE, defaultLanguage));
    }

    public void SelectLanguage(string language)
    {
        if (!supportedLanguages.Contains(language))
        {
            Log.Warning($"LocalizationManager(SelectLanguage): Unsupported language '{language}'");
            language = defaultLanguage;
        }
        selectedLanguage = language;
        Preferences.SetString(LOCALIZATIONMANAGER_LAST_LANGUAGE, language);
        LoadLocalizedText();
    }

    public void LoadLocalizedText()
    {
        localizedText = [];
        if (!AddTextsOf(selectedLanguage))
            Log.Error($"LocalizationManager(LoadLocalizedText): Cannot find file! Localization/{selectedLanguage}");
        // Counted before the other languages are added, or the gaps that they fill would pass for
        // the chosen language's own texts.
        loadedStrings = localizedText.Count;
        supportedLanguages.ForEach(language => AddTextsOf(language));
        isReady = true;
    }

    /// <summary>
    /// TryAdd keeps the first text of a key. With German chosen, a key in both files stays German,
    /// and a key found only in the English one is filled in by the later pass.
    /// </summary>
    private static bool AddTextsOf(string language)
    {
        var file = ContentLibrary.Current.Find<LocalizationData>(language);
        file?.items.ForEach(item => localizedText.TryAdd(item.key, item.value));
        return file is not null;
    }
}
