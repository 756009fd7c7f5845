namespace Brindlemark.Game.Tests;

public class GameRepairTests
{
    private static PlayerData Live => PlayerData.instance;

    [Fact]
    public void An_older_game_is_upgraded_and_saved_at_once()
    {
        using var game = TestGame.Start();
        Live.bundleVersionCode--;
        Live.crafters[0].crafterId = "abcd";
        Live.itemTemplateHistory.Add(new ItemTemplateHistory("gone"));
        game.SaveNow();
        var played = Live.secondsPlayed;

        game.Kill(secondsAway: 9, settles: false);

        var stored = game.StoredGame();
        Assert.Equal((GameManager.instance.bundleVersionCode, played + 1),
            (stored.bundleVersionCode, stored.secondsPlayed));
        Assert.Equal(36, stored.crafters[0].crafterId.Length);
        Assert.DoesNotContain(stored.itemTemplateHistory, history => history.itemTemplateUID == "gone");
    }

    [Fact]
    public void A_hero_who_waits_in_a_dungeon_is_still_there_after_an_upgrade()
    {
        using var game = TestGame.Start();
        game.Travel("The Mill Door", game.Champion());
        Live.bundleVersionCode--;

        game.Restart();

        Assert.Same(Assert.Single(Live.activeExpeditions), Live.heroes[0].expedition);
    }

    [Fact]
    public void A_worn_thing_whose_kind_is_gone_is_taken_off_with_a_word()
    {
        ExpectError("Unknown item template UID 'gone");
        using var game = TestGame.Start();
        var sword = game.MakeItem("Kitchen Sword");
        game.AddHero().equipmentSlots[0].item = sword;
        game.SaveNow();
        game.Folder.WriteSafely("Ruzizu_1.json", Persistence.toJSONString(Live).Replace(sword.templateUID, "gone"));

        game.Kill(settles: false);

        Assert.StartsWith(
            "Hero Equipment: Hero 'Hilda' - Item Template #gone",
            Assert.Single(ValidationManager.playerDataValidationErors));
    }

    [Fact]
    public void On_another_machine_no_find_repeats_the_id_of_a_chest_that_was_emptied()
    {
        using var game = TestGame.Start();
        game.GiveItem("Kitchen Sword").uniqueItemInstanceId = "L9000_2";
        game.Restart();

        var find = CraftingAndLootSystem.CreateLootItem("", "test", game.Kind("Tana Leaves"), true, 0, 0);

        Assert.True(int.Parse(find.uniqueItemInstanceId[1..]) > 9000);
    }

    [Fact]
    public void Every_older_game_of_a_run_gets_its_upgrade()
    {
        using var game = TestGame.Start();
        for (var i = 0; i < 2; i++)
        {
            var old = new PlayerData { secondsElapsed = 61, itemTemplateHistory = [new ItemTemplateHistory("gone")] };

            Assert.False(ValidationManager.ValidatePlayerDataVersion(old, true));
            Assert.Equal((0, 62), (old.itemTemplateHistory.Count, old.secondsPlayed));
        }
    }

    [Fact]
    public void Contents_stay_wherever_their_container_lies_and_go_when_it_is_gone()
    {
        using var game = TestGame.Start();
        var (outer, inner, unclaimed, carried, lost) = (Sack(), Sack(), Sack(), Sack(), Sack());
        Live.inventory.AddToInventory(outer);
        Live.AddItemToContainer(outer.uniqueItemInstanceId, inner, 1);
        Live.openingContainers.Add(unclaimed);
        var place = WorldDatabase.instance.worlds[0].worldLocationDetails[0].worldLocation!;
        Live.activeExpeditions.Add(new ExpeditionData("trip", 1, 0, place.uid, [game.AddHero()], []));
        Live.activeExpeditions[0].expeditionInventoryItems.Add(new ItemQuantity(carried, 1));

        ValidationManager.ValidateCurrentPlayerDataSetup();

        Assert.Equal([2, 1, 1, 1, 0],
            new[] { outer, inner, unclaimed, carried, lost }.Select(sack => sack.containerContents.Count));
        Assert.Same(unclaimed, Live.storage.Single().itemDetails);

        ItemInstance Sack()
        {
            var sack = game.MakeItem("Cloth Sack");
            sack.uniqueItemInstanceId = $"sack {Live.getNextGameEventId}";
            Live.AddItemToContainer(sack.uniqueItemInstanceId, game.MakeItem("Healing Potion"), 1);
            return sack;
        }
    }

