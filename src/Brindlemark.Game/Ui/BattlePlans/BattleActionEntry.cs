/*
 * Lays out the common part of a row that shows a hero's move. The constructor builds the tree
 * once, with a plank as background and one line holding the picture and a column of texts.
 * ShowMove then fills in a move, and derived rows can extend the row through Texts and Line. Its
 * background is set through IsOdd and Wood, which pass straight to the plank.
 */
namespace Brindlemark.Game.Ui.BattlePlans;

/// <summary>The row of a move, in a plan or on offer: picture, name, price and rest, two lines and buttons.</summary>
public abstract class BattleActionEntry : Pressable
{
    private readonly Plank plank = new();
    private readonly ThemedText textActionName = new() { Name = "Title", Style = TextStyle.Name, Grow = 1 };
    private readonly ThemedText textActionCost = ThemedText.Centred(TextStyle.Label, 3);
    private readonly ThemedText textCooldown = new() { Name = "Cooldown", Style = TextStyle.Strong };
    /// <summary>
    /// Kept as a field so that ShowMove can hide the hourglass and its number together.
    /// </summary>
    private readonly Row cooldown;

    protected BattleActionEntry()
    {
        MinHeight = 208;
        var hourglass = new Picture { Sprite = new IconSprite("hourglass", Dye.Timber), Width = 58, Height = 58 };
        cooldown = new Row { Children = [hourglass, textCooldown] };
        var cost = new Node { Width = 60, Height = 60, Children = [ActionPoints.Bead(), textActionCost] };
        Texts = new Column
        {
            Grow = 1, Justify = Alignment.Centre,
            Children = [new Row { Gap = 20, Children = [textActionName, cooldown, cost] }],
        };
        // The plank goes in before the line, so that the contents lie over it.
        Add(plank);
        Line = Add(new Row { Padding = (24, 16, 30, 20), Gap = 26, Children = [Icon, Texts] });
    }

    /// <summary>The background of a row or notice that tells what is wrong with a plan.</summary>
    public static SKColor Troubled => Tone.Brick.Darker(.55f);

    public bool IsOdd { get => plank.IsOdd; set => plank.IsOdd = value; }

    protected SKColor? Wood { get => plank.Colour; set => plank.Colour = value; }
    protected Tile Icon { get; } = new() { Width = 160, Height = 160 };
    protected Column Texts { get; }
    protected Row Line { get; }

    /// <summary>
    /// Overwrites all that depends on the move, so a row can be filled again for another. A move
    /// with 0 rounds of rest hides the hourglass; one with 2 shows it beside a 2.
    /// </summary>
    protected void ShowMove(HeroData hero, HeroAction move)
    {
        (Icon.Icon, Icon.Quality) = (move.SpriteForHero(hero), -1);
        (textActionName.Text, textActionCost.Text) = (move.heroActionName, $"{move.actionPointCost}");
        (cooldown.IsActive, textCooldown.Text) = (move.actionCoolDownRounds > 0, $"{move.actionCoolDownRounds}");
    }
}
