namespace Brindlemark.Game.Model.Hiring;

/// <summary>Whom the hiring window hires.</summary>
public enum HireNewMode
{
    Hero,
    Crafter,
}
