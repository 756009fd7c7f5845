/*
 * Draws one line of the honours list: picture, title with a score at its right, a remark, and
 * laurels at the end. The constructor lays out the parts once, and the two public Show methods
 * fill them, for an achievement or for a leaderboard. Both go through the private Show for what
 * they share and then set score, laurels and wood. HonoursWindow draws both lists from one pool,
 * so each Show has to set whatever the other may have left behind.
 */
namespace Brindlemark.Game.Ui.Services;

/// <summary>An achievement or a leaderboard in their window: in colour once there is something to show.</summary>
public sealed class HonourRow : Plank
{
    private const float PICTURE = 170;

    private static readonly SKColor EarnedWood = Tone.Hex("654420");

    private readonly Tile tile = new() { Width = PICTURE, Height = PICTURE };
    private readonly ThemedText title = new() { Style = TextStyle.Caption };
    private readonly ThemedText remark = new() { Style = TextStyle.Small, Colour = Tone.TextSoft, Wraps = true };
    private readonly ThemedText score = new() { Name = "Score", Style = TextStyle.Figure, Colour = Tone.BrassLight };
    private readonly Picture laurels = new()
    {
        Name = "Earned", Sprite = Sprites.Parse("laurels-trophy Gold"), Width = 110, Height = 110,
    };

    public HonourRow() => Add(new Row
    {
        Padding = (24, 22, 32, 22), Gap = 30,
        Children =
        [
            tile,
            new Column
            {
                Grow = 1, Children = [new Row { Gap = 20, Children = [title, new Node { Grow = 1 }, score] }, remark],
            },
            laurels,
        ],
    });

    public void Show(Achievement achievement, bool isEarned)
    {
        // An achievement has no score, so the text is emptied in case the row last showed a
        // leaderboard.
        Show(achievement.achievementName, achievement.spriteAchievement, achievement.description, isEarned);
        (score.Text, laurels.IsActive, Colour) = ("", isEarned, isEarned ? EarnedWood : null);
    }

    public void Show(Leaderboard board, long best)
    {
        // A best of 0 counts as no score: the row is grey and shows a dash. Laurels and wood are
        // reset here because an earned achievement may have set them.
        Show(board.leaderboardName, board.spriteLeaderboard, board.description, best > 0);
        (score.Text, laurels.IsActive, Colour) = (best > 0 ? $"{best:N0}" : "–", false, null);
    }

    private void Show(string name, Sprite? picture, string description, bool isLit)
    {
        (Name, title.Text, remark.Text) = (name, name, description);
        (tile.Icon, tile.IsGrey, title.Colour) = (picture, !isLit, isLit ? Tone.BrassLight : Tone.TextSoft);
    }
}
