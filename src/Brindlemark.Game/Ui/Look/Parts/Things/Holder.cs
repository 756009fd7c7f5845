namespace Brindlemark.Game.Ui.Look;

/// <summary>Something that holds a thing or a person, and can be the chosen one among its kind.</summary>
public abstract class Holder(float overhang) : Part(overhang)
{
    private Selection? selection;

    public bool IsSelected
    {
        get => selection is { IsActive: true };
        set
        {
            if (value == IsSelected)
                return;
            Redraw();
            if (value && selection is null)
                (selection = Add(new Selection { IsRound = IsRound })).MoveToBack();
            selection?.IsActive = value;
        }
    }

    protected virtual bool IsRound => false;
}
