/*
 * Holds wordings for refusals and failures that callers can hand to Request or RequestShowError.
 * They are plain English constants and are not keys: ShowError logs the text and puts it on the
 * label as it stands, without asking LocalizationManager. Being constants, they are copied into
 * the code that uses them when it is compiled, so another assembly must be rebuilt to see a
 * changed wording.
 */
namespace Brindlemark.Game.Ui.Frame;

public sealed partial class DisplayErrorMessage
{
    public const string CRAFTINGERROR_COLLECT_ITEM = "You must first collect the current item!";
    public const string CRAFTINGERROR_CRAFTER_ALREADY_WORKING = "Crafter is already working on an item!";
    public const string CRAFTINGERROR_MISSING_INGREDIENTS = "You do not have the required ingredients";
    public const string RECRUITHERO_MISSING_PERK = "You must choose a Perk for your hero";
    /// <summary>
    /// The same words as RECRUITCRAFTER_SHORT_NAME, but a constant of its own, so a change here
    /// leaves the crafter's text as it was.
    /// </summary>
    public const string RECRUITHERO_SHORT_NAME = "Please choose a longer name!";
    public const string RECRUITCRAFTER_DUPLICATE_NAME = "Crafter with that name already exists!";
    public const string RECRUITCRAFTER_SHORT_NAME = "Please choose a longer name!";
    public const string INVENTORY_NOT_ENOUGH_SPACE = "Not enough free space in inventory";
    public const string INVENTORY_NOT_ENOUGH_SPACE_RETURN = "Not enough space to return the item(s)";
    public const string PARTYSIZEERROR_TOO_MANY_PARTY_MEMBERS = "You have too many heroes in your party!";
    public const string PARTYSIZEERROR_NOT_ENOUGH_PARTY_MEMBERS = "You do not have enough heroes in your party!";
    public const string PARTYSIZEERROR_WEAK_LEADER = "Your Leader lacks the command skills for this size party!";
    public const string EQUIP_WHILE_HERO_IS_UNCONSCIOUS = "You cannot change equipment while unconscious!";
    /// <summary>
    /// HERO_MUST_RETURN_TO_TOWN and CHANGEBATTLEPLAN_WHILE_HERO_IS_QUESTING read the same. Change
    /// all three if they are to stay alike.
    /// </summary>
    public const string EQUIP_WHILE_HERO_IS_QUESTING = "You must first return to Town!";
    public const string EQUIP_HERO_QUEST_ITEM = "You cannot equip Quest items!";
    public const string CONSUME_WHILE_HERO_IS_UNCONSCIOUS = "You cannot consume items while unconscious!";
    public const string CONSUME_WHILE_HERO_IS_QUESTING = "You cannot consume items from your inventory while questing!";
    public const string HERO_MUST_RETURN_TO_TOWN = "You must first return to Town!";
    public const string LEARNSKILL_WHILE_HERO_IS_UNCONSCIOUS = "You cannot learn skills while unconscious!";
    public const string LEARNSKILL_WHILE_HERO_IS_QUESTING = "You cannot learn skills while questing!";
    public const string EXITING_DUNGEON_WHILE_QUESTING = "The party must first complete their current task!";
    public const string EXITING_DUNGEON_WHILE_UNCLAIMED = "Cannot exit until the current task is claimed!";
    public const string ACQUIREPERK_WHILE_CRAFTER_IS_CRAFTING = "You cannot acquire a Perk while crafting!";
    public const string ACQUIREPERK_WHILE_HERO_IS_QUESTING = "You cannot acquire a Perk while questing!";
    public const string CHANGEBATTLEPLAN_WHILE_HERO_IS_QUESTING = "You must first return to Town!";
    public const string CHANGEBATTLEPLAN_WHILE_HERO_IS_UNCONSCIOUS =
        "You cannot change your Battle Plan while unconscious!";
    public const string CHANGEBATTLEPLAN_NOT_ENOUGH_ACTIONPOINTS = "Not enough free Action Points!";
    public const string INVENTORY_CANNOT_SELL_QUEST_ITEM = "You cannot sell quest items!";
    /// <summary>
    /// Speaks of what lies inside a container, where the constant above speaks of the item itself.
    /// The discard pair further down is split in the same way and shares this wording.
    /// </summary>
    public const string INVENTORY_CANNOT_SELL_QUEST_ITEM_CONTAINER = "There is a quest item inside!";
    public const string INVENTORY_CANNOT_DISCARD_QUEST_ITEM = "You cannot discard quest items!";
    public const string INVENTORY_CANNOT_DISCARD_QUEST_ITEM_CONTAINER = "There is a quest item inside!";
    public const string HERO_CANNOT_LEVELUP_WHILE_QUESTING = "Hero cannot levelup while questing";
    public const string HERO_CANNOT_LEVELUP_WHILE_UNCONSCIOUS = "Hero cannot levelup while unconscious";
    public const string CRAFTER_CANNOT_LEVELUP_WHILE_CRAFTING = "Crafter cannot levelup while crafting";
    public const string NOT_ENOUGH_GOLD = "You do not have enough gold!";
    public const string CRAFTER_CLASS_NOT_AVAILABLE = "Class not yet available!";
    public const string SKILLS_ALREADY_KNOW_SKILL = "You already know that skill";
    public const string SKILLS_NOT_ENOUGH_LP = "Not enough Learning Points";
    public const string PERKS_ALREADY_KNOW_PERK = "You already have that perk";
    /// <summary>
    /// A pattern and not a finished message: the caller must fill {0}, as string.Format does,
    /// before it asks for the line. Nothing in ShowError fills it, so the braces would otherwise
    /// reach the label.
    /// </summary>
    public const string EQUIP_HERO_MISSING_SKILL = "<color=red>{0}</color>";
    public const string SHOP_FULL = "Shop is full!";
    public const string FILEOPERATION_ERRORWRITING =
        "There was a problem writing to the device. Please check the available space!";
    public const string FILEOPERATION_ERRORSAVING = "The previous save file process was interrupted! Recovering...";
    /// <summary>
    /// Only the start of a message. It ends in a colon and a space so that the details can be
    /// appended directly.
    /// </summary>
    public const string ADS_ERROR = "VIDEO Ads Error : ";
    /// <summary>
    /// Names the number of save slots in words, so it must be changed by hand if that number
    /// changes.
    /// </summary>
    public const string ALL_SAVE_SLOTS_USED = "All three save slots are in use. Delete a game first!";
}
