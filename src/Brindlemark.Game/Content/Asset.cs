namespace Brindlemark.Game.Content;

/// <summary>
/// An authored record that others refer to by its name or uid. Play leaves what was authored alone, though some kinds
/// also hold what belongs to the run, such as the monsters that wait at a place.
/// </summary>
public abstract class Asset
{
    public string name = "";

    public override string ToString() => name;

    /// <summary>Called once all records are read and refer to each other; on a catalogue after its entries.</summary>
    protected internal virtual void HandleLoaded() { }
}
