using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Tests;

public class HiringTests
{
    private static PlayerData Player => PlayerData.instance;

    [Fact]
    public void A_crafter_is_hired_as_chosen_for_exactly_the_price_and_is_there_after_a_restart()
    {
        using var game = TestGame.Start();
        Player.gold = GameManager.instance.priceForNextCrafter;
        ChooseNewHeroWindow.ChooseNewCrafer!();
        game.Click("Class1");
        game.Click("Avatar7");
        game.Click("Pronouns");
        game.Click("PreviousSilhouette");
        game.Type("NameField", "osk {0} <b>");
        ChoosePerk(game);
        game.Click("navForward");

        Assert.Equal((GameState.MainMenu, 0), (GameManager.instance.gameState, Player.gold));
        game.Restart();
        var hired = Player.crafters[^1];
        Assert.Equal(("Osk {0} <b>", "Tailor", 7),
            (hired.crafterName, hired.crafterTemplate.crafterName, hired.avatarSpriteId));
        Assert.Equal(("she", SilhouetteDatabase.maxSilhouettes), (hired.pronouns.subjectPronoun, hired.silhouetteId));
        Assert.Equal(SkillDatabase.instance.startingCrafterPerks[0], Assert.Single(hired.perks).perk);
    }

    [Fact]
    public void Correcting_the_first_letter_of_a_name_leaves_the_second_small()
    {
        using var game = TestGame.Start();
        ChooseNewHeroWindow.ChooseNewCrafer!();
        game.Click("NameField");
        game.Stage.Type("bella");
        game.PressKey(Key.Home);
        game.PressKey(Key.Delete);
        game.Stage.Type("d");

        Assert.Equal("Della", ((TextField)game.Find("NameField")).Text);
    }

    [Theory]
    [InlineData("Class0", "Osk", false, 9999, "You must choose a Perk for your hero")]
    [InlineData("Class0", "O ", true, 9999, "Please choose a longer name!")]
    [InlineData("Class0", "Osk", true, 1, "You do not have enough gold!")]
    [InlineData("Class2", "Osk", true, 9999, "Class not yet Available")]
    public void A_refused_hire_costs_nothing_and_keeps_the_window(
        string tile, string name, bool hasPerk, int gold, string refusal)
    {
        using var game = TestGame.Start();
        Player.gold = gold;
        ChooseNewHeroWindow.ChooseNewCrafer!();
        if (tile != "Class0")
            game.Click(tile);
        game.Type("NameField", name);
        if (hasPerk)
            ChoosePerk(game);
        game.Click("navForward");

        Assert.Equal(refusal, game.Text("ErrorLine"));
        Assert.Equal((GameState.ChooseNewCrafter, gold, 1),
            (GameManager.instance.gameState, Player.gold, Player.crafters.Count));
    }

    [Fact]
    public void A_name_of_a_hero_hides_the_forward_button_and_a_face_in_use_cannot_be_chosen()
    {
        using var game = TestGame.Start();
        Player.gold = 9999;
        Player.crafters[0].avatarSpriteId = 0;
        game.AddHero("Hilda").heroAvatarSpriteId = 1;
        ChooseNewHeroWindow.ChooseNewCrafer!();
        game.Type("NameField", "hILDA");
        Assert.Equal((true, false), (game.IsShown("NameTaken"), game.IsShown("navForward")));

        game.Type("NameField", "Hildur");
        game.Click("Avatar1");
        ChoosePerk(game);
        game.Click("navForward");
        Assert.Equal(2, Player.crafters[^1].avatarSpriteId);
    }

    [Theory]
    [InlineData(59, 60)]
    [InlineData(60, 60)]
    public void The_last_free_face_is_brought_into_view_and_without_one_nobody_is_hired(int employed, int after)
    {
        using var game = TestGame.Start();
        while (Player.crafters.Count < employed)
            game.Employ("Tailor").avatarSpriteId = Player.crafters.Count - 1;
        Player.gold = GameManager.instance.priceForNextCrafter;
        ChooseNewHeroWindow.ChooseNewCrafer!();
        game.Type("NameField", "Osk");
        ChoosePerk(game);
        Assert.Equal(employed < after, game.Find("Avatar59").WorldRect.Bottom < Painter.BAR_TOP);

        game.Click("navForward");
        Assert.Equal(after, Player.crafters.DistinctBy(crafter => crafter.avatarSpriteId).Count());
        Assert.Equal(after, Player.crafters.Count);
    }

    [Fact]
    public void The_back_key_leaves_the_name_field_first_and_the_window_only_then()
    {
        using var game = TestGame.Start();
        ChooseNewHeroWindow.ChooseNewCrafer!();
        game.Click("NameField");
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.ChooseNewCrafter, GameManager.instance.gameState);
        game.PressKey(Key.Escape);
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    [Fact]
    public void A_recruited_hero_is_dressed_skilled_and_in_full_health()
    {
        using var game = TestGame.Start();
        Player.gold = 9999;
        ChooseNewHeroWindow.ChooseNewHero!();
        game.Type("NameField", "Maribel");
        ChoosePerk(game);
        game.Click("navForward");

        var hero = Assert.Single(Player.heroes);
        Assert.Equal((4, hero.maxHealth, 0),
            (hero.usedEquipmentSlotCount, hero.currentHealth, hero.learningPointsAvailable));
        Assert.True(hero.HasSkill("Stud Sense", false)
            && BrindlemarkUtils.IsHeroBattlePlanValid(hero.currentBattlePlan));
    }

    [Fact]
    public void The_perk_chooser_leaves_out_perks_by_name_or_uid_and_the_back_key_gives_no_answer()
    {
        using var game = TestGame.Start();
        var perks = SkillDatabase.instance.startingCrafterPerks[..3];
        List<Perk> answers = [];
        ChoosePerkWindow.ChoosePerk!("Choose Perk", [perks[0].perkName, perks[1].uid], perks, answers.Add);
        game.Click("ChooseAction_0");
        Assert.False(game.IsShown("ChooseAction_1"));

        game.PressKey(Key.Escape);
        Assert.Equal([perks[2]], answers);
        Assert.Equal(GameState.MainMenu, GameManager.instance.gameState);
    }

    private static void ChoosePerk(TestGame game)
    {
        game.Click("ChoosePerk");
        game.Click("ChooseAction_0");
    }
}
