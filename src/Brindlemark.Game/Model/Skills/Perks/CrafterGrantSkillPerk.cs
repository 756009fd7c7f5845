namespace Brindlemark.Game.Model.Skills;

/// <summary>Brings a skill free of cost; the crafter adds it when summing the learning points.</summary>
public sealed class CrafterGrantSkillPerk : CrafterPerk
{
    public CrafterSkill? skillToGrant;
}
