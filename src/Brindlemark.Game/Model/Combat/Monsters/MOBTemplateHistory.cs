namespace Brindlemark.Game.Model.Combat;

/// <summary>How many monsters of a kind the player's heroes have killed.</summary>
public sealed class MOBTemplateHistory
{
    public string mobUID = "";
    public int killCount;

    public MOBTemplate? mobTemplate => MOBDatabase.GetTemplateByUID(mobUID);
}
