namespace Brindlemark.Game.Model.Effects;

/// <summary>Effects that fire together or not at all.</summary>
public sealed class GameEffectChancePayload
{
    public int chance; // percent
    public bool onlyIfSuccess;
    public bool onlyIfFail;
    public PayloadTarget payloadTarget;
    public List<GameEffect> gameEffects = [];
}
