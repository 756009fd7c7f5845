/*
 * Fills the quick view's cards for customers: a person, the kind that the person is made from, the
 * list of kinds, and the bands of status, personality, goodwill and mood. Each Show passes Open a
 * focus type, a subject and a callback that fills the card. Facts on a person's card lead on to
 * the band cards, and the picture leads to the kind. On that last path ShowKindOf notes the
 * person's portrait in borrowedPortraits, where PortraitOf finds it for the kind's card and for
 * the list.
 */
namespace Brindlemark.Game.Ui.Inspector;

public sealed partial class QuickView
{
    public const string NAMED_NPCS = "<b>Named NPCs:</b>";
    public const string GENERIC_NPCS = "<b>Generic NPCs:</b>";

    private static Sprite? spriteDictionary => Sprites.Parse("dwarf-face");

    // A kind of customer without a portrait shows that of the customer from whose card the player came last.
    private readonly Dictionary<NPCTemplate, Sprite?> borrowedPortraits = [];

    public void Show(NPC npc) => Open(QuickViewFocusType.NPC, npc, () =>
    {
        // May be null: the subtitle then ends after "NPC - ", the body is empty and the picture
        // leads nowhere. Otherwise "Random" is cut from the name, so "RandomFarmer" would read
        // "NPC - Farmer".
        var template = npc.template;
        SetHeader(
            npc.npcPortrait, npc.displayName, $"NPC - {template?.name.Replace("Random", "").Trim()}",
            $"{Standing(npc.socialStatus)}  {npc.personality.colorNameString}",
            $"Level: {npc.level}  XP:{npc.experiencePoints:N0} ({npc.levelProgress:N0}/{npc.levelXPNeeded:N0})");
        if (template is not null)
            headerImageClickCallback = () => ShowKindOf(npc, template);
        SetBody(template?.displayDescription ?? "");
        AddHeading("Details:");
        AddFact("Gender:", npc.gender == Gender.male ? "Male" : "Female");
        AddFact("Current Mood:", HagglingSystem.ColoredMoodString(npc.mood), () => Show(npc.moodRange));
        // The person carries the range of the current mood but the base mood only as a value, so
        // its range is looked up when the fact is clicked.
        AddFact("Base Mood:", HagglingSystem.ColoredMoodString(npc.baseMood),
            () => Show(HagglingSystem.GetMood(npc.baseMood)));
        AddFact("Goodwill:", npc.goodwillRange.colorNameValueString(npc.goodwill), () => Show(npc.goodwillRange));
        AddFact("Discretion:", $"{npc.discretion}");
        AddFact("Gold:", BrindlemarkUtils.AmountToLocalFormat(npc.gold));
        if (isDeveloperMode)
            AddFact("Sprite:", npc.spriteName);
        AddProfiles("Sells:", npc.sellingProfiles);
        AddProfiles("Buys:", npc.buyingProfiles);
        AddFact("Last Visit:", npc.lastVisitRelativeTime);
        AddFact("Trades:", $"{npc.tradeCount}");
    });

    public void Show(NPCTemplate template) => Open(QuickViewFocusType.NPCTemplate, template, () =>
    {
        // People of a generic kind are named at random, so the title says so in place of a name.
        SetHeader(
            PortraitOf(template), template.isGeneric ? "Generic NPC - Randomly Named" : template.NPCName,
            "NPC Definition",
            $"{Standing(template.socialStatus)}  {HagglingSystem.GetPersonality(template.personality).colorNameString}",
            $"NPC Starting Level: {template.startingLevel}");

        AddHeading("Details:");
        // How many the player's game holds against the most allowed, as in 2/5.
        AddFact("Instances:", $"{PlayerData.instance.countOfNPCTemplate(template.UID)}/{template.maxInstancesOfType}");
        // Unlike a person, a kind may leave the gender open, and other values than the two read
        // "Either".
        AddFact("Gender:", template.gender switch { Gender.male => "Male", Gender.female => "Female", _ => "Either" });
        AddFact("Mood:", HagglingSystem.ColoredMoodString(template.baseMood));
        AddFact("Mood Cycle:", $"{template.moodCycleLength}");
        AddFact("Discretion:", $"{template.discretion}");
        AddFact("Starting Gold:", $"{template.gold:N0} ({template.minGold:N0}-{template.maxGold:N0})");
        AddProfiles("Selling:", template.sellingProfiles);
        AddProfiles("Buying:", template.buyingProfiles);

        AddHeading("Appearance Conditions");
        AddFact("Ruzizu Reputation:", $"({template.minRuzizuReputation}-{template.maxRuzizuReputation})");
        AddFact("Trade Count:", $">={template.minTradeCount}");
        AddFact("Min Crafter Level:", $"{template.minCrafterLevel}");
        AddFact("Min Hero Level:", $"{template.minHeroLevel}");
        template.appearanceConditions.ForEach(condition => AddText($"<i>{condition.name}</i>"));
        if (isDeveloperMode)
            AddActionButton("NPC Dictionary", Tone.Teal, ShowNPCList);
    });