    [Fact]
    public void Goods_from_before_quality_counted_work_as_well_as_new_ones_wherever_they_lie()
    {
        using var game = TestGame.Start();
        List<ItemInstance> tonics = [];
        var (sack, axe, hero) = (game.GiveItem("Cloth Sack"), game.GiveItem("Cinder Axe", quality: 60), game.Enlist());
        axe.attackEffects[0].effectFiringChance = 25;
        var jar = game.GiveItem("Jar of Slag", quality: 60);
        jar.attackEffects.RemoveAt(1);
        Live.inventory.AddToInventory(Old());
        Live.storage.Add(new ItemQuantity(Old(), 1));
        (Live.shopInventory[0].itemDetails, Live.shopInventory[0].quantity) = (Old(), 1);
        Live.AddItemToContainer(sack.uniqueItemInstanceId, Old(), 1);
        game.Dress(hero, "Rope Belt");
        hero.equipmentSlots.Find(slot => slot.slotType == EquipmentSlotType.BeltSlot1)!.item = Old();
        Live.crafters[0].currentCraftingRequest!.ingredientsSupplied.Add(new ItemQuantity(Old(), 1));

        ValidationManager.ValidateCurrentPlayerDataSetup();
        game.GiveItem("Steady-Hand Tonic", quality: 60);

        Assert.Equal(32, axe.attackEffects[0].effectFiringChance);
        Assert.Equal(["Blazing", "Covered in Slag"], jar.attackEffects.Select(record => record.gameEffectName));
        Assert.Equal(6, tonics.Count);
        Assert.All(tonics, tonic => Assert.Equal(5, tonic.consumeEffects[0].effectDuration));
        Assert.Equal(2, Live.inventory.Find(slot => slot.itemDetails == tonics[0])!.quantity);

        ItemInstance Old()
        {
            tonics.Add(game.MakeItem("Steady-Hand Tonic", quality: 60));
            tonics[^1].consumeEffects[0].effectDuration = 4;
            return tonics[^1];
        }
    }

    [Fact]
    public void Items_of_an_unknown_kind_are_reported_and_goods_in_surplus_places_are_kept()
    {
        ExpectError("Unknown item template UID 'gone");
        using var game = TestGame.Start();
        game.GiveItem("Healing Potion");
        var json = Persistence.toJSONString(Live).Replace(game.Kind("Healing Potion").uid, "gone")
            .Replace("Healing Potion", "Old Potion");
        var loaded = Persistence.CreateFromJSONString(json, true)!;
        loaded.inventory.Add(new ItemQuantity(game.MakeItem("Eel Knife"), 1));
        loaded.shopInventory.Add(new ShopInventoryData { itemDetails = game.MakeItem("Bog Myrtle"), quantity = 7 });

        GameManager.instance.ResetPlayerToLoaded(loaded, 1);

        Assert.Equal("Inventory: Item Template #gone-'Old Potion' cannot be found.",
            Assert.Single(ValidationManager.playerDataValidationErors));
        Assert.Equal((0, Live.inventoryOwnedSlots), (Live.inventoryUsedSlotCount, Live.inventory.Count));
        Assert.Equal([7, 1], Live.storage.Select(slot => slot.quantity));
    }

