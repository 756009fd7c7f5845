namespace Brindlemark.Game.Ui.Frame;

/// <summary>Plays the little show that belongs to a potion, a cure or a trap: sparks, a word, a sound, a shake.</summary>
public sealed partial class BrindlemarkVFXManager : InitializeableComponent
{
    /// <summary>Takes the kind of show and the magnitude that it announces.</summary>
    public static Action<HeroVFXType, int>? ShowVFXByType;
}
