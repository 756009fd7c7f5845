namespace Brindlemark.Game.Ui.Heroes;

/// <summary>The requests of the list of heroes.</summary>
public static partial class HeroesList
{
    /// <summary>The argument scrolls the list back to its top.</summary>
    public static Action<bool>? RefreshList;
}
