namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The picture of each figure of a hero, by the words that lead its line.</summary>
public static class AttributeIcons
{
    public static Sprite? Of(string label) => Sprites.Parse(label switch
    {
        "HP" or "Max Health" => "hearts",
        "Accuracy" => "bullseye",
        "Damage" or "Damage Dealt" => "crossed-swords",
        "Defense" => "shield",
        "Evade" or "Attacks Evaded" => "feather",
        "Attacks" or "Atks per Rnd" => "crossed-sabres",
        "Defends" or "Defs per Rnd" => "shield-echoes",
        "Evades" => "two-feathers",
        "Crit.Chance" => "striking-splinter",
        "Crit.Damage" => "sword-wound",
        "Initiative" => "sprint",
        "XP Bonus" => "star-swirl",
        "Stealth" => "hood",
        "Speed" or "Speed Bonus" => "wingfoot",
        "Luck" => "shamrock",
        "Gold Bonus" => "cash",
        "Command" => "rally-the-troops",
        "Armor Rating" => "chest-armor",
        "Action Points" => "rolling-energy",
        "Learning Points" => "enlightenment",
        "Fire" => "flame",
        "Frost" => "snowflake-1",
        "Shock" => "focused-lightning",
        "Breath" => "dragon-breath",
        "Poison" => "poison-bottle",
        "Enemies Killed" => "death-skull",
        "Damage Taken" => "bleeding-wound",
        "Prestige" => "trophy-cup",
        "Expeditions Complete" => "treasure-map",
        "Expeditions Failed" => "broken-shield",
        "Hired" => "shaking-hands",
        _ => "round-star",
    });
}
