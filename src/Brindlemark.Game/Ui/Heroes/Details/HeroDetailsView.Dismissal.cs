using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

// A hero who is let go takes everything worn along, so the player is asked twice.
public sealed partial class HeroDetailsView
{
    public void RequestDismiss()
    {
        if (DismissalRules.DismissalRefusal(hero) is { } refusal)
        {
            refusal.Show();
            return;
        }

        var leaving = hero;
        Dismissal.AskTwice(
            this, "Dismiss Hero", Markup.Literal(leaving.heroName), () => currentHero == leaving, Dismiss);
    }

    private void Dismiss()
    {
        DismissalRules.Dismiss(hero);
        GameManager.instance.Leave(GameState.HeroDetails);
        (currentHero, isStale) = (null, false);
    }
}
