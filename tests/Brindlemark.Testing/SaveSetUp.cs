namespace Brindlemark.Testing;

/// <summary>Games worth saving, and ways to tamper with their files.</summary>
public static class SaveSetUp
{
    /// <summary>Fills the live game; by default to what a keen player has after half a year.</summary>
    public static void PlayAtLength(this TestGame game, int staff = 60, int stacks = 600, int records = 200)
    {
        var player = PlayerData.instance;
        var professions = CrafterDatabase.instance.crafterTemplates;
        var kinds = ItemDatabase.instance.itemTemplates.Where(kind => kind.itemType != ItemType.Container).ToList();
        while (player.crafters.Count < staff / 2)
        {
            var profession = professions[player.crafters.Count % professions.Count];
            player.crafters.Add(new CrafterData(profession.uid, $"{profession.crafterName} {player.crafters.Count}"));
        }
        while (player.heroes.Count < staff / 2)
        {
            foreach (var slot in game.AddHero($"Hero {player.heroes.Count}").equipmentSlots.Take(staff / 5))
            {
                if (kinds.Find(kind => kind.equippableLocations.Contains(slot.slotType)) is { } gear)
                    slot.item = game.MakeItem(gear.name, 60);
            }
        }
        for (var i = 0; i < stacks; i++)
            game.GiveItem(kinds[i % kinds.Count].name, 1 + i % 9, i % 101);
        for (var i = 0; i < records; i++)
        {
            player.GetItemTemplateHistoryByUID(kinds[i].uid).RecordCrafted(i + 1, kinds[i].itemPrice);
            player.activeMissions.Add(new ActiveMission
            {
                missionUID = player.getNextQuestId, itemTemplateUID = kinds[i].uid,
            });
        }
    }

    /// <summary>The game in a slot's file, as it stands there.</summary>
    public static PlayerData StoredGame(this TestGame game, int slot = 1) =>
        Persistence.CreateFromJSONString(Persistence.LoadPath(Persistence.GetFilePathForSlot(slot)), false)
        ?? throw new VisitException($"Slot {slot} holds no readable game.");

    /// <summary>Saves the live game into its slot, and waits for it.</summary>
    public static void SaveNow(this TestGame game) =>
        Persistence.SavePlayerData(PlayerData.instance, true, PlayerData.instance.saveGameSlot);
}