    /// <summary>Every kind of customer, met or not; a help for developers.</summary>
    public void ShowNPCList() => Open(QuickViewFocusType.NPCList, "", () =>
    {
        var templates = NPCDatabase.instance.npcTemplates;
        SetHeader(spriteDictionary, "NPC Dictionary", "Game Configuration", $"{templates.Count} NPCs");
        // The two filters are opposites, so each kind is listed in exactly one of the sections.
        AddSection(NAMED_NPCS, templates.Where(template => !template.isGeneric), AddEntry);
        AddSection(GENERIC_NPCS, templates.Where(template => template.isGeneric), AddEntry);

        void AddEntry(NPCTemplate template)
        {
            var game = PlayerData.instance;
            var title = template.isGeneric ? template.name : template.NPCName;
            // A named kind stands for one person, who is found under the kind's own UID. A generic
            // kind may have many, so none is looked up and its link opens the kind. So does that
            // of a named customer whom the lookup doesn't find.
            var person = template.isGeneric ? null : game.GetNPCByUID(template.UID);
            AddLink(
                PortraitOf(template),
                game.countOfNPCTemplate(template.UID) > 0 ? title : $"<color=grey>{title}</color>", "",
                person is null ? () => Show(template) : () => Show(person));
        }
    });

    public void Show(SocialStatus status) => Open(QuickViewFocusType.SocialSatus, status, () => DescribeBand(
        status.displaySprite, GUITheme.instance.spritePersonality, status.name, "Social Status", "",
        status.description));

    public void Show(Personality personality) => Open(QuickViewFocusType.Personality, personality, () => DescribeBand(
        personality.displaySprite, GUITheme.instance.spritePersonality, personality.name, "Personality Type", "",
        personality.description));

    public void Show(GoodwillRange band) => Open(QuickViewFocusType.Goodwill, band, () => DescribeBand(
        band.displaySprite, GUITheme.instance.spriteGoodwill, band.name, "Goodwill Level",
        $"Goodwill: {band.minRange} to {band.maxRange}", band.description));

    public void Show(MoodRange band) => Open(QuickViewFocusType.Mood, band, () => DescribeBand(
        band.displaySprite, GUITheme.instance.spriteMood, band.name, "Mood Range",
        $"Mood: {band.minRange} to {band.maxRange}", band.description));

    /// <summary>
    /// Parts the word for reading: a value "UpperClass" would become "Upper Class", and one without
    /// "Class" stays as it is.
    /// </summary>
    private static string Standing(SocialStatusEnum status) => $"{status}".Replace("Class", " Class");

    /// <summary>
    /// A borrowed portrait comes first, even before the kind's own. A null at any step, a borrowed
    /// one included, falls through to the next, and the database's missing sprite is the last
    /// resort.
    /// </summary>
    private Sprite? PortraitOf(NPCTemplate template) =>
        borrowedPortraits.GetValueOrDefault(template) ?? template.npcPortrait ?? NPCDatabase.instance.missingSprite;

    private void ShowKindOf(NPC npc, NPCTemplate template)
    {
        // Noted before the card opens, so that PortraitOf finds it while the card is filled. A
        // later visit from another person of the same kind replaces it. Named kinds are left out
        // and keep their own portrait.
        if (template.isGeneric)
            borrowedPortraits[template] = npc.npcPortrait;
        Show(template);
    }

    private void AddProfiles(string heading, List<TradingProfile> profiles)
    {
        // Returning here keeps a heading from standing over nothing.
        if (profiles.Count == 0)
            return;
        AddHeading(heading);
        // Descriptions that end in a full stop would be joined as "Swords., Axes."; the
        // replacement makes that "Swords. Axes."
        AddText($"<color=yellow>{profiles.ToDisplayString().Replace(".,", ".")}</color>");
    }

    /// <summary>
    /// A band without a sprite of its own gets the usual one for its type. The range goes into the
    /// header's price field, and is empty for status and personality, which have no range.
    /// </summary>
    private void DescribeBand(Sprite? own, Sprite? usual, string title, string type, string range, string description)
    {
        SetHeader(own ?? usual, title, type, price: range);
        SetBody(description);
    }
}
