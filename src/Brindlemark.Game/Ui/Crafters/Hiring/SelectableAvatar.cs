/*
 * Shows a portrait as a button whose press either reports the choice to the handler given in Setup
 * or beeps.
 */
namespace Brindlemark.Game.Ui.Crafters;

/// <summary>One face to choose; a face that somebody already wears is grey and only beeps.</summary>
public sealed class SelectableAvatar : Pressable
{
    private readonly Person niche;

    public SelectableAvatar() => (niche, IsSilent) = (Add(new Person()), true);

    public int avatarId { get; private set; }

    public bool isSelected
    {
        get => niche.IsSelected;
        set => (niche.IsSelected, niche.Ground) = (value, value ? Tone.Lamplight : null);
    }

    public void Setup(int id, Sprite avatar, bool isInUse, Action<SelectableAvatar> handler)
    {
        (Name, avatarId, niche.Portrait, niche.IsGrey, Opacity) =
            ($"Avatar{id}", id, avatar, isInUse, isInUse ? .45f : 1);
        // Decided here and not at the press, so Setup must run again when a face is taken or
        // freed.
        OnClick = isInUse ? SoundManager.instance.DoInvalidActionBeep : () => handler(this);
    }
}
