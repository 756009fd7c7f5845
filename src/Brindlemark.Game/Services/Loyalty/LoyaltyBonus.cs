namespace Brindlemark.Game.Services;

/// <summary>
/// The gold that a day's first visit earns. Day and streak belong to the device, not to a game; which day it is gets
/// decided once, when the bonus is made.
/// </summary>
/// <param name="totalAmount">The gold that the streak multiplies.</param>
public sealed class LoyaltyBonus(int totalAmount)
{
    public const string PREFERENCE_LAST_DONE = "DailyRewardLastDone";
    public const string PREFERENCE_DAYS_IN_A_ROW = "DailyRewardDaysInARow";

    /// <summary>The streak from which the bonus grows no more.</summary>
    public const int FULL_STREAK = 10;

    private static (string? GameUID, long Gold) paidInThisRun;

    private readonly DateTime today = Clock.LocalNow.Date;
    private int lastDoneValue = SecurePreferences.GetInt(PREFERENCE_LAST_DONE);
    private int daysInARow = SecurePreferences.GetInt(PREFERENCE_DAYS_IN_A_ROW);

    /// <summary>Always due, and each collection after the first continues the streak.</summary>
    public bool isTesting { get; init; }

    public bool IsDue => isTesting || lastDoneValue < todayValue;

    /// <summary>The streak that collecting now would make.</summary>
    public int Streak => lastDoneValue == Yesterday ? Math.Clamp(daysInARow, 0, int.MaxValue - 1) + 1 : 1;

    private int todayValue => DayNumber(today);

    private int Yesterday => DayNumber(today.AddDays(-1));

    public static int DayNumber(DateTime day) => day.Year * 1000 + day.DayOfYear;

    /// <summary>
    /// The daily gold paid to a game since the program started. A cloud copy that replaces the game unasked does not
    /// hold it yet, and is paid it again.
    /// </summary>
    public static long PaidInThisRunTo(string gameUID) => paidInThisRun.GameUID == gameUID ? paidInThisRun.Gold : 0;

    public long AmountFor(int streak) =>
        (long)MathF.Round(MathF.Round(1 + 9 * Maths.Clamp01(streak / (float)FULL_STREAK)) * totalAmount);

    /// <summary>Records today's collection and gives the gold that is to be paid: none when it is not due.</summary>
    public long Collect()
    {
        if (!IsDue)
            return 0;
        daysInARow = Streak;
        lastDoneValue = isTesting ? Yesterday : todayValue;
        SecurePreferences.SetInt(PREFERENCE_LAST_DONE, todayValue);
        SecurePreferences.SetInt(PREFERENCE_DAYS_IN_A_ROW, daysInARow);
        paidInThisRun = (PlayerData.instance?.uid, AmountFor(daysInARow));
        return paidInThisRun.Gold;
    }
}