    [Fact]
    public void A_container_whose_job_is_reset_comes_back_at_once_without_what_no_longer_exists()
    {
        ExpectError("Unknown item template UID 'gone");
        using var game = TestGame.Start();
        var locksmith = game.AddCrafter("Locksmith");
        game.WorkOnContainer(locksmith, game.GiveContainer("Cloth Sack", "Healing Potion", "Bog Myrtle"));
        locksmith.currentCraftingRequest.crafterId = "";
        var lost = Live.openingContainers[0].containerContents[1].itemDetails;
        (lost.templateUID, lost.itemName) = ("gone", "Old Weed");

        game.Restart(settles: false);

        Assert.Equal("Healing Potion", Live.storage.Single().itemDetails.containerContents.Single().itemDetails.name);
        Assert.StartsWith("Container: Item Template #gone", Assert.Single(ValidationManager.playerDataValidationErors));
    }

    [Fact]
    public void A_hero_whose_class_is_gone_stays_and_is_the_same_when_it_returns()
    {
        using var game = TestGame.Start();
        game.PlayAtLength(staff: 2, stacks: 0, records: 0);
        Live.heroes[0].equipmentSlots[(int)EquipmentSlotType.WeaponRight].item = game.MakeItem("Eel Knife");
        game.Restart();
        var (before, classUID) = (SavedJson.ToText(Live.heroes[0]), Live.heroes[0].heroClassUID);

        Live.heroes[0].heroClassUID = "from a later edition";
        Live.bundleVersionCode--;
        game.Restart();
        Assert.Null(Live.heroes.Single().heroClass);
        Live.heroes[0].heroClassUID = classUID;
        game.Restart();

        Assert.Equal(WithoutIdleTime(before), WithoutIdleTime(SavedJson.ToText(Live.heroes[0])));

        static string[] WithoutIdleTime(string hero) => [.. hero.Split('\n').Where(line => !line.Contains("IdleTime"))];
    }

    [Fact]
    public void Quest_items_complete_their_mission_or_leave_with_it()
    {
        using var game = TestGame.Start();
        game.GiveItem("Eel Knife").questId = "found";
        game.GiveItem("Bog Myrtle").questId = "vanished";
        Live.activeMissions.Add(new ActiveMission { missionUID = "found", missionStatus = MissionStatus.In_Progress });
        Live.activeMissions.Add(new ActiveMission { missionUID = "orphan", giverNPCUID = "nobody" });

        ValidationManager.ValidateCurrentPlayerDataSetup();

        Assert.Equal(MissionStatus.Complete, Live.activeMissions.Single().missionStatus);
        Assert.Equal("found", Live.inventory.Single(slot => !slot.isEmpty).itemDetails.questId);
    }

    [Fact]
    public void A_mission_of_an_unknown_customer_goes_with_the_thing_that_was_looked_for()
    {
        using var game = TestGame.Start();
        game.GiveItem("Eel Knife").questId = "orphan";
        Live.activeMissions.Add(new ActiveMission { missionUID = "orphan", giverNPCUID = "nobody" });

        ValidationManager.ValidateCurrentPlayerDataSetup();

        Assert.Equal((0, 0), (Live.activeMissions.Count, game.Owned("Eel Knife")));
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(0, 5)]
    public void Only_customers_beyond_a_real_limit_leave_and_the_earliest_stay(int limit, int staying)
    {
        using var game = TestGame.Start();
        Live.npcs.Clear();
        var met = Enumerable.Range(0, 5).Select(_ => game.MeetCustomer()).ToList();
        met[0].template!.maxInstancesOfType = limit;

        ValidationManager.ValidateCurrentPlayerDataSetup();

        Assert.Equal(met.Take(staying), Live.npcs);
    }

    [Fact]
    public void A_hero_whose_expedition_leads_nowhere_comes_home()
    {
        using var game = TestGame.Start();
        var hero = game.AddHero();
        hero.AssignToExpedition(1, "trip");
        var trip = new ExpeditionData();
        SavedJson.ReadInto("""{"_expeditionId": "trip", "_worldLocationUID": "gone"}""", trip);
        Live.activeExpeditions.Add(trip);

        ValidationManager.ValidateCurrentPlayerDataSetup();

        Assert.Equal((0, false), (Live.activeExpeditionCount, hero.isOnExpedition));
    }
}
