namespace Brindlemark.Game.Save;

/// <summary>What a validation finding is about.</summary>
public enum ValidationType
{
    HeroData, ItemTemplate, HeroAction, HeroPerk, HeroSkill, CrafterTemplate, CrafterSkill, ItemTemplateContainer,
}
