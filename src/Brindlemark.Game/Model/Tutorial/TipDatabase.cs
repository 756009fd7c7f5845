namespace Brindlemark.Game.Model.Tutorial;

/// <summary>The hints of the loading screen; the place in their rotation is kept on the device.</summary>
[ContentFolder("guidance/tips")]
public sealed class TipDatabase : Asset
{
    public const string LAST_TIP_KEY = "LastTipShown";

    public static TipDatabase instance = null!;

    public List<TipDetails> tips = [];

    public int currentTip { get; private set; } = -1;

    /// <summary>Moves on to the next unlocked tip; empty when there is none.</summary>
    public string nextTip
    {
        get
        {
            var first = Preferences.GetInt(LAST_TIP_KEY, -1) + 1;
            var index = first >= 0 && first < tips.Count ? tips.FindIndex(first, tip => tip.isUnlocked) : -1;
            if (index < 0)
                index = tips.FindIndex(tip => tip.isUnlocked);
            if (index < 0)
                return "";

            Remember(index);
            return tips[index].tipText.Replace("%CRLF%", "\n");
        }
    }

    /// <summary>Goes back to the tip before the one shown last.</summary>
    public string previousTip
    {
        get
        {
            GoBackOneTip();
            GoBackOneTip();
            return nextTip;
        }
    }

    /// <summary>Steps back to the unlocked tip before the one shown last; locked ones do not count as steps.</summary>
    public void GoBackOneTip()
    {
        var shown = Math.Clamp(Preferences.GetInt(LAST_TIP_KEY, -1), 0, tips.Count);
        var earlier = tips[..shown].FindLastIndex(tip => tip.isUnlocked);
        Remember(earlier >= 0 ? earlier : tips.FindLastIndex(tip => tip.isUnlocked));
    }

    public void EvaluateTips()
    {
        if (PlayerData.instance is null)
            return;
        foreach (var tip in tips.Where(tip =>
            tip is { isConditional: true, isInitiallyUnlocked: false, isUnlocked: false }))
            tip.EvaluateTip();
    }

    protected internal override void HandleLoaded()
    {
        instance = this;
        if (tips.Count == 0)
            Log.Error("There are no tips configured in the Tip Database!");
        else if (!tips.Exists(tip => tip.isUnlocked))
            Log.Error("There are no UNLOCKED tips configured in the Tip Database!");
    }

    private void Remember(int index) => Preferences.SetInt(LAST_TIP_KEY, currentTip = index);
}
