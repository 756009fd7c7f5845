namespace Brindlemark.Game.Model.Conditions;

/// <summary>Content that names a member of a live object, so that a wrong name can be found before play.</summary>
public interface IAsksMemberByName
{
    MemberQuestion Question { get; }
}
