/*
 * Plants mistakes in content and holds the errors that the content checks report against an exact
 * list of records. The first test builds a small library from the private kinds at the bottom; the
 * others load the game's own content, spoil a record or two and run the checks concerned. Because
 * the lists are exact, those checks must also find nothing wrong in the records left alone. The
 * last test plants nothing and compares the idle messages of crafters with recipes and loot
 * tables.
 */
namespace Brindlemark.Game.Tests;

public class KindAuthoringTests
{
    [Fact]
    public void A_new_kind_is_taken_once_it_has_all_that_its_base_class_cannot_know()
    {
        var (content, report) = (new ContentLibrary(), new ContentReport());
        var picture = new DisplaySprite(new IconSprite("socks", Dye.Awning));
        // Each pair differs in one respect: Yawn has the overrides that Sneeze lacks, and Itch has
        // a duration where Twitch, of the same class, has none. Idle is a bare HeroAction.
        Asset[] records =
        [
            new Yawn { name = "Yawn", displayName = "Yawn", displaySprite = picture },
            new Sneeze { name = "Sneeze", displayName = "Sneeze", displaySprite = picture },
            new Itch { name = "Twitch" }, new Itch { name = "Itch", duration = 2 },
            new HeroAction { name = "Idle" },
        ];
        foreach (var record in records)
            content.Add(record, []);

        IContentCheck[] checks = [new KindCheck(), new MonsterCheck()];
        foreach (var check in checks)
            check.Check(content, report);

        // This is the whole outcome of both checks, so Yawn and Twitch must pass. The order counts
        // as well: Idle comes before Itch although it was added after it.
        Assert.Equal(
            [
                "Sneeze: its kind does not override quickViewQuality, quickViewLineItemDescription",
                "Idle: does nothing: give it a kind of HeroAction",
                "Itch: its kind does not override CustomEffectWearsOffLogic",
            ],
            report.Errors.Select(error => $"{error.Record}: {error.Message}"));
    }

    [Fact]
    public void A_writer_is_told_of_attributes_and_perks_that_nobody_gets()
    {
        var (content, report) = (TestGame.LoadContent(), new ContentReport());
        content.Find<HeroSkill>("Leather Sense")!.baseAttributeBoost.bonusDefense = 1;
        var perk = content.Find<Perk>("Bright Spark")!;
        // With both flags off, the perk belongs to neither heroes nor crafters.
        perk.isHeroPerk = perk.isCrafterPerk = false;

        new UnusedGiftCheck().Check(content, report);

        Assert.Equal(["Leather Sense", "Bright Spark"], report.Errors.Select(error => error.Record));
    }

    [Fact]
    public void A_writer_is_told_of_a_monster_that_dodges_wrongly_and_of_a_move_that_lasts_longer_than_its_effect()
    {
        var (content, report) = (TestGame.LoadContent(), new ContentReport());
        content.Find<MOBTemplate>("Witness")!.pronouns.isSubjectPronounPlural = false;
        // The text now speaks of two rounds while the effects of the move stay as they were, and
        // that disagreement is what must be reported.
        content.Find<MOBActionTemplate>("White Howler Long Howl")!.description = "Nobody can move for two rounds.";

        new MonsterCheck().Check(content, report);

        Assert.Equal(["Witness", "White Howler Long Howl"], report.Errors.Select(error => error.Record));
    }

    [Fact]
    public void A_writer_is_told_of_a_place_without_a_name_and_of_finds_without_a_guid_of_their_own()
    {
        var (content, report) = (TestGame.LoadContent(), new ContentReport());
        content.Find<WorldLocation>("Hen Lane")!.displayName = "";
        content.Find<WorldLocationLootDrop>("Hen Lane Finds")!.guid = "";

        // Both checks write to the same report in turn, and the expected list depends on that
        // order: the finds with the empty guid first, then the place without a name.
        new UidCheck().Check(content, report);
        new WorldCheck().Check(content, report);

        Assert.Equal(["Hen Lane Finds", "Hen Lane"], report.Errors.Select(error => error.Record));
    }

