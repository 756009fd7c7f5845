namespace Brindlemark.Game.Ui.Look;

/// <summary>Which icon, in which colours, stands for what.</summary>
public static class Roles
{
    public static readonly (string Group, (string Role, string Icon, Dye Dye)[] Roles)[] All =
    [
        ("Rooms", [
            ("Shelves", "shop", Dye.Awning), ("Crafters", "anvil-impact", Dye.Iron),
            ("Heroes", "battle-gear", Dye.Steel), ("Inventory", "knapsack", Dye.Leather),
            ("Missions", "scroll-quill", Dye.Paper), ("Journal", "bookmarklet", Dye.Copper),
            ("Codex", "secret-book", Dye.Magic), ("Options", "gears", Dye.Gold), ("Trading", "scales", Dye.Gold),
            ("Map", "treasure-map", Dye.Paper), ("Region", "compass", Dye.Gold), ("Help", "help", Dye.Sapphire),
            ("People", "dwarf-face", Dye.Copper)]),
        ("Purse", [
            ("Gold", "two-coins", Dye.Gold), ("Reputation", "laurel-crown", Dye.Leaf),
            ("Prestige", "trophy-cup", Dye.Gold), ("Experience", "round-star", Dye.Sapphire),
            ("Learning", "enlightenment", Dye.Gold), ("Goodwill", "shaking-hands", Dye.Copper),
            ("Personality", "drama-masks", Dye.Gold), ("Standing", "jewel-crown", Dye.Gold)]),
        ("Weapons and armour", [
            ("Bladed", "broadsword", Dye.Steel), ("Blunt", "flanged-mace", Dye.Iron),
            ("Staff", "wizard-staff", Dye.Timber), ("Ranged", "bow-arrow", Dye.Timber),
            ("Shield", "round-shield", Dye.Timber), ("Clothing", "robe", Dye.Cloth),
            ("Light", "leather-armor", Dye.Leather), ("Medium", "mail-shirt", Dye.Iron),
            ("Heavy", "breastplate", Dye.Steel), ("Assault", "lamellar", Dye.Ruby), ("Ring", "ring", Dye.Gold),
            ("Necklace", "gem-necklace", Dye.Jewel), ("Headpiece", "tiara", Dye.Jewel)]),
        ("Goods", [
            ("Healing", "round-potion", Dye.RedBrew), ("Antidote", "standing-potion", Dye.GreenBrew),
            ("Offensive", "potion-ball", Dye.PlumBrew), ("Enhancing", "square-bottle", Dye.BlueBrew),
            ("Scroll", "scroll-unfurled", Dye.Paper), ("Book", "spell-book", Dye.Magic),
            ("Food", "bread", Dye.Copper), ("Drink", "beer-stein", Dye.Gold),
            ("Container", "locked-chest", Dye.Timber), ("Unguent", "honeypot", Dye.Moss),
            ("Tool", "stone-crafting", Dye.Steel), ("Loot", "swap-bag", Dye.Leather),
            ("Junk", "broken-pottery", Dye.Copper), ("Artifact", "magic-lamp", Dye.Gold)]),
        ("Ingredients", [
            ("Leaf", "three-leaves", Dye.Leaf), ("Root", "plant-roots", Dye.Timber),
            ("Bark", "birch-trees", Dye.Bone), ("Fruit", "shiny-apple", Dye.Ruby), ("Grain", "wheat", Dye.Gold),
            ("Fungi", "mushroom", Dye.Cap), ("Wood", "wood-pile", Dye.Timber), ("Flower", "sunflower", Dye.Gold),
            ("Herb", "herbs-bundle", Dye.Leaf), ("Vegetable", "carrot", Dye.Fire),
            ("Hide", "animal-hide", Dye.Leather), ("Part", "claw", Dye.Bone), ("Bone", "jawbone", Dye.Bone),
            ("Meat", "meat", Dye.Ruby), ("Raw gem", "minerals", Dye.Sapphire), ("Cut gem", "emerald", Dye.Emerald),
            ("Ore", "ore", Dye.Stone), ("Metal", "metal-bar", Dye.Iron), ("Cloth", "rolled-cloth", Dye.Cloth),
            ("Binding", "sewing-string", Dye.Paper)]),
        ("Equipment slots", [
            ("Helmet", "visored-helm", Dye.Steel), ("Armor", "chest-armor", Dye.Steel),
            ("Right hand", "broadsword", Dye.Steel), ("Left hand", "round-shield", Dye.Timber),
            ("Hands", "gauntlet", Dye.Leather), ("Belt", "belt", Dye.Leather), ("Feet", "boots", Dye.Leather),
            ("Necklace", "gem-necklace", Dye.Jewel), ("Rings", "ring", Dye.Gold),
            ("Belt slots", "belt-buckles", Dye.Leather)]),
        ("Attributes", [
            ("Health", "hearts", Dye.Ruby), ("Armor", "chest-armor", Dye.Steel), ("Defense", "shield", Dye.Sapphire),
            ("Accuracy", "bullseye", Dye.Awning), ("Evade", "feather", Dye.Paper),
            ("Damage", "crossed-swords", Dye.Steel), ("Crit.Chance", "striking-splinter", Dye.Gold),
            ("Crit.Damage", "sword-wound", Dye.Ruby), ("Luck", "shamrock", Dye.Leaf),
            ("Initiative", "sprint", Dye.Gold), ("Speed", "wingfoot", Dye.Cloth), ("Stealth", "hood", Dye.Magic),
            ("Command", "rally-the-troops", Dye.Ruby), ("Attacks", "crossed-sabres", Dye.Steel),
            ("Defends", "shield-echoes", Dye.Cloth), ("Evades", "two-feathers", Dye.Paper),
            ("Actions", "rolling-energy", Dye.Sapphire), ("Life steal", "bleeding-heart", Dye.Blood),
            ("Gold bonus", "cash", Dye.Gold), ("XP bonus", "star-swirl", Dye.Sapphire)]),
        ("Harm and healing", [
            ("Fire", "flame", Dye.Fire), ("Frost", "snowflake-1", Dye.Frost),
            ("Shock", "focused-lightning", Dye.Shock), ("Breath", "dragon-breath", Dye.Emerald),
            ("Poison", "poison-bottle", Dye.Poison), ("Bleeding", "bleeding-wound", Dye.Blood),
            ("Poisoned", "death-juice", Dye.Poison), ("Stunned", "knocked-out-stars", Dye.Gold),
            ("Asleep", "night-sleep", Dye.Sapphire), ("Webbed", "web-spit", Dye.Bone),
            ("Frozen", "frozen-block", Dye.Frost), ("Healing", "heart-plus", Dye.Ruby),
            ("Burning", "small-fire", Dye.Fire), ("Bandage", "bandage-roll", Dye.Paper),
            ("Boosted", "armor-upgrade", Dye.Leaf), ("Weakened", "armor-downgrade", Dye.Ruby)]),
        ("Dialog pictures", [
            ("hourglass", "hourglass", Dye.Timber), ("skull", "death-skull", Dye.Bone),
            ("locked", "padlock", Dye.Gold), ("coin", "coins", Dye.Gold), ("newGame", "sunrise", Dye.Gold),
            ("coinIcon", "two-coins", Dye.Gold), ("hire crafter", "anvil", Dye.Iron),
            ("revive", "heart-wings", Dye.Ruby), ("exitDungeon", "wooden-door", Dye.Timber)]),
        ("Toasts", [
            ("XP", "round-star", Dye.Sapphire), ("save", "quill-ink", Dye.Paper),
            ("exclaim", "ringing-bell", Dye.Gold), ("gold bag", "swap-bag", Dye.Gold),
            ("storage", "wooden-crate", Dye.Timber), ("level-up", "upgrade", Dye.Leaf),
            ("bleeding", "bleeding-wound", Dye.Blood), ("poisoned", "death-juice", Dye.Poison),
            ("disarm traps", "wolf-trap", Dye.Iron), ("reputation", "laurel-crown", Dye.Leaf),
            ("abandoned", "broken-heart", Dye.Ruby), ("prestige", "trophy-cup", Dye.Gold),
            ("mood", "drama-masks", Dye.Gold), ("goodwill", "shaking-hands", Dye.Copper)]),
        ("Heroes at work", [
            ("Ready", "treasure-map", Dye.Paper), ("Under way", "hourglass", Dye.Timber),
            ("Complete", "check-mark", Dye.Leaf), ("Awaiting", "direction-signs", Dye.Timber),
            ("Way open", "open-gate", Dye.Timber), ("Way blocked", "closed-doors", Dye.Iron),
            ("Bad plan", "broken-shield", Dye.Ruby), ("Fallen", "death-skull", Dye.Bone),
            ("Leader", "crown", Dye.Gold), ("Trap", "wolf-trap", Dye.Iron), ("Locked", "padlock", Dye.Gold),
            ("Watch", "theater-curtains", Dye.Ruby)]),
    ];

    [KeptAcrossRuns]
    private static readonly Dictionary<string, Dye> UsualDyes = All.SelectMany(group => group.Roles)
        .DistinctBy(role => role.Icon).ToDictionary(role => role.Icon, role => role.Dye);

    /// <summary>The colours an icon has when nobody names any.</summary>
    public static Dye UsualDye(string icon) => UsualDyes.GetValueOrDefault(icon, Dye.Paper);
}
