using System.Text.RegularExpressions;
using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Map;

namespace Brindlemark.Game.Tests;

/// <summary>A fight is computed as soon as its party sets out, and no screen gives it away.</summary>
public sealed class UnknownResultTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static HeroData Hero => PlayerData.instance.heroes[0];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Tana Meadow", "The Apron")]
    [InlineData("The Sack Loft", "The Undermill")]
    public void Until_its_result_is_read_every_screen_shows_the_party_as_it_set_out(string place, string world)
    {
        var hero = game.Champion();
        if (game.Location(place).isDungeonLocation)
            game.Travel("The Mill Door", hero);
        game.Dress(hero, "Many-Pocket Belt");
        game.Dress(hero, "Small Healing Potion", EquipmentSlotType.BeltSlot1);
        game.Effect("Sweet Luck").ApplyTo(hero);
        hero.currentHealth = hero.maxHealth;
        var before = Screens(world);

        var trip = game.Send(place, hero);
        trip.secondsToCompleteExpedition = 9000;
        game.RunUntil(() => trip.hasUnClaimedCombat);
        hero.UnEquipItem(hero.ItemIn(EquipmentSlotType.BeltSlot1));
        hero.activeEffects.Clear();
        game.Effect("Webbed").ApplyTo(hero);
        hero.TakeDamage(EquipmentSlotType.Feet, null, "a goose", 9999, ResistanceType.none, out _, out _, 0);
        Assert.Equal(before, Screens(world));

        game.Restart();
        Assert.Equal(before, Screens(world));

        ExpeditionResult.Settle(game.LetComeHome(Hero.expedition!));
        Assert.NotEqual(before, Screens(world));
        Assert.Contains($"0 / {Hero.maxHealth:N0} HP", Screens(world));
    }

    [Fact]
    public void In_a_dungeons_fight_nobody_can_be_reached_fallen_or_not()
    {
        var hero = game.Champion();
        game.Travel("The Mill Door", hero);
        hero.currentInventory.AddToInventory(game.MakeItem("Small Healing Potion"));
        game.Send("The Sack Loft", hero);
        hero.currentHealth = 0;

        string?[] answers =
        [
            HeroConsuming.TakingRefusal(hero)?.Text, HeroOutfitting.TakeOff(hero, EquipmentSlotType.Armor)?.Text,
            HeroOutfitting.Equip(hero, EquipmentSlotType.BeltSlot1, 0)?.Text,
        ];

        Assert.All(answers, answer => Assert.Equal(DisplayErrorMessage.EXITING_DUNGEON_WHILE_QUESTING, answer));
    }

    [Fact]
    public void What_the_clock_ends_on_the_way_is_seen_to_end_with_all_that_it_did()
    {
        var hero = game.Enlist();
        var luck = hero.luck;
        game.Effect("Wounded Pride").ApplyTo(hero, duration: 60);
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
        game.Send("Tana Meadow", hero).secondsToCompleteExpedition = 9000;
        Assert.Equal((1, luck - 8), (hero.shown.activeEffectCount, hero.shown.luck));

        game.RunFor(70);

        Assert.Equal((0, luck), (hero.shown.activeEffectCount, hero.shown.luck));
    }

    [Theory]
    [InlineData("walked", 600, 3000)]
    [InlineData("hastened", 600, 3000)]
    [InlineData("hastened, and the clock is set back", 600, 3000)]
    [InlineData("closed", 600, 3000)]
    [InlineData("killed", 600, 3000)]
    [InlineData("closed", 4000, 0)]
    public void What_a_fight_leaves_behind_for_an_hour_counts_from_the_homecoming(string way, int unread, int left)
    {
        var luck = game.Enlist().luck;
        var trip = game.Send("Tana Meadow", Hero);
        trip.secondsToCompleteExpedition = 6000;
        game.RunUntil(() => trip.hasUnClaimedCombat);
        game.Effect("Wounded Pride").ApplyTo(Hero, trip.combatSession);
        game.SaveNow();

        if (way == "walked")
            game.RunFor(6000 - trip.secondsOnExpedition);
        else if (way.StartsWith("hastened"))
            game.RunFor(4000);
        else if (way == "closed")
            game.Restart(6000 - trip.secondsOnExpedition);
        else
            game.Kill(6000 - trip.secondsOnExpedition);
        if (way.StartsWith("hastened"))
            HeroTrips.Hasten(Hero, endsEveryTrip: false, celebrates: false);
        game.RunFor(unread);
        if (way.EndsWith("set back"))
            game.Time.UtcNow = game.Time.UtcNow.AddDays(-1);
        game.RunFrame();
        ExpeditionResult.Settle(Hero.expedition!)!.GoHome();
        game.RunFor(1);

        Assert.InRange(Hero.activeEffects.Sum(effect => effect.secondsUntilExpired), Math.Max(left - 10, 0), left);
        game.RunFor(left);
        Assert.Equal((0, luck), (Hero.activeEffectCount, Hero.luck));
    }

    /// <summary>All that the screens tell of the hero, but for the clock.</summary>
    private string Screens(string world)
    {
        game.ShowHeroes();
        List<string> seen =
            [game.Text("Detail"), $"{game.Find("Tools").Branch().OfType<Emblem>().Count()} tools", Face("HeroesList")];
        foreach (var tab in (string[])["tabSummary", "tabAttributes", "tabSkills", "tabHistory"])
        {
            game.ShowDetails(Hero, tab);
            seen.Add(game.Text(nameof(HeroDetailsView)));
            seen.Add(Face(nameof(HeroDetailsView)));
        }

        game.Click("buttonEffects");
        seen.Add(game.Text("ActiveEffects"));
        game.ShowMap(Hero, world);
        seen.AddRange(MapPanel.instance!.focusMap.views.Select(view => $"{view.Name}: {view.Find<LevelDisc>()!.Colour}"));
        return Regex.Replace(string.Join('\n', seen), @"Hired:\n.*", "");
    }

    private string Face(string screen) => game.IsShown($"{screen}/Skull") ? "fallen" : "well";
}
