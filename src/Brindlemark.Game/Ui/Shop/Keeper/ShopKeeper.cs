/*
 * Runs a keeper's animations from a table whose rows tie a key to a figure parameter, a stop time
 * and props. Requests come through the static RequestAnimateShopKeeper, from DoWave shortly after
 * the start, or from the figure's idle cycles, and meet in ShopKeeperAnimationHandler, which ends
 * the last animation before it drives the ShopkeeperFigure. Each keeper adds itself to the static
 * list and the static delegate when constructed, so a request reaches the hidden keeper too.
 * ShowShopKeeper and HideShopKeeper switch IsActive through that list, and the player's option
 * decides which gender is current.
 */
using static Brindlemark.Game.Ui.Shop.AnimationParameterType;
using static Brindlemark.Game.Ui.Shop.ShopkeeperFigure;

namespace Brindlemark.Game.Ui.Shop;

/// <summary>
/// One of the two people who can stand behind the counter: greets, acts on request and fills the idle time.
/// </summary>
public sealed class ShopKeeper : Node
{
    public const string PREFERENCE_PLAY_GREETING = "PlayGreeting";
    public const int FEMALE = 0;
    public const int MALE = 1;

    public static readonly List<ShopKeeper> shopKeepers = [];

    /// <summary>Plays the animation with a key, such as "welcome" or "dance".</summary>
    public static Action<string>? RequestAnimateShopKeeper;

    public readonly int thisShopKeeperGender;
    public readonly ShopkeeperFigure animator;
    /// <summary>
    /// Idle cycles that pass before a random animation may run: with 5, the sixth cycle is the
    /// first to pick one.
    /// </summary>
    public int idlesBeforeAnimation = 5;
    public float shopKeeperWaveDelay = 0.4f;
    public float shopKeeperGreetDelay = 0.5f;
    public string greetingSoundBiteKey = "Welcome";
    public float greetingPitchMin = 0.95f;
    public float greetingPitchMax = 1.25f;
    /// <summary>
    /// The field's own name is the lookup key, so renaming the field changes which sound is looked
    /// up.
    /// </summary>
    public SoundClip? achoo = SoundLibrary.Find(nameof(achoo));

    /// <summary>
    /// Rows are found by keyName, since tea and coin share the ADMIRE parameter and differ only in
    /// their props. Bool rows last until they are switched off, which is why dance and doze carry a
    /// stop time.
    /// </summary>
    public List<AnimationKeyDefinition> animationParameters =
    [
        new("welcome", SAY_WELCOME, Trigger) { objectsToSetInactive = [BROOM, TEA, COIN] },
        new("dance", IS_DANCING, Bool)
        {
            stopAfterSeconds = 3.6f, objectsToSetActive = [BROOM], objectsToSetInactive = [TEA, COIN],
        },
        new("sneeze", SNEEZE, Trigger) { bAllowAsRandom = true },
        new("doze", IS_DOZING, Bool) { bAllowAsRandom = true, stopAfterSeconds = 4 },
        new("tea", ADMIRE, Trigger)
        {
            bAllowAsRandom = true, objectsToSetActive = [TEA], objectsToSetInactive = [BROOM, COIN],
        },
        new("coin", ADMIRE, Trigger)
        {
            bAllowAsRandom = true, objectsToSetActive = [COIN], objectsToSetInactive = [BROOM, TEA],
        },
    ];

    private int idleCycleCount;

    public ShopKeeper(int gender)
    {
        thisShopKeeperGender = gender;
        animator = Add(new ShopkeeperFigure { Gender = gender, OnIdleComplete = IdleComplete, OnSneeze = Achoo });
        if (gender == FEMALE)
            animator.Attach(new FemaleShopkeeperFigure());
        shopKeepers.Add(this);
        RequestAnimateShopKeeper += ShopKeeperAnimationHandler;
        IsActive = IsCurrent;
    }

    /// <summary>Raised when another figure has been chosen, or other looks for one.</summary>
    public static Action? OnLooksChanged { get; set; }

    public static int ChosenGender => PlayerOptions.ShopKeeperIsMale.Value ? MALE : FEMALE;

    /// <summary>The key of the animation that is playing; empty for none.</summary>
    public string lastParamter { get; private set; } = "";

    private bool IsCurrent => thisShopKeeperGender == ChosenGender;

    public static void ShowShopKeeper()
    {
        shopKeepers.ForEach(keeper => keeper.IsActive = keeper.IsCurrent);
        OnLooksChanged?.Invoke();
    }

    public static void HideShopKeeper() => shopKeepers.ForEach(keeper => keeper.IsActive = false);

    public void DoWave() => ShopKeeperAnimationHandler("welcome");

    public void DoGreeting()
    {
        // The greeting plays unless a value of 0 or less has been stored, because a missing
        // preference counts as 1.
        if (Preferences.GetInt(PREFERENCE_PLAY_GREETING, 1) > 0)
            SoundManager.instance.PlaySoundBite(greetingSoundBiteKey, Chance.Range(greetingPitchMin, greetingPitchMax));
    }

    public void Achoo() => SoundManager.instance.PlaySoundEffect(achoo, Chance.Range(0.95f, 1.05f));

    public void IdleComplete()
    {
        // A picked row that may not run at random, such as welcome, is dropped. The count then
        // stays above the limit, so the next idle cycle picks again.
        if (++idleCycleCount > idlesBeforeAnimation
            && RandomPick.From(animationParameters) is { bAllowAsRandom: true } row)
            ShopKeeperAnimationHandler(row.keyName);
    }

    public void ShopKeeperAnimationHandler(string key)
    {
        // Comes before the lookup, so an unknown key still ends the current animation, and the old
        // stop timer cannot cut the new one short.
        StopLastAnimation();
        foreach (var row in animationParameters.FindAll(row => row.keyName == key))
        {
            (lastParamter, idleCycleCount) = (key, 0);
            animator.ShowProps(row.objectsToSetActive, true);
            animator.ShowProps(row.objectsToSetInactive, false);
            // Props are switched first because SetParameter ends by refreshing the figure, which
            // chooses fist or open hand from the props active at that moment.
            animator.SetParameter(row.parameterName, row.PlayingValue);
            if (row.stopAfterSeconds > -1)
                CallLater(StopLastAnimation, row.stopAfterSeconds);
        }
    }

    public void StopLastAnimation()
    {
        CancelCall(nameof(StopLastAnimation));
        // Triggers need no switching off, as the figure's act for them ends by itself; only their
        // key is cleared.
        if (animationParameters.Find(row => row.keyName == lastParamter) is { parameterType: not Trigger } row)
            animator.SetParameter(row.parameterName, row.StoppedValue);
        lastParamter = "";
    }

    protected override void HandleStarted()
    {
        CallLater(DoWave, shopKeeperWaveDelay);
        CallLater(DoGreeting, shopKeeperGreetDelay);
    }

    protected override void HandleDisabled() => StopLastAnimation();
}
