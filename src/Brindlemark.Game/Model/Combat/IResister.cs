namespace Brindlemark.Game.Model.Combat;

/// <summary>What a resistance roll reads; resistances are in percent.</summary>
public interface IResister
{
    float resistPoison { get; }
    float resistFire { get; }
    float resistFrost { get; }
    float resistShock { get; }
    float resistBreath { get; }
    int luck { get; }
}
