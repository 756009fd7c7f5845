using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Staff;

/// <summary>One action that a hero knows; a name that the catalogue lacks has neither picture nor card.</summary>
public sealed class LearnedAction : DescribedRow
{
    private readonly Emblem imageAction;
    private HeroAction? action;

    public LearnedAction()
    {
        imageAction = Lead.Add(new Emblem());
        (OnClick, Lead.OnClick) = (ShowCard, ShowCard);
    }

    public void Setup(string actionName)
    {
        action = HeroClassDatabase.GetHeroActionByName(actionName);
        (Title.Text, imageAction.Icon) = (actionName, action?.displaySprite);
        Description.Text = action?.actionDescription.Replace("%CRLF%", "\n") ?? "";
    }

    private void ShowCard()
    {
        if (action is not null)
            QuickView.instance.Show(action);
    }
}
