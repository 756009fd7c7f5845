namespace Brindlemark.Game.Model.Crafting;

/// <summary>The weapon master, who lists, crafts and opens just as any profession does.</summary>
public sealed class WeaponMasterTrainerTemplate : CrafterTemplate;
