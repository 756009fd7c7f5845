/*
 * Fills one scrolling page with a hero's figures, perks and skills. The constructor lays out the
 * headings and empty pools in reading order, and Show refills them from a new HeroSheet and the
 * hero's records, so one page serves hero after hero. The perk prompt is the part that changes the
 * hero: its button runs ChoosePerk, which asks HeroTraining for a refusal before it offers a
 * choice.
 */
using Brindlemark.Game.Ui.Inspector;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The second tab: every figure of a hero, then the perks and the skills held.</summary>
public sealed class HeroAttributesPage : ThemedScrollView
{
    private readonly Column longTextContainer = new() { Padding = (26, 22, 22, 36), Gap = 16 };
    private readonly HeadingWithButton perkAvailablePrompt = new() { Name = "PerkPrompt" };
    private readonly Heading perksHeading = new();
    private readonly Heading skillsHeading = new();
    private readonly ThemedText noSkills = new()
    {
        Text = "No Skills", Style = TextStyle.Aside, Colour = Tone.TextSoft, Align = Alignment.Centre,
    };

    private readonly Pool<DoubleTextLine> textLines;
    private readonly Pool<SheetChip> others;
    private readonly Pool<SheetChip> resistances;
    private readonly Pool<PerkDisplay> perkDisplays;
    private readonly Pool<SkillDisplayLineItem> skillDisplays;

    public HeroAttributesPage()
    {
        Name = "Attributes";
        var page = Add(longTextContainer);
        page.Add(perkAvailablePrompt).imageButton.Width = 300;
        textLines = new(page.Add(new Column()), () => new DoubleTextLine { MinHeight = 96 });
        others = SheetChip.GridIn(page, 2);
        page.Add(new Heading { Text = "Resistances" }).Attach(new FixedGlossaryLink { link = "Resistances" });
        resistances = SheetChip.GridIn(page, 3);
        page.Add(perksHeading);
        perkDisplays = new(page.Add(new Column { Gap = 16 }), () => new PerkDisplay());
        page.Add(skillsHeading);
        page.Add(noSkills);
        skillDisplays = new(page.Add(new Column { Gap = 16 }), () => new SkillDisplayLineItem());
    }

    public void Show(HeroData hero)
    {
        var sheet = new HeroSheet(hero);
        textLines.Show(sheet.Growing.Index(), (row, entry) => SetLongText(row, entry.Item, entry.Index));
        others.Show(sheet.Others, SheetChip.Fill);
        resistances.Show(sheet.Resistances, SheetChip.Fill);
        DisplayPerks(hero);
        DisplayPerkPrompt(hero);
        DisplaySkills(hero);
    }

    /// <summary>
    /// A count of 1 gives "1 Perk", while 0 gives "0 Perks" and 3 gives "3 Perks".
    /// </summary>
    private static string Count(int count, string thing) => $"{count} {thing}{(count == 1 ? "" : "s")}";

    private static void SetLongText(DoubleTextLine row, SheetLine line, int index)
    {
        // A line with no codex entry, such as Max Health, passes an empty last argument too, so
        // only lines that have a link point to the levelling entry.
        row.Set(line.Lit, line.Basis, line.Link, line.Link == "" ? "" : "Attribute Levelling");
        (row.Icon, row.IsStriped) = (line.Icon, index % 2 == 0);
        row.textRight.Style = TextStyle.Small;
        row.textRight.Colour = row.textLeft.Colour = Tone.TextSoft;
    }

    private static void ChoosePerk(HeroData hero)
    {
        // The refusal is asked for at the click, not when the page is drawn, so it goes by the
        // state of the hero at that moment.
        if (HeroTraining.PerkRefusal(hero) is { } refusal)
        {
            refusal.Show();
            return;
        }

        // Nothing opens while no handler is set. The choosing state is left inside the callback,
        // after the perk has been taken.
        ChoosePerkWindow.ChoosePerk?.Invoke("Choose Perk", [], HeroTraining.PerksOnOffer(hero), perk =>
        {
            HeroTraining.TakePerk(hero, perk);
            GameManager.instance.Leave(GameState.ChoosePerkList);
        });
    }

    private void DisplayPerks(HeroData hero)
    {
        perksHeading.Text = Count(hero.heroPerks.Count, "Perk");
        // Records whose perk is null get no row, which is why the row may use record.perk without
        // a check. The heading above still counts them.
        perkDisplays.Show(hero.heroPerks.Where(record => record.perk is not null), (row, record) =>
        {
            row.Setup(record.perk!, $"Acquired Lvl:{record.levelAcquired}", _ => QuickView.instance.Show(record));
            row.Name = $"HeroPerk:{record.perkName}";
        });
    }

    // It leads the page, where it is seen without scrolling.
    private void DisplayPerkPrompt(HeroData hero)
    {
        // The click action is replaced on each draw, so that it holds the hero now shown and not
        // the one before.
        var points = HeroTraining.PerkPoints(hero);
        (perkAvailablePrompt.IsActive, perkAvailablePrompt.buttonClickAction) = (points > 0, () => ChoosePerk(hero));
        perkAvailablePrompt.textHeading.Text = $"{Count(points, "Perk")} available";
        perkAvailablePrompt.imageButton.Mood = hero.isOnExpedition ? ButtonMood.Off : ButtonMood.Confirm;
    }

    private void DisplaySkills(HeroData hero)
    {
        (skillsHeading.Text, noSkills.IsActive) = (Count(hero.skills.Count, "Skill"), hero.skills.Count == 0);
        // Numbering comes after the filter, so the rows run 0, 1, 2 without a gap even when a
        // record without a skill is left out.
        skillDisplays.Show(hero.skills.Where(record => record.heroSkill is not null).Index(), (row, entry) =>
        {
            var skill = entry.Item.heroSkill!;
            row.Setup(entry.Index, skill.uid, skill.skillName, $"Learned Lvl:{entry.Item.levelAcquired}",
                SkillTreeDisplayBase.Describe(skill), skill.displaySprite,
                _ => QuickView.instance.ShowHeroSkill(skill));
            row.Name = $"HeroSkill:{skill.skillName}";
        });
    }
}
