namespace Brindlemark.Game.Content;

/// <summary>An authored record that others refer to by its name or uid. Nothing writes to one after start-up.</summary>
public abstract class Asset
{
    public string name = "";

    public override string ToString() => name;

    /// <summary>Runs once all records are read and resolved; catalogues hear it after their entries.</summary>
    protected internal virtual void HandleLoaded() { }
}
