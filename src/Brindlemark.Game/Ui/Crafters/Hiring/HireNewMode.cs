namespace Brindlemark.Game.Ui.Crafters;

/// <summary>Whom the hiring window hires.</summary>
public enum HireNewMode
{
    Hero,
    Crafter,
}
