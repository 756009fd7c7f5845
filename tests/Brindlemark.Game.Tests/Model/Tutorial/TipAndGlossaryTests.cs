namespace Brindlemark.Game.Tests;

public class TipAndGlossaryTests
{
    [Fact]
    public void Tips_rotate_both_ways_past_locked_ones_and_none_unlocked_gives_nothing()
    {
        TestGame.ResetProgram();
        var book = new TipDatabase
        {
            tips = [.. "ABCD".Select(letter => new TipDetails { tipText = $"{letter}", isUnlocked = letter != 'C' })],
        };
        Assert.Equal(["A", "B", "D"], [book.nextTip, book.nextTip, book.nextTip]);
        book.GoBackOneTip();
        book.GoBackOneTip();
        Assert.Equal(["B", "D", "A"], [book.nextTip, book.nextTip, book.nextTip]);

        book.tips.ForEach(tip => tip.isUnlocked = false);
        Assert.Equal("", book.nextTip);
    }

    [Fact]
    public void The_codex_finds_authored_and_generated_entries_in_any_letter_case()
    {
        TestGame.LoadContent();
        Assert.Equal(["Attribute", "Crafter Profession", "Hero Class", "Skill", "Hero Action", null],
            new[] { "ACCURACY", "tailor", "Doorward", "quick hands", "Patch Up", "Nonsense" }
                .Select(name => Glossary.GetGlossaryEntry(name)?.subtitle));
    }
}
