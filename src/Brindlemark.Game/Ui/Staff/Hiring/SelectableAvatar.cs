/*
 * Shows a portrait that passes itself to a handler when pressed; selecting it is left to the
 * owner, through isSelected.
 */
namespace Brindlemark.Game.Ui.Staff;

/// <summary>One of a few faces to choose from; the chosen one stands in lamplight.</summary>
public sealed class SelectableAvatar : Pressable
{
    public delegate void AvatarClickedEvent(SelectableAvatar avatar);

    private readonly Person niche;
    private AvatarClickedEvent? AvatarClickHandler;

    /// <summary>
    /// Looks the handler up at each press, so Setup can replace it later, and a press before Setup
    /// does nothing.
    /// </summary>
    public SelectableAvatar() => (niche, OnClick) = (Add(new Person()), () => AvatarClickHandler?.Invoke(this));

    public int avatarId { get; private set; }

    public bool isSelected
    {
        get => niche.IsSelected;
        set => (niche.IsSelected, niche.Ground) = (value, value ? Tone.Lamplight : null);
    }

    public void Setup(int id, Sprite avatar, AvatarClickedEvent handler) =>
        (avatarId, niche.Portrait, AvatarClickHandler) = (id, avatar, handler);
}
