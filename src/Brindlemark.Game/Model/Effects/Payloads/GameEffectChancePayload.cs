namespace Brindlemark.Game.Model.Effects;

/// <summary>Effects that fire together or not at all.</summary>
public sealed class GameEffectChancePayload
{
    /// <summary>In percent, for all of them together.</summary>
    public int chance;

    /// <summary>Has no effect.</summary>
    public bool onlyIfSuccess;

    /// <summary>For an attack: comes with a miss in place of a hit.</summary>
    public bool onlyIfFail;

    /// <summary>"Source" keeps them from everybody; the other two reach whom the action aims at.</summary>
    public PayloadTarget payloadTarget;
    public List<GameEffect> gameEffects = [];
}
