using Brindlemark.Game.Ui.Staff;

namespace Brindlemark.Game.Ui.Heroes;

// A hero who is let go takes everything worn along, so the player is asked twice.
public sealed partial class HeroDetailsView
{
    public void RequestDismiss()
    {
        if (hero.isOnExpedition)
        {
            DisplayErrorMessage.Request(DisplayErrorMessage.HERO_MUST_RETURN_TO_TOWN, Refusal.LONG);
            return;
        }

        var leaving = hero;
        Dismissal.AskTwice(
            this, "Dismiss Hero", Markup.Literal(leaving.heroName), () => currentHero == leaving, Dismiss);
    }

    private void Dismiss()
    {
        PlayerData.instance.heroes.Remove(hero);
        GameManager.instance.PopGameStateFromStack();
        (currentHero, isStale) = (null, false);
    }
}
