/*
 * Builds the window that offers the daily bonus: a purse, the sum, a remark on the streak, ten day
 * tiles and the button that collects. Init calls BuildTree only when the bonus is due, after it
 * has made the bonus object that all the texts and tiles read. Streak and sums are read once while
 * the tree is built, so a later change to the bonus does not redraw anything. The purse picture is
 * kept in a field because TriggerDailyReward starts the coin burst from its centre.
 */
namespace Brindlemark.Game.Ui.Services;

public sealed partial class DailyReward
{
    /// <summary>
    /// Sets where the second row starts and, in BuildDay, the last day that is drawn with the
    /// two-coins icon.
    /// </summary>
    private const int DAYS_A_ROW = 5;
    private const float PURSE = 340;
    private const float DAY = 160;

    private Node purse = null!;

    private string Remark => bonus.Streak switch
    {
        1 => "The Guild pays those who open up. More tomorrow.",
        < LoyaltyBonus.FULL_STREAK => $"{bonus.Streak} days in a row. The Guild has noticed.",
        _ => $"{bonus.Streak:N0} days in a row. The town sets its clock by you.",
    };

    private void BuildTree() => Add(new OverlayWindow
    {
        Title = "Loyalty Bonus",
        Ribbon = { Colour = Tone.Plum },
        Window = { Place = Place.Middle(Place.FIT, -40, 110), Padding = (84, 170, 84, 80) },
        Content =
        [
            new Column
            {
                // The two BuildDays calls cover days 1 to 5 and 6 to 10. The button is silent
                // because TriggerDailyReward plays a sound of its own.
                Children =
                [
                    BuildShowpiece(),
                    new ThemedText
                    {
                        Name = "DailyAmount", Text = $"{bonus.AmountFor(bonus.Streak):N0} gp", Height = 140,
                        Style = TextStyle.Figure with { Size = 112 }, Colour = Tone.BrassLight, Outline = 6,
                        Align = Alignment.Centre,
                    },
                    new ThemedText
                    {
                        Name = "DailyStreak", Text = Remark, Style = TextStyle.Aside, Colour = Tone.TextSoft,
                        Align = Alignment.Centre, Wraps = true, Height = 130,
                    },
                    BuildDays(1),
                    BuildDays(1 + DAYS_A_ROW),
                    new Node { Height = 44 },
                    new ThemedButton
                    {
                        Name = "CollectDailyReward", Caption = "Collect", Mark = "two-coins", Height = 160,
                        Mood = ButtonMood.Confirm, IsSilent = true, OnClick = TriggerDailyReward,
                    },
                ],
            },
        ],
    });

    /// <summary>
    /// The rays are 620 across in a node only 340 high, so they have to ignore the layout to spread
    /// behind the texts without pushing them down.
    /// </summary>
    private Node BuildShowpiece() => new()
    {
        Height = PURSE,
        Children =
        [
            new Rays { IgnoresLayout = true, Place = Place.Centre(620, 620) },
            purse = new Picture { Sprite = Sprites.Parse("shiny-purse Gold"), Place = Place.Centre(PURSE, PURSE) },
        ],
    };

    private Row BuildDays(int first) => new()
    {
        Padding = (0, 26, 0, 0), Gap = 44, Justify = Alignment.Centre,
        Children = [.. Enumerable.Range(first, DAYS_A_ROW).Select(BuildDay)],
    };

    private Column BuildDay(int day)
    {
        // A streak beyond the full one is held at the last day, which then stays selected. On a
        // streak of 3, days 1 and 2 get a check mark, day 3 is selected and day 4 onward is grey.
        var today = Math.Min(bonus.Streak, LoyaltyBonus.FULL_STREAK);
        var heap = day == LoyaltyBonus.FULL_STREAK ? "open-treasure-chest" : day > DAYS_A_ROW ? "coins" : "two-coins";
        return new Column
        {
            Gap = 14, Width = DAY,
            Children =
            [
                new Tile
                {
                    Icon = Sprites.Parse(day < today ? $"check-mark #{Markup.Digits(Tone.Leaf)}" : $"{heap} Gold"),
                    Height = DAY, IsSelected = day == today, IsGrey = day > today,
                },
                new ThemedText
                {
                    Text = $"{bonus.AmountFor(day):N0}", Style = TextStyle.Strong, Align = Alignment.Centre,
                    Colour = day == today ? Tone.BrassLight : Tone.TextSoft,
                },
            ],
        };
    }
}
