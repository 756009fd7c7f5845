/*
 * Reads the monster database and fills one grid with monsters and another with their actions, so
 * new entries appear in the pictures without a change here.
 */
namespace Brindlemark.Gallery;

/// <summary>The pictures of all monsters and of all their actions, side by side.</summary>
public static class MonsterScenes
{
    /// <summary>
    /// Sorted by level so that monsters of like strength stand together; OrderBy is stable, so
    /// equals keep the database's order.
    /// </summary>
    [Scene("look-monsters")]
    public static void Monsters(TestGame game) => new Sheet(game).Add(new Grid
    {
        Columns = 7, Gap = new(10),
        Children =
        [
            .. MOBDatabase.instance.mobTemplates.OrderBy(monster => monster.level).Select(monster => new Column
            {
                Children =
                [
                    new Tile { Icon = monster.displaySprite },
                    new ThemedText { Text = monster.MOBName, Style = TextStyle.Small with { Size = 22 } },
                ],
            }),
        ],
    });

    /// <summary>
    /// Actions keep the database's order and carry no names, only tiles of a fixed 136.
    /// </summary>
    [Scene("look-monster-actions")]
    public static void Actions(TestGame game) => new Sheet(game).Add(new Grid
    {
        Columns = 9, Gap = new(10),
        Children =
        [
            .. MOBDatabase.instance.mobActions.Select(action =>
                new Tile { Icon = action.displaySprite, Width = 136, Height = 136 }),
        ],
    });
}
