/*
 * Brings a loaded roster back in line with the templates, changing the list and its customers in
 * place. Run first walks it from the end, dropping customers without a template name and repeated
 * particular persons, and fits the rest to their template. A second pass then settles status,
 * identity and portrait for everybody left, including customers whose template is gone, whom the
 * first pass leaves as they are.
 */
namespace Brindlemark.Game.Model.Trading;

/// <summary>
/// Mends the customers of a loaded game: names, faces, standing and profiles that the catalogue no longer allows.
/// </summary>
public static class RosterRepair
{
    private const int SHORTEST_UID = 10;

    private static readonly SocialStatusEnum[] CommonStatuses =
    [
        SocialStatusEnum.Criminal, SocialStatusEnum.LowerClass, SocialStatusEnum.WorkingClass,
        SocialStatusEnum.Merchant, SocialStatusEnum.UpperClass,
    ];

    public static void Run(List<NPC> roster)
    {
        var particularsMet = new HashSet<string>();
        // Going backwards, a removal doesn't shift the entries still to be visited. It also means
        // that of two copies of one person the later in the list stays.
        for (var i = roster.Count - 1; i >= 0; i--)
        {
            var npc = roster[i];
            if (string.IsNullOrEmpty(npc.templateName)
                || (npc.template is { isGeneric: false } && !particularsMet.Add(npc.templateName)))
                roster.RemoveAt(i);
            else if (npc.template is { isGeneric: true } kind)
                RepairGeneric(npc, kind, roster);
            else if (npc.template is { } person)
                RepairParticular(npc, person);
        }
        // Status comes before the portrait, because a face is judged against the status that the
        // customer ends up with.
        foreach (var npc in roster)
        {
            RepairStatus(npc);
            RepairIdentity(npc);
            RepairPortrait(npc);
            npc.Validate();
        }
    }

    private static void RepairGeneric(NPC npc, NPCTemplate kind, List<NPC> roster)
    {
        // Bearing the kind's own name means that this customer has not been given one yet. Gender
        // is settled first, as name and face depend on it.
        if (npc.name == kind.name)
        {
            if (npc.gender == Gender.neutral)
            {
                npc.gender = NPCTemplate.DrawGender();
                npc.PickANewPortrait();
            }
            npc.PickANewName();
        }
        if (kind.gender != Gender.neutral && npc.gender != Gender.male)
            npc.gender = kind.gender;
        // A Merchant (8) under a mask of 6 has a bit outside it and draws again. A status of 0
        // passes here and is left to RepairStatus.
        if (!npc.socialStatus.Fits(kind.socialStatus))
            npc.SetSocialStatus(kind.randomSocialStatus);
        // The count includes this customer, so only 2 or more means a shared face.
        if (roster.Count(other => other.spriteName == npc.spriteName) > 1)
            npc.PickANewPortrait();

        // A name without a blank, or with a first name that is not in the list, is kept.
        var blank = npc.name.IndexOf(' ');
        if (blank > 0 && NPCNameDatabase.GetFirstName(npc.name[..blank]) is { } first
            && !first.gender.Suits(npc.gender))
            npc.PickANewName();
    }

    private static void RepairParticular(NPC npc, NPCTemplate person)
    {
        npc.npcPortrait = person.npcPortrait;
        npc.gender = person.gender;
        npc.moodCycleLength = person.moodCycleLength;
        // This may be a mask of several statuses; RepairStatus draws a single one from it in the
        // second pass.
        npc.SetSocialStatus(person.socialStatus);
    }

    private static void RepairStatus(NPC npc)
    {
        var statuses = npc.socialStatus.Flags();
        if (statuses.Count > 1)
        {
            npc.SetSocialStatus(npc.template?.randomSocialStatus ?? RandomPick.From(statuses));
        }
        else if (statuses.Count == 0)
        {
            // No known flag is set, so there is nothing to choose from. A particular person keeps
            // the authored portrait even so.
            npc.SetSocialStatus(RandomPick.From(CommonStatuses));
            if (npc.template is not { isGeneric: false })
                npc.PickANewPortrait();
        }
    }

    private static void RepairIdentity(NPC npc)
    {
        if (npc.UID is not { Length: >= SHORTEST_UID })
            npc.UID = Guid.NewGuid().ToString();
        if (npc.template is not { } kind)
            return;
        // Replaces even a UID just made above: a particular person shares the template's.
        if (!kind.isGeneric)
            npc.UID = kind.UID;
        npc.discretion = kind.discretion;
        npc.buyTradingProfiles = Repaired(npc.buyTradingProfiles, kind.buyingProfiles, kind.buyingProfileCount);
        npc.sellTradingProfiles = Repaired(npc.sellTradingProfiles, kind.sellingProfiles, kind.sellingProfileCount);
    }

    private static List<string> Repaired(List<string> names, List<TradingProfile> offered, int count)
    {
        // Unknown profiles go first, so that the count shows the loss: with 2 wanted and 1 left,
        // the list is drawn afresh, not topped up.
        names.RemoveAll(name => NPCDatabase.GetTradingProfileByName(name) is null);
        return names.Count == count ? names : offered.RandomTradingProfileList(count);
    }

    private static void RepairPortrait(NPC npc)
    {
        // A sprite that the database doesn't know gives null, which is not true and so also leads
        // to a new portrait.
        if (npc.template is not { isGeneric: false }
            && NPCDatabase.GetGenderedSpriteByName(npc.spriteName)?.Suits(npc.gender, npc.socialStatus) != true)
            npc.PickANewPortrait();
    }
}
