/*
 * Holds one hire in the making, from the first choice to payment. The hiring mode fixes the list
 * of callings, the price and the perks on offer. Callers change the choices, ask Refusal, which
 * reports only the first obstacle in its order of tests, and call Hire once it is null. Hire
 * itself checks nothing again: it takes the gold and then builds either a crafter or a hero.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>The choices made so far for somebody to hire, and the hiring itself.</summary>
public sealed class Recruit(HireNewMode mode)
{
    public const int LONGEST_NAME = 24;
    private const int SHORTEST_NAME = 2;
    private const float CHOICE_REFUSAL_SECONDS = 1.5f;
    private const float HIRE_REFUSAL_SECONDS = 1.2f;

    public HireNewMode Mode { get; } = mode;
    /// <summary>
    /// Built once with this object, so the hired counts and refusals in it are those of that
    /// moment.
    /// </summary>
    public List<Calling> Callings { get; } = Calling.AllOf(mode);
    public int CallingId { get; set; }

    /// <summary>-1 when every face is taken.</summary>
    public int AvatarId { get; set; } =
        Enumerable.Range(0, AvatarDatabase.instance.avatarSprites.Count)
            .FirstOrDefault(id => !isAvatarSpriteInUse(id), -1);

    public int SilhouetteId { get; private set; }
    public Pronouns Pronouns { get; private set; } = AvatarDatabase.instance.pronounChoices[0];
    public Perk? Perk { get; set; }
    /// <summary>
    /// Stored trimmed, so spaces do not help to reach the shortest length: " a " counts as one
    /// character.
    /// </summary>
    public string Name { get; set => field = value.Trim().UppercaseFirst(); } = "";

    /// <summary>
    /// CallingId is a position in Callings, not a uid, and must stay within the list or this
    /// throws.
    /// </summary>
    public Calling Calling => Callings[CallingId];
    public int Price =>
        Mode == HireNewMode.Hero ? GameManager.instance.priceForNextHero : GameManager.instance.priceForNextCrafter;

    /// <summary>Only heroes' names count, whoever is being hired.</summary>
    public bool IsNameTaken => PlayerData.instance.HeroExistsWithName(Name);

    public List<Perk> PerksOnOffer =>
        Mode == HireNewMode.Hero
            ? SkillDatabase.instance.startingHeroPerks
            : SkillDatabase.instance.startingCrafterPerks;

    /// <summary>Why the hire cannot be made as it stands, and for how long to say so.</summary>
    public (string Text, float Seconds)? Refusal =>
        Perk is null ? (DisplayErrorMessage.RECRUITHERO_MISSING_PERK, CHOICE_REFUSAL_SECONDS)
        : Name.Length < SHORTEST_NAME ? (DisplayErrorMessage.RECRUITHERO_SHORT_NAME, CHOICE_REFUSAL_SECONDS)
        : AvatarId < 0 ? ("Everybody in town already works for you!", CHOICE_REFUSAL_SECONDS)
        : PlayerData.instance.gold < Price ? (DisplayErrorMessage.NOT_ENOUGH_GOLD, HIRE_REFUSAL_SECONDS)
        : Calling.Refusal != "" ? (Calling.Refusal, HIRE_REFUSAL_SECONDS)
        : null;

    /// <summary>
    /// Heroes and crafters draw on the same faces, so both rosters are searched.
    /// </summary>
    public static bool isAvatarSpriteInUse(int id) =>
        PlayerData.instance.heroes.Exists(hero => hero.heroAvatarSpriteId == id)
        || PlayerData.instance.crafters.Exists(crafter => crafter.avatarSpriteId == id);

    public void ChangeSilhouette(int direction)
    {
        // Ids run from 0 to maxSilhouettes inclusive, hence the extra one. Adding count keeps the
        // remainder from going negative: with 5 silhouettes, stepping back from 0 gives (0 - 1 +
        // 5) % 5 = 4, and forward from 4 gives 10 % 5 = 0.
        var count = SilhouetteDatabase.maxSilhouettes + 1;
        SilhouetteId = (SilhouetteId + direction + count) % count;
    }

    public void ChangePronouns()
    {
        var choices = AvatarDatabase.instance.pronounChoices;
        // Wraps from the last choice to the first. A value not in the list has index -1 and so
        // also moves to the first.
        Pronouns = choices[(choices.IndexOf(Pronouns) + 1) % choices.Count];
    }

    /// <summary>Pays and hires; only for a recruit without a <see cref="Refusal"/>.</summary>
    public void Hire()
    {
        // Read once, so the sum paid and the sum recorded agree even if the price moves with the
        // new hire.
        var price = Price;
        SoundManager.instance.DoGoldComingIn();
        PlayerData.instance.gold -= price;
        if (Mode == HireNewMode.Hero)
            HireHero(Perk!, price);
        else
            HireCrafter(Perk!, price);
    }

    private void HireCrafter(Perk perk, int price)
    {
        // The pronouns are cloned because the chosen object belongs to the shared list in
        // AvatarDatabase.
        var crafter = new CrafterData(Calling.UID, Name)
        {
            avatarSpriteId = AvatarId, silhouetteId = SilhouetteId, pronouns = Pronouns.Clone(),
        };
        PlayerData.instance.crafters.Add(crafter);
        crafter.AcquireStartingPerk(perk);
        // Announced only after the crafter is on the roster with the perk, so the list redraws
        // from finished data.
        CraftersList.RefreshCraftersList?.Invoke();
        AnalyticsUtils.RecordHireCrafter(Calling.Name, price);
    }

    private void HireHero(Perk perk, int price)
    {
        var heroClass = HeroClassDatabase.GetHeroClassByUID(Calling.UID)!;
        var hero = new HeroData(heroClass)
        {
            heroName = Name, heroAvatarSpriteId = AvatarId, heroSilhouetteId = SilhouetteId,
            pronouns = Pronouns.Clone(),
        };
        PlayerData.instance.heroes.Add(hero);
        hero.heroPerks.Add(new PerkAcquiredDetails(hero.uniqueUnitId, perk.uid, 1, "", ""));
        heroClass.AssignStartingEquipment(hero);
        // Follows the perk and the equipment so that both can count. Health is set afterwards, to
        // fill it to the recalculated maximum.
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
        hero.currentHealth = hero.maxHealth;
        HeroesList.RefreshList?.Invoke(true);
        AnalyticsUtils.RecordHireNewHero(Calling.Name, AvatarId, price);
    }
}