    [Fact]
    public void A_writer_is_told_of_a_record_that_saved_games_could_not_name()
    {
        var (content, report) = (TestGame.LoadContent(), new ContentReport());
        content.Find<HeroClassDefinition>("Pocketeer")!.uid = "";
        content.Find<LearnableSkill>("Leather Sense")!.uid = "";
        content.Find<Perk>("Bright Spark")!.uid = "";
        content.Find<NPCTemplate>("Wenna Stook")!.UID = "";

        new UidCheck().Check(content, report);

        // The names are sorted before the comparison, so the order in which the check visits the
        // kinds of record does not matter.
        Assert.Equal(
            ["Bright Spark", "Leather Sense", "Pocketeer", "Wenna Stook"],
            report.Errors.Select(error => error.Record).Order());
    }

    [Fact]
    public void A_writer_is_told_of_customers_with_nothing_to_sell()
    {
        var (content, report) = (TestGame.LoadContent(), new ContentReport());
        content.Find<NPCTemplate>("Wenna Stook")!.sellingProfiles.Clear();
        // Having a profile is not enough: this one's only item list starts at level 90, and the
        // customer must be reported just like the one with no profiles.
        content.Find<NPCTemplate>("Tibbet Marl")!.sellingProfiles = [new() { itemList = [new() { minLevel = 90 }] }];

        new CustomerCheck().Check(content, report);

        Assert.Equal(["Wenna Stook", "Tibbet Marl"], report.Errors.Select(error => error.Record));
    }

    [Fact]
    public void An_idle_crafter_names_an_ingredient_for_a_beginner_and_a_place_that_has_it()
    {
        var content = TestGame.LoadContent();
        foreach (var trade in content.All<CrafterTemplate>())
        {
            var advice = trade.noItemsCraftableMessage;
            // Collects the ingredients of this trade's recipes open at level 1 or below, and keeps
            // those whose name occurs in the message. The match is case-sensitive.
            var named = content.All<ItemTemplate>().Where(item => item.craftedBy == trade)
                .SelectMany(item => item.craftingRecipes).Where(recipe => recipe.minSkillHolderLevel <= 1)
                .SelectMany(recipe => recipe.ingredients).Select(ingredient => ingredient.template!)
                .Distinct().Where(kind => advice.Contains(kind.name)).ToList();
            // Assert.All passes on an empty list, so a message that names no ingredient has to be
            // caught here.
            Assert.NotEmpty(named);
            // The place must be named in the same message and have the ingredient in one of its
            // loot tables. A message that names two ingredients needs such a place for each.
            Assert.All(named, kind => Assert.Contains(content.All<WorldLocation>(), place =>
                advice.Contains(place.displayName) && place.lootTables.Any(table =>
                    table.lootDropItems.Exists(row => row.itemTemplate == kind))));
        }
    }

    /// <summary>
    /// Leaves both quickView members alone, which is what the first test expects to see reported.
    /// It is not sealed because Yawn derives from it.
    /// </summary>
    private class Sneeze : MOBActionTemplate
    {
        public override void ExecuteAction(
            CombatSession combatSession, CombatantOrderedParticipant attacker, MOBActionInstance mobActionInstance)
        {
        }
    }

    /// <summary>
    /// Inherits ExecuteAction from Sneeze, so the two overrides are all that sets it apart in the
    /// check.
    /// </summary>
    private sealed class Yawn : Sneeze
    {
        public override string quickViewQuality => "Contagious";
        public override string quickViewLineItemDescription => LineWithDetail(quickViewQuality);
    }

    /// <summary>
    /// Has no CustomEffectWearsOffLogic. That is accepted for the record without a duration and
    /// reported for the one that lasts 2.
    /// </summary>
    private sealed class Itch : GameEffect
    {
        public override void CustomEffectLogic(
            CombatSession? combatSession, IGameEffectTarget holder, IGameUnit? source, ActiveEffect record)
        {
        }
    }
}
