/*
 * Hands a reward's experience and prestige to the heroes, crafters or customers that its scope
 * names. TeachReceivers picks the group, and the Teach methods work out one share through
 * ExperienceEach and PrestigeEach, add it to each receiver and, except for customers, show a
 * message. Scopes that split divide the amount by the head count; the others give everyone the
 * full amount. Where the group is empty, no case matches or no loop runs, so nothing is paid and
 * nothing is divided by zero.
 */
using static Brindlemark.Game.Model.Missions.RewardScope;
using static Brindlemark.Game.Ui.Frame.FloatingIconText;

namespace Brindlemark.Game.Model.Missions;

// Who gets the experience and the prestige. Those who have left get nothing, and their shares lapse.
public sealed partial class MissionReward
{
    /// <summary>
    /// In these formats {0} is the amount and {1}, where present, the name, whatever their order in
    /// the text. Announce passes both, and string.Format ignores an argument that the format does
    /// not use.
    /// </summary>
    public const string ALL_CRAFTERS_RECEIVE_XP = "All crafters receive {0} XP!";
    public const string ALL_HEROES_RECEIVE_XP = "All heroes receive {0} XP!";
    public const string PARTY_RECEIVES_XP = "Party receives {0} XP!";
    public const string EXPERIENCE_AWARDED_TO_TARGET = "{0} XP awarded to {1}";
    public const string PRESTIGE_AWARDED_TO_TARGET = "{1} receives +{0} prestige";
    public const string PARTYMEMBERS_RECEIVE_PRESITGE = "Party receives {0} prestige!";
    public const string ALL_HEROES_RECEIVE_PRESITGE = "Heroes receive {0} prestige!";

    /// <summary>
    /// Rests on the declaration order of RewardScope: a scope counts as split when it is
    /// AmongAllCrafters or stands after it, so moving or inserting members there changes payouts.
    /// </summary>
    private bool isSplit => rewardScope >= AmongAllCrafters;

    private static void Teach(IEnumerable<HeroData> heroes, int experience, int prestige)
    {
        foreach (var hero in heroes)
        {
            hero.IncrementExperience(experience, prohibitDeferring: false);
            if (prestige > 0)
                hero.prestigePoints += prestige;
        }
    }

    private static void Announce(int sprite, string format, int amount, string name = "")
    {
        if (amount > 0)
            ShowFloatingIconText(sprite, string.Format(format, $"{amount:N0}", Markup.Literal(name)));
    }

    private void TeachReceivers(List<MissionActorDetails> actors)
    {
        switch (rewardScope)
        {
            // Looks at the first actor only; if that one has no hero, nobody else steps in.
            // LeadCrafter below instead takes the first actor who has a crafter.
            case LeadHero when actors is [{ hero: { } hero }, ..]:
                Teach([hero], rewardExperience, rewardPrestige);
                Announce(XP_SPRITE, EXPERIENCE_AWARDED_TO_TARGET, rewardExperience, hero.heroName);
                Announce(PRESTIGE_SPRITE, PRESTIGE_AWARDED_TO_TARGET, rewardPrestige, hero.heroName);
                break;
            case AllHeroes or AmongAllHeroes when game.heroCount > 0:
                TeachAllHeroes();
                break;
            case AllPartyMembers or AmongAllPartyMembers when actors.Exists(actor => actor.hero is not null):
                TeachParty(actors);
                break;
            case LeadCrafter when actors.Find(actor => actor.crafterData is not null) is { crafterData: { } crafter }:
                crafter.IncrementExperience(rewardExperience);
                Announce(XP_SPRITE, EXPERIENCE_AWARDED_TO_TARGET, rewardExperience, crafter.crafterName);
                break;
            case AllCrafters or AmongAllCrafters when game.crafterCount > 0:
                TeachAllCrafters();
                break;
            case AllNPCs or AmongAllNPCs:
                TeachCustomers(game.npcs, game.npcs.Count);
                break;
            case AllParticipatingNPCs or AmongAllParticipatingNPCs:
                // The divisor counts actors without an NPC as well. With 100 experience and four
                // actors, one of them without an NPC, three customers get 25 each.
                TeachCustomers(actors.Select(actor => actor.npc).OfType<NPC>(), actors.Count);
                break;
        }
    }

    private void TeachAllHeroes()
    {
        var (experience, prestige) = (ExperienceEach(game.heroCount), PrestigeEach(game.heroCount));
        Teach(game.heroes, experience, prestige);
        ShowFloatingIconText(XP_SPRITE, string.Format(ALL_HEROES_RECEIVE_XP, experience));
        Announce(PRESTIGE_SPRITE, ALL_HEROES_RECEIVE_PRESITGE, prestige);
    }

    private void TeachParty(List<MissionActorDetails> actors)
    {
        // Lifts a share that rounds to 0 up to 1, but keeps 0 when there is no experience to give:
        // 1 among four is 0.25, rounds to 0 and becomes 1.
        var experience = Math.Max(ExperienceEach(actors.Count), Math.Min(rewardExperience, 1));
        var prestige = PrestigeEach(actors.Count);
        Teach(actors.Select(actor => actor.hero).OfType<HeroData>(), experience, prestige);
        Announce(PRESTIGE_SPRITE, PARTYMEMBERS_RECEIVE_PRESITGE, prestige);
        Announce(XP_SPRITE, PARTY_RECEIVES_XP, experience);
    }

    private void TeachAllCrafters()
    {
        var experience = ExperienceEach(game.crafterCount);
        game.crafters.ForEach(crafter => crafter.IncrementExperience(experience));
        ShowFloatingIconText(XP_SPRITE, string.Format(ALL_CRAFTERS_RECEIVE_XP, experience), true, true);
    }

    private void TeachCustomers(IEnumerable<NPC> customers, int shares)
    {
        foreach (var customer in customers)
            customer.experiencePoints += ExperienceEach(shares);
    }

    /// <summary>
    /// The cast keeps the fraction for rounding, so the shares need not add up to the reward: 11
    /// among four is 2.75, which gives 3 each and 12 in all.
    /// </summary>
    private int ExperienceEach(int shares) =>
        isSplit ? Maths.RoundToInt((float)rewardExperience / shares) : rewardExperience;

    /// <summary>
    /// Whole division drops the remainder, but a split prestige never falls below 1 each: 11 among
    /// four gives 2, and 3 among five gives 1.
    /// </summary>
    private int PrestigeEach(int shares) =>
        isSplit && rewardPrestige > 0 ? Math.Max(1, rewardPrestige / shares) : rewardPrestige;
}
