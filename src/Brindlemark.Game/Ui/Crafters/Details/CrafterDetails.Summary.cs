namespace Brindlemark.Game.Ui.Crafters;

// The first page: figures, then perks, effects and skills.
public sealed partial class CrafterDetails
{
    private const float LINE_HEIGHT = 76;

    private void DisplayCrafterStats()
    {
        tabCrafterStatsContainer.Clear();
        crafter.CheckIdleStatus();
        DisplayFigures();
        DisplayPerks();
        DisplayEffects();
        DisplaySkills();
    }

    private void DisplayFigures()
    {
        static string Time(long seconds) => BrindlemarkUtils.SecondsToTimeString(seconds, addSpaces: true);

        DisplayTextDetails("anvil-impact", $"<b>Class:</b> {crafter.crafterTemplate.crafterName}",
            $"<b>Level:</b> {crafter.lastLevel}");
        DisplayTextDetails("round-star", $"<b>Experience:</b> {crafter.experience:N0}",
            $"<b>Needed this Level:</b> {crafter.neededExperienceGainNextLevel:N0}");
        DisplayTextDetails("wingfoot", $"<b>Efficiency:</b> {crafter.craftingEfficiency:0.0}%");
        DisplayTextDetails("enlightenment",
            $"<b>Learning Points:</b> {crafter.learningPointsAvailable} ({crafter.learningPointsTotal})",
            $"<b>LP per Level:</b> {crafter.learningPointsPerLevel:0.0}");
        DisplayTextDetails("claw-hammer", $"<b>Crafted Items:</b> {crafter.countCraftedItems:N0}",
            $"<b>Ingredients Used:</b> {crafter.countIngredientsUsed:N0}");
        DisplayTextDetails("two-coins", $"<b>Crafted Value:</b> {crafter.craftedGoodsProducedValue:N0} gp");
        DisplayTextDetails("shaking-hands",
            $"<b>Hired:</b> {Time(BrindlemarkUtils.currentTimeInSeconds - crafter.hireTimeSeconds)}",
            $"<b>Idle Time:</b> {Time(crafter.accumulatedIdleTime)}");
        DisplayTextDetails("hourglass", $"<b>Crafting Time:</b> {Time(crafter.secondsOfCrafting)}",
            $"<b>Hasted Time:</b> {Time(crafter.secondsOfHastes)}");
    }

    private void DisplayTextDetails(string icon, string left, string right = "")
    {
        var line = new StatLine
        {
            Icon = Sprites.Parse(icon), Left = left, Right = right, MinHeight = LINE_HEIGHT,
            IsStriped = tabCrafterStatsContainer.Children.Count % 2 == 0,
        };
        line.LeftLabel.Style = line.RightLabel.Style = TextStyle.Body;
        line.RightLabel.Colour = line.LeftLabel.Colour;
        tabCrafterStatsContainer.Add(line);
    }

    private void DisplayPerks()
    {
        var section = AddSection($"Perks ({crafter.perks.Count})");
        if (crafter.perks.Count == 0)
            section.Add(BuildPerkPrompt());
        foreach (var record in crafter.perks)
        {
            if (record.perk is { } perk)
            {
                AddRow(section, perk.uid, perk.perkName, $"Acquired Lvl:{record.levelAcquired}",
                    perk.briefImpactSummary,
                    perk.displaySprite, () => QuickView.instance.Show(record));
            }
        }
    }

    private void DisplayEffects()
    {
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
            section.Add(new ThemedText
            {
                Text = "No Active Effects", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
            });
        foreach (var effect in crafter.activeEffects)
        {
            if (effect.gameEffect is not { } asset)
                continue;
            var description = asset.baseEffectDescription
                .Replace("%AMOUNT%", $"{effect.effectMagnitude}").Replace("%DURATION%", $"{effect.effectDuration}");
            AddRow(section, asset.uid, effect.effectDisplayName, effect.remainingDurationDisplay, description,
                asset.spriteIcon,
                () => QuickView.instance.Show(effect));
        }
    }

    private void DisplaySkills()
    {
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

    private Column AddSection(string title) =>
        tabCrafterStatsContainer.Add(new Column
        {
            Padding = (0, 22, 0, 0), Gap = 16, Children = [new Heading { Text = title }],
        });

    private static void AddRow(Column section, string uid, string name, string remark, string description,
        DisplaySprite? picture,
        Action showCard) =>
        section.Add(new SkillDisplayLineItem())
            .Setup(section.Children.Count, uid, name, remark, description, picture, _ => showCard());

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
                        Mark = "plus", Diameter = 116, Mood =
                            crafter.isCrafting ? ButtonMood.Off : ButtonMood.Confirm, OnClick = ChoosePerk,
                    },
                ],
            },
        ],
    };

    private void ChoosePerk()
    {
        if (crafter.isCrafting)
        {
            Refuse(DisplayErrorMessage.ACQUIREPERK_WHILE_CRAFTER_IS_CRAFTING);
            return;
        }

        ChoosePerkWindow.ChoosePerk?.Invoke("Choose Perk", [], SkillDatabase.instance.startingCrafterPerks, perk =>
        {
            crafter.AcquirePerk(perk);
            crafter.perks[0].levelAcquired = 1;   // a first perk counts as had from the start
            GameManager.instance.PopGameStateFromStack();
        });
    }
}
