namespace Brindlemark.Game.Ui.Expeditions;

/// <summary>Shows a place and what waits there, puts a party together and sends it off.</summary>
public sealed partial class BeginExpeditionPanel : InitializeableComponent
{
    public static BeginExpeditionPanel? instance;
    public static Action<HeroData>? AddHeroToParty;
    public static Action? AddHeroToPartyCancelled;

    public readonly List<string> shownWarningNames = [];

    public WorldLocation? worldLocation;

    public override void Init() => instance ??= this;
}
