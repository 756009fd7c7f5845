namespace Brindlemark.Game.Save;

/// <summary>Names an amount of an item inside a container.</summary>
public sealed class ContainerContents
{
    public string containerID = "";
    public int quantity;
    public string itemInstanceUID = "";
}
