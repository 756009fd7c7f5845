namespace Brindlemark.Testing;

// The parties that the monsters were fitted to, and what each must expect of its place's first group.
public sealed partial record FittingParty
{
    public static IReadOnlyList<FittingParty> All { get; } =
    [
        new("Old Clay Pit", 3, (100, 12), (100, 12),
        [
            new("Doorward", 1,
                "Kitchen Sword, Lid Shield, Patched Tunic, Brass Whistle",
                "",
                ""),
        ]),
        new("Bramble Toll", 6, (100, 37), (100, 37),
        [
            new("Doorward", 1,
                "Kitchen Sword, Lid Shield, Patched Tunic, Brass Whistle, Copper Ring, Felt Slippers, Straw Hat",
                "Natural Manners, Thick Skin, Bladework, Loud Voice",
                ""),
        ]),
        new("Eel Exchange", 11, (99, 33), (100, 22),
        [
            new("Doorward", 1,
                "Copper Shortsword, Lid Shield, Tin-Stud Vest, Brass Whistle, Copper Ring, Traveller's Boots, "
                + "Fingerless Gloves, Copper Pot Helm, Rope Belt",
                "Natural Manners, Thick Skin, Bladework, Loud Voice, Steady Feet, Strong Back, Door Slam",
                "Close the Door"),
            new("Hedgebow", 2,
                "Oak Bow, Soft Jerkin, Brass Whistle, Copper Ring, Traveller's Boots, Fingerless Gloves, Straw Hat, "
                + "Rope Belt",
                "Natural Manners, Read the Room, Fletcher's Eye, Loud Voice, Keep Moving, Sneak, Deeper Belt",
                "Two Arrows, Long Shot"),
        ]),
        new("Frogmother's Court", 15, (95, 48), (100, 12),
        [
            new("Doorward", 1,
                "Copper Shortsword, Lid Shield, Tin-Stud Vest, Brass Whistle, Copper Pot Helm, Quartz Ring, "
                + "Copper Greaves, Copper Gauntlets, Many-Pocket Belt",
                "Natural Manners, Thick Skin, Bladework, Loud Voice, Steady Feet, Strong Back, Door Slam, "
                + "Plate Sense, Louder Voice",
                "Close the Door"),
            new("Hedgebow", 2,
                "Oak Bow, Soft Jerkin, Brass Whistle, Straw Hat, Quartz Ring, Traveller's Boots, Fingerless Gloves, "
                + "Many-Pocket Belt",
                "Natural Manners, Read the Room, Fletcher's Eye, Loud Voice, Keep Moving, Sneak, Deeper Belt, "
                + "Quick Study, Hat Pinning",
                "Pin Their Hats, Two Arrows, Long Shot"),
            new("Poulticer", 2,
                "Reformed Broom, Tin-Stud Vest, Brass Whistle, Copper Pot Helm, Quartz Ring, Copper Greaves, "
                + "Copper Gauntlets, Many-Pocket Belt",
                "Natural Manners, Thick Skin, Lucky Socks, Stud Sense, Loud Voice, Stick Sense, Plan B, "
                + "Steady Feet, Deeper Belt, Quick Study, Bedside Manner",
                "Big Poultice, Stern Word, Poultice"),
        ]),
        new("The Goat Argument", 20, (60, 74), (95, 30),
        [
            new("Doorward", 1,
                "Bog Sword, Gate Shield, Toll Coat, Brass Whistle, Copper Pot Helm, Quartz Ring, Wader Boots, "
                + "Copper Gauntlets, Many-Pocket Belt",
                "Natural Manners, Thick Skin, Bladework, Loud Voice, Steady Feet, Strong Back, Door Slam, "
                + "Plate Sense, Louder Voice, Thicker Skin, Second Swing",
                "And Another, Close the Door"),
            new("Hedgebow", 2,
                "Reed Bow, Eel-Skin Coat, Brass Whistle, Straw Hat, Quartz Ring, Wader Boots, Fingerless Gloves, "
                + "Many-Pocket Belt",
                "Natural Manners, Read the Room, Fletcher's Eye, Loud Voice, Keep Moving, Sneak, Deeper Belt, "
                + "Quick Study, Hat Pinning, Second Swing",
                "And Another, Pin Their Hats, Two Arrows"),
            new("Poulticer", 2,
                "Punt Pole, Toll Coat, Brass Whistle, Copper Pot Helm, Quartz Ring, Wader Boots, Copper Gauntlets, "
                + "Many-Pocket Belt",
                "Natural Manners, Thick Skin, Lucky Socks, Stud Sense, Loud Voice, Stick Sense, Plan B, "
                + "Steady Feet, Deeper Belt, Quick Study, Bedside Manner, Thicker Skin, Plan C",
                "Big Poultice, Stern Word, Poultice"),
        ]),
        new("Page Zero", 50, (5, 98), (62, 70),
        [
            new("Doorward", 1,
                "Bull Hammer, Obsidian Shield, Kettle Cuirass, Opal Amulet, Kettle Helm, Opal Ring, "
                + "Kettle Sabatons, Kettle Gauntlets, Quartermaster's Belt",
                "Natural Manners, Thick Skin, Bladework, Loud Voice, Steady Feet, Strong Back, Door Slam, "
                + "Plate Sense, Louder Voice, Thicker Skin, Second Swing, Last Word, Bull Sense, "
                + "Seen It All, Knows Where It Hurts, The Bigger They Are",
                "Finish the Argument, And Another, Close the Door"),
            new("Hedgebow", 2,
                "Kettleback Longbow, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, "
                + "Forgehand Gloves, Quartermaster's Belt",
                "Natural Manners, Read the Room, Fletcher's Eye, Loud Voice, Keep Moving, Sneak, Deeper Belt, "
                + "Quick Study, Hat Pinning, Second Swing, Third Swing, "
                + "Seen It All, Knows Where It Hurts, The Bigger They Are, Soft Spots",
                "One for the Road, And Another, Pin Their Hats, Two Arrows, Long Shot"),
            new("Poulticer", 1,
                "Anvil Maul, Black-Button Coat, Opal Amulet, Ember Diadem, Opal Ring, Cinder Boots, "
                + "Forgehand Gloves, Quartermaster's Belt",
                "Natural Manners, Thick Skin, Lucky Socks, Stud Sense, Loud Voice, Stick Sense, Plan B, "
                + "Steady Feet, Deeper Belt, Quick Study, Bedside Manner, Thicker Skin, Plan C, "
                + "Seen It All, Knows Where It Hurts, A Pocket in the Pocket",
                "Big Poultice, Stern Word, Poultice"),
            new("Kettlewitch", 2,
                "Ironwood Staff, Chandelier Robe, Opal Amulet, Ember Diadem, Opal Ring, Felt Slippers, Silk Gloves, "
                + "Quartermaster's Belt",
                "Leather Sense, Natural Manners, Lucky Socks, Stick Sense, Plan B, Keep Moving, Deeper Belt, "
                + "Quick Study, Second Swing, Rolling Boil, Third Swing, "
                + "Seen It All, Knows Where It Hurts, The Bigger They Are, Small Change",
                "One for the Road, Thunder Clap, And Another, Cold Shoulder, Kettle Over, Sip of Theirs, Spark"),
            new("Haymaker", 1,
                "Slagback Cleaver, Bull Plate, Opal Amulet, Bull Helm, Opal Ring, Kettle Sabatons, "
                + "Kettle Gauntlets, Quartermaster's Belt",
                "Natural Manners, Thick Skin, Bluntness, Bare Knuckles, Steady Feet, Strong Back, Plate Sense, "
                + "Thicker Skin, Second Swing, Last Word, Stronger Back, Bull Sense, Third Swing, "
                + "Seen It All, Knows Where It Hurts, Both Arms",
                "One for the Road, Finish the Argument, And Another"),
        ]) { Quality = 60 },
    ];
}
