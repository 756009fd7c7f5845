/*
 * Plays a sitting as a loop over an ordered list of habits, each of which returns whether it did
 * something. After every deed the search starts again from the top, so a habit gets its turn only
 * when those before it have nothing to do. The habits act through one IHands, which either presses
 * or applies the rules directly, and workshop, shop and outings share one Needs.
 */
namespace Brindlemark.Bot;

/// <summary>Plays one sitting: again and again it does the first thing of a list that there is to do.</summary>
public sealed class Routine
{
    private const int SECONDS_BETWEEN_LOOKS = 5;
    private const double SECONDS_BETWEEN_ROUNDS = 150;

    private readonly TestGame game;
    private readonly Sitting sitting;
    private readonly Reader reader;
    private readonly Needs needs = new();
    private readonly Func<bool>[] habits;
    private double nextRound;

    public Routine(TestGame game, Sitting sitting, Caution caution, bool presses)
    {
        (this.game, this.sitting, reader) = (game, sitting, new(game));
        IHands hands = presses ? new PressingHands(game, reader) : new RuleHands(game);
        var workshop = new Workshop(hands, needs, sitting);
        var shop = new Shopkeeping(hands, needs, sitting);
        var outings = new Outings(hands, needs, caution, sitting);
        var (care, treating, unpacking) = (new HeroCare(hands), new Treating(hands), new Unpacking(hands));
        // The order is the priority: moving a habit up lets it act before the ones it passes.
        habits =
        [
            LookRound, shop.CollectShelf, care.Dress, unpacking.OpenContainer, shop.MakeRoom,
            outings.Welcome, workshop.Collect, unpacking.FetchFromLocksmith, unpacking.EmptyStorage,
            shop.ServeCustomer, new Hiring(hands).Hire, new Errands(hands).Tend,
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
            // With 300 seconds left an idle player still waits for work; with fewer than 270 the
            // sitting ends.
            if (!wasBusy && sitting.SecondsToClosing < 0)
                break;
            // Time is passed here only after an idle look; after a deed the next look follows at
            // once.
            for (var i = 0; !wasBusy && i < SECONDS_BETWEEN_LOOKS; i++)
                game.RunFrame(1);
        }
        reader.Attend();
    }

    private bool DoSomething()
    {
        reader.Attend();
        needs.Reconsider();
        try
        {
            return habits.Any(habit => habit());
        }
        catch (Interruption)
        {
            // An interrupted habit counts as a deed, so the next pass comes without a wait and
            // begins with Attend.
            return true;
        }
    }

    private bool LookRound()
    {
        if (Clock.RealTime < nextRound)
            return false;
        // Set before the look, so that an interrupted one is not repeated on every pass but waits
        // for the next round. It starts at 0, which makes the first round due at once.
        nextRound = Clock.RealTime + SECONDS_BETWEEN_ROUNDS;
        return Do(() => reader.LookInto("menuMissions"));
    }
}
