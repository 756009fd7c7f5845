using Brindlemark.Game.Ui.Inspector;

namespace Brindlemark.Game.Ui.Crafters;

/// <summary>An empty bench with a price on it: the offer to hire somebody.</summary>
public sealed class NewHireItem : Node
{
    private readonly Picture icon;
    private readonly ThemedText textName;
    private readonly Amount textPrice;
    private readonly RoundButton actionButton;

    private Action? clickSimpleCallBack;
    private Action<string>? clickStringParamCallBack;

    public NewHireItem()
    {
        Height = 220;
        Add(new Pressable { OnClick = HireNewMouseClick, Children = [new OpenPlace()] });
        Add(new Pressable
        {
            Name = "Icon", Place = Place.At(40, 30, 160, 160), IsSilent = true, OnClick = DoQuickView,
            Children = [icon = new Picture()],
        });
        textName = Add(
            new ThemedText { Name = "Title", Style = TextStyle.Name, Place = Place.Fill(250, 40, 200, 110) });
        textPrice = Add(new Amount { Name = "Price", Style = TextStyle.Strong, Place = Place.Fill(250, 112, 200, 38) });
        actionButton = Add(new RoundButton
        {
            Mark = "plus", Place = Place.Anchored(Anchor.Right, -28, 0, 148, 158), OnClick = HireNewMouseClick,
        });
    }

    /// <summary>A profession's uid, or any other text for a tile that stands for none.</summary>
    public string uid { get; private set; } = "";

    public void Setup(string uid, string displayText, DisplaySprite displaySprite, int price, Action? simpleAction,
        Action<string>? uidAction)
    {
        (this.uid, clickSimpleCallBack, clickStringParamCallBack) = (uid, simpleAction, uidAction);
        var isAffordable = PlayerData.instance.gold >= price;
        (icon.Sprite, textName.Text) = (displaySprite, displayText);
        textPrice.Text = $"{BrindlemarkUtils.AmountToLocalFormat(price)} gp";
        (actionButton.Name, actionButton.Mood) =
            ($"Hire_{uid}_Action", isAffordable ? ButtonMood.Confirm : ButtonMood.Off);
    }

    public void HireNewMouseClick()
    {
        clickSimpleCallBack?.Invoke();
        clickStringParamCallBack?.Invoke(uid);
    }

    public void DoQuickView()
    {
        if (CrafterDatabase.instance.crafterTemplates.Find(profession => profession.uid == uid) is not { } found)
            return;
        SoundManager.instance.DoButtonClick();
        QuickView.instance.Show(found);
    }

    public void SetAsPlaceHolder()
    {
        foreach (var child in Children)
            child.IsActive = false;
    }
}
