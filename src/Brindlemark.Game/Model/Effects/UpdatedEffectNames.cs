namespace Brindlemark.Game.Model.Effects;

/// <summary>Leads from the name that old saved games know to the asset name of today.</summary>
public sealed class UpdatedEffectNames
{
    public string oldName = "";
    public string newName = "";
}
