using Brindlemark.Game.Ui.Heroes;
using Brindlemark.Game.Ui.Inventory;
using Brindlemark.Game.Ui.Missions;
using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// Does the slow first steps of drawing beside the loop, so that no screen stutters when it is first opened.
/// </summary>
public static class Preload
{
    /// <summary>The content must be loaded, since the parts take their colours from the theme.</summary>
    public static void Run(float pixelsPerUnit)
    {
        // More walls than these would not stay in the cache, once the shop has been painted.
        RoomLook[] rooms = [RoomLook.Shop, RoomLook.Crafters, RoomLook.Heroes, RoomLook.Inventory, RoomLook.Missions];
        foreach (var look in rooms)
            new Room(look).Prepare(new(Painter.WIDTH, Painter.HEIGHT), pixelsPerUnit);
        foreach (var wood in new[] { Skin.BoardFrame, Skin.DialogFrame })
            Board.Prepare(wood, pixelsPerUnit);
        new FootBar().Prepare(new(Painter.WIDTH, Painter.HEIGHT - Painter.BAR_TOP), pixelsPerUnit);
        foreach (var isOdd in (bool[])[false, true])
        {
            new Plank { IsOdd = isOdd }.Prepare(new(ChooseItemEntry.WIDTH, ChooseItemEntry.HEIGHT), pixelsPerUnit);
            new Plank { IsOdd = isOdd }.Prepare(new(ChooseHeroEntry.WIDTH, ChooseHeroEntry.HEIGHT), pixelsPerUnit);
        }
        SkillTreeScenery.Rehearse();

        var wares = ContentLibrary.Current.All<ItemTemplate>().Select(item => Sprites.IconOf(item.displaySprite));
        var places = ContentLibrary.Current.All<WorldLocation>().Select(place => Sprites.IconOf(place.locationSprite));
        var roles = Roles.All.SelectMany(group => group.Roles).Select(role => role.Icon);
        var skills = ContentLibrary.Current.All<LearnableSkill>().Select(skill => Sprites.IconOf(skill.displaySprite));
        foreach (var icon in roles.Concat(wares).Concat(places).Concat(skills))
            Icons.Silhouette(icon);
        MissionListItem.Prepare(pixelsPerUnit);
        foreach (var monster in ContentLibrary.Current.All<MOBTemplate>())
        {
            Icons.Silhouette(Sprites.IconOf(monster.displaySprite));
            // Reading these makes the runtime compile them now, and not when a monster is first shown.
            _ = monster.minDamagePerAttack + monster.maxDamagePerAttack + monster.totalCriticalChance;
        }
        foreach (var person in Enumerable.Range(0, People.COUNT).Select(People.Number))
        {
            Faces.Part("head", person.Head);
            Faces.Part("expression", person.Expression);
        }
    }
}
