namespace Brindlemark.Game.Ui.Options;

/// <summary>Shows a scene's ambient effects, each time it appears, only if the player has asked for them.</summary>
public sealed class AtmosphericEffectsEnabler(params Node[] objectsToEnable) : Behaviour
{
    protected override void HandleEnabled()
    {
        foreach (var effect in objectsToEnable)
            effect.IsActive = PlayerOptions.AtmosphericEffects.Value;
    }
}
