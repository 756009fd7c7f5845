namespace Brindlemark.Game.Model.Hiring;

/// <summary>The choices made so far for somebody to hire, and the hiring itself.</summary>
public sealed class Recruit(HireNewMode mode)
{
    public const int LONGEST_NAME = 24;
    public const float HIRE_REFUSAL_SECONDS = 1.2f;
    private const int SHORTEST_NAME = 2;

    public HireNewMode hireNewMode { get; } = mode;
    public List<Calling> Callings { get; } = Calling.AllOf(mode);
    public int selectedClassId { get; set; }

    /// <summary>-1 when every face is taken.</summary>
    public int selectedAvatarId { get; set; } =
        Enumerable.Range(0, AvatarDatabase.instance.avatarSprites.Count)
            .FirstOrDefault(id => !isAvatarSpriteInUse(id), -1);

    public int selectedSilhouetteId { get; private set; }
    public int currentPronouns { get; private set; }
    public Perk? chosenPerk { get; set; }
    public string Name { get; set => field = value.Trim().UppercaseFirst(); } = "";

    public Calling Calling => Callings[selectedClassId];
    public Pronouns Pronouns => AvatarDatabase.instance.pronounChoices[currentPronouns];
    public int Price =>
        hireNewMode == HireNewMode.Hero
            ? GameManager.instance.priceForNextHero
            : GameManager.instance.priceForNextCrafter;

    /// <summary>Only heroes' names count, whoever is being hired.</summary>
    public bool IsNameTaken => PlayerData.instance.HeroExistsWithName(Name);

    public List<Perk> PerksOnOffer =>
        hireNewMode == HireNewMode.Hero
            ? SkillDatabase.instance.startingHeroPerks
            : SkillDatabase.instance.startingCrafterPerks;

    /// <summary>Why the hire cannot be made as it stands.</summary>
    public Refusal? HiringRefusal =>
        chosenPerk is null ? new(DisplayErrorMessage.RECRUITHERO_MISSING_PERK)
        : Name.Length < SHORTEST_NAME ? new(DisplayErrorMessage.RECRUITHERO_SHORT_NAME)
        : selectedAvatarId < 0 ? new("Everybody in town already works for you!")
        : PlayerData.instance.gold < Price ? new(DisplayErrorMessage.NOT_ENOUGH_GOLD, HIRE_REFUSAL_SECONDS)
        : Calling.Refusal;

    public static bool isAvatarSpriteInUse(int id) =>
        PlayerData.instance.heroes.Exists(hero => hero.heroAvatarSpriteId == id)
        || PlayerData.instance.crafters.Exists(crafter => crafter.avatarSpriteId == id);

    public void ChangeSilhouette(int direction)
    {
        var count = SilhouetteDatabase.maxSilhouettes + 1;
        selectedSilhouetteId = (selectedSilhouetteId + direction + count) % count;
    }

    public void ChangePronouns() =>
        currentPronouns = (currentPronouns + 1) % AvatarDatabase.instance.pronounChoices.Count;

    /// <summary>Pays and hires; only for a recruit without a <see cref="HiringRefusal"/>.</summary>
    public void Hire()
    {
        var price = Price;
        SoundManager.instance.DoGoldComingIn();
        PlayerData.instance.gold -= price;
        if (hireNewMode == HireNewMode.Hero)
            AddNewHeroClass(chosenPerk!, price);
        else
            AddNewCrafterClass(chosenPerk!, price);
        MissionBoard.Assess();
    }

    private void AddNewCrafterClass(Perk perk, int price)
    {
        var crafter = new CrafterData(Calling.UID, Name)
        {
            avatarSpriteId = selectedAvatarId, silhouetteId = selectedSilhouetteId, pronouns = Pronouns.Clone(),
        };
        PlayerData.instance.crafters.Add(crafter);
        crafter.AcquireStartingPerk(perk);
        AnalyticsUtils.RecordHireCrafter(Calling.Name, price);
    }

    private void AddNewHeroClass(Perk perk, int price)
    {
        var heroClass = HeroClassDatabase.GetHeroClassByUID(Calling.UID)!;
        var hero = new HeroData(heroClass)
        {
            heroName = Name, heroAvatarSpriteId = selectedAvatarId, heroSilhouetteId = selectedSilhouetteId,
            pronouns = Pronouns.Clone(),
        };
        PlayerData.instance.heroes.Add(hero);
        hero.heroPerks.Add(new PerkAcquiredDetails(hero.uniqueUnitId, perk.uid, 1, "", ""));
        heroClass.AssignStartingEquipment(hero);
        hero.RecalculateHeroDetails(null, expireTimeEffects: false, returnExtraBeltItems: false);
        hero.currentHealth = hero.maxHealth;
        AnalyticsUtils.RecordHireNewHero(Calling.Name, selectedAvatarId, price);
    }
}
