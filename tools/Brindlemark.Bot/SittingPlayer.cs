/*
 * Drives a shop game through one sitting with an ordered list of chores, each of which returns
 * whether it did anything. Play repeats DoSomething until the sitting is over. Each pass goes back
 * to the shop, reconsiders the needs and tries the chores from the top until one reports a deed,
 * so the order of the list is an order of precedence. One Needs object is shared by the workshop,
 * the shopkeeping and the outings, which is why it is refreshed before the chores run.
 */
namespace Brindlemark.Bot;

/// <summary>Plays one sitting: again and again it does the first thing of a list that there is to do.</summary>
public sealed class SittingPlayer
{
    private const int SECONDS_BETWEEN_LOOKS = 5;
    private const double SECONDS_BETWEEN_ROUNDS = 150;

    private readonly TestGame game;
    private readonly Sitting sitting;
    private readonly LessonReader reader;
    private readonly Needs needs = new();
    private readonly Func<bool>[] chores;
    private double nextRound;

    public SittingPlayer(TestGame game, Sitting sitting, Caution caution, bool presses)
    {
        (this.game, this.sitting, reader) = (game, sitting, new(game));
        IPlayerActions actions = presses ? new PressedActions(game, reader) : new RuleActions(game);
        var workshop = new Workshop(actions, needs, sitting);
        var shop = new Shopkeeping(actions, needs, sitting);
        var outings = new Outings(actions, needs, caution, sitting);
        var (care, treating, unpacking) = (new HeroCare(actions), new Treating(actions), new Unpacking(actions));
        chores =
        [
            LookRound, shop.CollectShelf, care.Dress, unpacking.OpenContainer, shop.MakeRoom,
            outings.ReadReport, workshop.Collect, unpacking.FetchFromLocksmith, unpacking.EmptyStorage,
            shop.ServeCustomer, new Hiring(actions).Hire, new MissionCare(actions).Tend,
            care.Revive, care.ClaimLevel, care.Train, care.Heal, care.FillBelt, treating.TreatHero,
            outings.LeadOn, outings.SendParty, workshop.ClaimLevel, workshop.Train, unpacking.HandToLocksmith,
            workshop.StartJob, treating.TreatCrafter, shop.FillShelf, shop.BuyShelf,
        ];
    }

    /// <summary>Plays until the time is up, or until nothing is left to do in the last minutes.</summary>
    public void Play(Action afterEachDeed)
    {
        while (!sitting.IsOver)
        {
            var wasBusy = DoSomething();
            afterEachDeed();
            // An idle pass ends the sitting early once SecondsToClosing has fallen below zero;
            // while there is still work, it goes on until IsOver.
            if (!wasBusy && sitting.SecondsToClosing < 0)
                break;
            // Only after an idle pass does time have to be passed here, in five frames of 1; after
            // a deed the next look follows at once.
            for (var i = 0; !wasBusy && i < SECONDS_BETWEEN_LOOKS; i++)
                game.RunFrame(1);
        }
        reader.ReturnToShop();
    }

    private bool DoSomething()
    {
        reader.ReturnToShop();
        needs.Reconsider();
        try
        {
            return chores.Any(chore => chore());
        }
        catch (Interruption)
        {
            // An interruption counts as a deed, so that Play starts again from the top of the list
            // without waiting.
            return true;
        }
    }

    private bool LookRound()
    {
        if (Clock.RealTime < nextRound)
            return false;
        // Set before the visits, so that an interruption on the way does not start the same round
        // again in the next pass.
        nextRound = Clock.RealTime + SECONDS_BETWEEN_ROUNDS;
        return Do(() =>
        {
            reader.VisitRoom("menuMissions");

            // The shelves are filled by the rules, without their screen, which a player would open all the time.
            if (Verdict.Stories.Any(story => !Verdict.IsTold(story)
                && story.requiredGameStates.Contains(GameState.Store) && story.conditions.AllHold()))
            {
                reader.VisitRoom("menuShelves");
            }
        });
    }
}
