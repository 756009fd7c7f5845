/*
 * Remembers a mission's participant by id and looks up the live object whenever it is asked for.
 * The id that is filled in decides actorType, which lets one of the typed lookups run while the
 * others give null. The private subject merges those lookups, and exists, displayName and sprite
 * are all worked out from it, so they change as soon as the participant is gone.
 */
namespace Brindlemark.Game.Model.Missions;

/// <summary>Somebody or something that took part in a mission; exactly one of the five ids is set.</summary>
public sealed class MissionActorDetails
{
    public string partyMemberUID = "";
    public string soldToNPCUID = "";
    public string createdByCrafterUID = "";
    public string itemTemlateUID = "";
    public string itemInstanceID = "";
    public int weighting = 1;   // how often

    /// <summary>
    /// The first id that is filled in wins, in this order. ItemInstance is the fallback and is
    /// returned without a look at itemInstanceID.
    /// </summary>
    public ActorType actorType =>
        partyMemberUID.Length > 0 ? ActorType.Hero
        : soldToNPCUID.Length > 0 ? ActorType.NPC
        : createdByCrafterUID.Length > 0 ? ActorType.Crafter
        : itemTemlateUID.Length > 0 ? ActorType.ItemTemplate
        : ActorType.ItemInstance;

    public HeroData? hero => actorType == ActorType.Hero ? game.GetHeroById(partyMemberUID) : null;
    public NPC? npc => actorType == ActorType.NPC ? game.GetNPCByUID(soldToNPCUID) : null;
    public CrafterData? crafterData => actorType == ActorType.Crafter ? game.GetCrafterById(createdByCrafterUID) : null;

    public ItemTemplate? itemTemplate =>
        actorType == ActorType.ItemTemplate ? ItemDatabase.GetTemplateByUID(itemTemlateUID) : null;

    public ItemInstance? itemInstance =>
        actorType == ActorType.ItemInstance ? game.inventory.GetInventoryItemByUID(itemInstanceID) : null;

    /// <summary>False once the participant was dismissed, sold or struck from the catalogue.</summary>
    public bool exists => subject is not null;

    /// <summary>
    /// A participant that can no longer be found yields an empty text, so check exists first where
    /// a name is required.
    /// </summary>
    public string displayName => subject switch
    {
        HeroData hero => Staff(hero.heroName, hero.level, hero.learnerTemplateName),
        CrafterData crafter => Staff(crafter.crafterName, crafter.level, crafter.learnerTemplateName),
        NPC customer => $"{customer.displayName} Lvl:{customer.level}",
        ItemTemplate kind => kind.itemName,
        ItemInstance item => item.itemName,
        _ => "",
    };

    public Sprite? sprite => subject switch
    {
        HeroData hero => hero.sprite,
        CrafterData crafter => crafter.crafterTemplate.displaySprite,
        NPC customer => customer.npcPortrait,
        ItemTemplate kind => kind.displaySprite,
        ItemInstance item => item.itemTemplate?.displaySprite,
        _ => null,
    };

    /// <summary>
    /// Read anew on each access and not kept, so the lookups follow whichever player data is
    /// current.
    /// </summary>
    private static PlayerData game => PlayerData.instance;

    /// <summary>
    /// At most one operand is not null, because each lookup checks actorType. The cast gives the
    /// unrelated types a common one, without which the chain would not compile.
    /// </summary>
    private object? subject => hero ?? npc ?? crafterData ?? itemTemplate ?? (object?)itemInstance;

    /// <summary>
    /// The name passes through Markup.Literal because the text around it carries markup of its own.
    /// </summary>
    private static string Staff(string name, int level, string calling) =>
        $"{Markup.Literal(name)}    Level: {level}  <i>{calling}</i>";
}
