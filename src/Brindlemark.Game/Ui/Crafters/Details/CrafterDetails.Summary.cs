/*
 * Fills the summary page from the current crafter. DisplayCrafterStats empties the column and
 * calls the four display methods, whose order is the order on screen. The figures become striped
 * lines, while perks, effects and skills each get a section from AddSection with rows beneath it.
 * Nothing is updated in place: a change shows when the whole page is built again. Drawing also has
 * effects on the data, as it checks the idle status and expires timed effects that have run out.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Crafters;

// The first page: figures, then perks, effects and skills.
public sealed partial class CrafterDetails
{
    private const float LINE_HEIGHT = 76;

    private void DisplayCrafterStats()
    {
        // Every method below only appends, so without this each refresh would repeat the whole
        // page.
        tabCrafterStatsContainer.Clear();
        // Comes before the figures, which print the accumulated idle time.
        crafter.CheckIdleStatus();
        DisplayFigures();
        DisplayPerks();
        DisplayEffects();
        DisplaySkills();
    }

    private void DisplayFigures()
    {
        static string Time(long seconds) => BrindlemarkUtils.SecondsToTimeString(seconds, addSpaces: true);

        DisplayTextDetails("anvil-impact", $"Class: {crafter.crafterTemplate.crafterName}",
            $"Level: {crafter.lastLevel}");
        DisplayTextDetails("round-star", $"Experience: {crafter.experience:N0}",
            $"Needed this Level: {crafter.neededExperienceGainNextLevel:N0}");
        DisplayTextDetails("wingfoot", $"Efficiency: {crafter.craftingEfficiency:0.0}%");
        DisplayTextDetails("enlightenment",
            $"Learning Points: {crafter.learningPointsAvailable} ({crafter.learningPointsTotal})",
            $"LP per Level: {crafter.learningPointsPerLevel:0.0}");
        DisplayTextDetails("claw-hammer", $"Crafted Items: {crafter.countCraftedItems:N0}",
            $"Ingredients Used: {crafter.countIngredientsUsed:N0}");
        DisplayTextDetails("two-coins", $"Crafted Value: {crafter.craftedGoodsProducedValue:N0} gp");
        // Time since hiring is now minus the hiring moment, both in seconds: 10,000 now and hired
        // at 6,400 gives 3,600 to format.
        DisplayTextDetails("shaking-hands",
            $"Hired: {Time(BrindlemarkUtils.currentTimeInSeconds - crafter.hireTimeSeconds)}",
            $"Idle Time: {Time(crafter.accumulatedIdleTime)}");
        DisplayTextDetails("hourglass", $"Crafting Time: {Time(crafter.secondsOfCrafting)}",
            $"Hasted Time: {Time(crafter.secondsOfHastes)}");
    }

    private void DisplayTextDetails(string icon, string left, string right = "")
    {
        // The line is not in the container yet, so the count is the number of lines above it: 0
        // stripes the first, 1 leaves the second plain, 2 stripes the third. This works because
        // the figures come first after the clearing.
        var line = new StatLine
        {
            Icon = Sprites.Parse(icon), Left = Lit(left), Right = Lit(right), MinHeight = LINE_HEIGHT,
            IsStriped = tabCrafterStatsContainer.Children.Count % 2 == 0,
        };
        line.LeftLabel.Style = line.RightLabel.Style = TextStyle.Body;
        line.LeftLabel.Colour = line.RightLabel.Colour = Tone.TextSoft;
        tabCrafterStatsContainer.Add(line);

        // Splits at the first ": " only, so "Level: 12" keeps its label soft and gets a bold white
        // 12, and a later ": " stays in the value. Text without a separator, such as the empty
        // right side, is returned unchanged.
        static string Lit(string text) =>
            text.Split(": ", 2) is [var label, var value] ? $"{label}: <b><color=white>{value}</color></b>" : text;
    }

    private void DisplayPerks()
    {
        var section = AddSection($"Perks ({crafter.perks.Count})");
        if (crafter.hasPerkToChoose)
            section.Add(BuildPerkPrompt());
        foreach (var record in crafter.perks)
        {
            // A record without its perk gets no row.
            if (record.perk is { } perk)
            {
                section.Add(new PerkDisplay())
                    .Setup(perk, $"Acquired Lvl:{record.levelAcquired}", _ => QuickView.instance.Show(record));
            }
        }
    }

    private void DisplayEffects()
    {
        // Goes from last to first, so that an effect dropping out of the list as it expires does
        // not shift those still to be visited. It runs before the section is built, so the heading
        // counts what is left.
        foreach (var effect in crafter.activeEffects.LastToFirst()
            .Where(effect => effect.effectDurationUnit == EffectTimeUnit.realWorldSeconds))
        {
            if (effect.isTimeExpired)
                effect.ExpireEffectOn(crafter, null);
            else
                RealtimeEffectManager.AddToTracking(effect);
        }

        var section = AddSection($"Effects ({crafter.activeEffects.Count})");
        if (crafter.activeEffects.Count == 0)
        {
            section.Add(new ThemedText
            {
                Text = "No Active Effects", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
            });
        }

        foreach (var effect in crafter.activeEffects)
        {
            // Without its asset an effect has no uid, icon or description to show, so it gets no
            // row.
            if (effect.gameEffect is not { } asset)
                continue;
            AddRow(section, asset.uid, effect.effectDisplayName, effect.remainingDurationDisplay,
                effect.Describe(asset.baseEffectDescription), asset.spriteIcon, () => QuickView.instance.Show(effect));
        }
    }

    private void DisplaySkills()
    {
        // With no skills the heading drops the number, whereas the perks heading shows (0).
        var section = AddSection(crafter.skills.Count > 0 ? $"Skills ({crafter.skills.Count})" : "Skills");
        foreach (var record in crafter.skills)
        {
            if (record.crafterSkill is { } skill)
            {
                AddRow(section, skill.uid, skill.skillName, $"Learned Lvl:{record.levelAcquired}", Describe(skill),
                    skill.displaySprite, () => QuickView.instance.Show(skill));
            }
        }
    }

    private Column AddSection(string title) => tabCrafterStatsContainer.Add(
        new Column { Padding = (0, 22, 0, 0), Gap = 16, Children = [new Heading { Text = title }] });

    /// <summary>
    /// The new row is added before the count is read, and the section's heading counts too, so the
    /// first row is numbered 2, the next 3.
    /// </summary>
    private static void AddRow(Column section, string uid, string name, string remark, string description,
        DisplaySprite? picture, Action showCard) =>
        section.Add(new SkillDisplayLineItem())
            .Setup(section.Children.Count, uid, name, remark, description, picture, _ => showCard());

    /// <summary>
    /// The panel and its plus button both lead to ChoosePerk. The button's mood is fixed when the
    /// prompt is built, so ChoosePerk tests isCrafting again at the press.
    /// </summary>
    private Pressable BuildPerkPrompt() => new()
    {
        Name = "PerkPrompt", OnClick = ChoosePerk,
        Children =
        [
            new OpenPlace(),
            new Row
            {
                Padding = (40, 16, 24, 22),
                Children =
                [
                    new ThemedText { Text = "1 Perk available", Style = TextStyle.Name, Grow = 1 },
                    new RoundButton
                    {
                        Name = "PerkPlus", Mark = "plus", Diameter = 116, OnClick = ChoosePerk,
                        Mood = crafter.isCrafting ? ButtonMood.Off : ButtonMood.Confirm,
                    },
                ],
            },
        ],
    };

    private void ChoosePerk()
    {
        if (crafter.isCrafting)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.ACQUIREPERK_WHILE_CRAFTER_IS_CRAFTING);
            return;
        }

        // The perk is acquired before the window is left, because coming back redraws this page
        // and the prompt should then reflect the choice.
        ChoosePerkWindow.ChoosePerk?.Invoke("Choose Perk", [], SkillDatabase.instance.startingCrafterPerks, perk =>
        {
            crafter.AcquireStartingPerk(perk);
            GameManager.instance.Leave(GameState.ChoosePerkList);
        });
    }
}
