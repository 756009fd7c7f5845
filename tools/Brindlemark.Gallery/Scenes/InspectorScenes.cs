/*
 * Shows one thing at a time on the inspector's card, by making it and passing it to
 * QuickView.Show. GiveItem puts an item in the bag and returns it, whereas MakeItem only makes
 * one, which matters where a card depends on what the player owns. The effect scenes use an item
 * through the crafter's page instead, by way of Consume, and the theatre is started through
 * AdManager.
 */
using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Gallery;

/// <summary>The inspector's cards and the street theatre.</summary>
public static class InspectorScenes
{
    [Scene("card-weapon")]
    public static void Weapon(TestGame game)
    {
        // The steel goes into the bag before the axe's card opens, and Ingredient later asks for
        // the card of the same metal.
        game.GiveItem("Kettle Steel", 6);
        QuickView.instance.Show(game.GiveItem("Cinder Axe", quality: 100));
    }

    [Scene("card-potion")]
    public static void Potion(TestGame game) => QuickView.instance.Show(game.GiveItem("Small Healing Potion", 3, 40));

    [Scene("card-scattered")]
    public static void Scattered(TestGame game)
    {
        // The same wool in two qualities, six pieces in all, so the material for the mittens is
        // spread over separate stacks. The mittens are only made, not owned.
        game.GiveItem("Barn Wool", 4, 10);
        game.GiveItem("Barn Wool", 2, 60);
        QuickView.instance.Show(game.MakeItem("Wool Mittens"));
    }

    [Scene("card-restricted")]
    public static void Restricted(TestGame game) => QuickView.instance.Show(game.GiveItem("Reformed Broom", 1, 100));

    [Scene("card-armour")]
    public static void Armour(TestGame game) => QuickView.instance.Show(game.GiveItem("Bog Sabatons", 1, 80));

    /// <summary>
    /// The crafter has no added skill, perk or boost here and no time passes, in contrast to Job.
    /// </summary>
    [Scene("card-first-job")]
    public static void FirstJob(TestGame game) =>
        QuickView.instance.Show(game.StartJob(PlayerData.instance.crafters[0], "Small Healing Potion"));

    [Scene("card-ingredient")]
    public static void Ingredient(TestGame game)
    {
        // The axe's card is still open when the second Show is called, so this is a card reached
        // from another card.
        Weapon(game);
        QuickView.instance.Show(game.MakeItem("Kettle Steel", 60));
    }

    [Scene("card-job")]
    public static void Job(TestGame game)
    {
        var crafter = PlayerData.instance.crafters[0];
        // Boost, skill and perk are all in place before the job starts, so that it starts under
        // their influence. The seven seconds afterwards give it some progress to show.
        PlayerData.instance.StartBoost(GlobalBoost.GOLD_BOOST_UID, 10, 1800);
        game.Teach(crafter, "Steady Pour");
        game.Bestow(crafter, "Careful Worker");
        var job = game.StartJob(crafter, "Small Healing Potion", 5, 40);
        game.RunFor(7);
        QuickView.instance.Show(job);
    }

    [Scene("card-skill")]
    public static void Skill(TestGame game) => QuickView.instance.ShowCrafterSkill("Steady Pour", "");

    [Scene("card-perk")]
    public static void Perk(TestGame game) =>
        QuickView.instance.Show(game.Bestow(PlayerData.instance.crafters[0], "Lodger"));

    [Scene("card-profession")]
    public static void Profession(TestGame game) =>
        QuickView.instance.Show(PlayerData.instance.crafters[0].crafterTemplate);

    [Scene("card-effect")]
    public static void Effect(TestGame game)
    {
        // The card gets the record that ApplyTo returns for this hero, not the effect's
        // definition. ApplyTo can return null, and the "!" relies on this effect taking hold.
        var record = game.Effect("Poisoned").ApplyTo(game.AddHero(), new CombatSession())!;
        QuickView.instance.Show(record);
    }

    /// <summary>
    /// Takes the first customer template that is not generic and makes a person from it. First
    /// throws if there is none.
    /// </summary>
    [Scene("card-customer")]
    public static void Customer(TestGame game) =>
        QuickView.instance.Show(
            NPCDatabase.instance.npcTemplates.First(kind => !kind.isGeneric).CreateNPCFromTemplate());

    [Scene("card-mood")]
    public static void Mood(TestGame game) => QuickView.instance.Show(HagglingSystem.GetMood(70));

    [Scene("card-chest")]
    public static void Chest(TestGame game)
    {
        var chest = game.GiveContainer("Farm Chest", "Strong Tea", "Kettle Steel", "Ember Bow");
        // Unlocked before the card is opened, so the card is built for a chest that can be opened.
        chest.isUnlocked = true;
        GameManager.instance.SetGameState(GameState.Inventory);
        QuickView.instance.Show(chest);
    }

    [Scene("effect-tea")]
    public static void Tea(TestGame game) => Consume(game, "Strong Tea");

    [Scene("effect-parcel")]
    public static void Parcel(TestGame game) => Consume(game, "Mystery Parcel");

    [Scene("effect-oil-choice")]
    public static void OilChoice(TestGame game)
    {
        // Two weapons of different quality must be in the bag before the oil is used, as they are
        // what the oil can be put on.
        game.GiveItem("Kitchen Sword", quality: 30);
        game.GiveItem("Cinder Axe", quality: 80);
        Consume(game, "Whetting Oil");
    }

    [Scene("effect-oil")]
    public static void Oil(TestGame game)
    {
        OilChoice(game);
        // Consume ends with a short run, so the choice of weapons is on the screen by now. Its
        // buttons use the same "Craft_" prefix.
        game.Click("Craft_Kitchen Sword");
        game.RunFor(.5f);
    }

    [Scene("street-theatre")]
    public static void Theatre(TestGame game)
    {
        AdManager.instance.ShowRewardedVideo(AdPlacements.BOOST_GOLD);
        game.RunFor(2.8f);
    }

    /// <summary>
    /// Uses an item the way a player would: into the bag, to the first crafter's page, forward to
    /// the list, then a click on the item. Each run of .3 seconds lets the screen catch up before
    /// the next step. The name must match the item's exactly, since it is part of the button's
    /// name.
    /// </summary>
    private static void Consume(TestGame game, string item)
    {
        game.GiveItem(item);
        game.ShowDetails(PlayerData.instance.crafters[0]);
        game.Click("navForward");
        game.RunFor(.3f);
        game.Click($"Craft_{item}");
        game.RunFor(.3f);
    }
}
