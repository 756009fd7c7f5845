namespace Brindlemark.Game.Content;

/// <summary>
/// Finds records that lack the kind by which they do something, and kinds that leave to their base class what each of
/// them must have of its own: what it does, and what a player reads about it.
/// </summary>
internal sealed class KindCheck : IContentCheck
{
    public void Check(ContentLibrary content, ContentReport report)
    {
        Demand<MOBActionTemplate>(_ =>
        [
            nameof(MOBActionTemplate.ExecuteAction), nameof(MOBActionTemplate.quickViewQuality),
            nameof(MOBActionTemplate.quickViewLineItemDescription),
        ]);
        Demand<HeroAction>(_ => [nameof(HeroAction.ExecuteAction)]);
        Demand<HeroActionTrigger>(_ => [nameof(HeroActionTrigger.TriggerConditionMet)]);
        Demand<MissionDefinition>(_ => [nameof(MissionDefinition.CreateMission)]);
        Demand<GameEffect>(effect => effect.duration == 0 || effect.receivingEffectCollection == ActiveEffectType.None
            ? [nameof(GameEffect.CustomEffectLogic)]
            : [nameof(GameEffect.CustomEffectLogic), nameof(GameEffect.CustomEffectWearsOffLogic)]);

        void Demand<T>(Func<T, string[]> members) where T : Asset
        {
            foreach (var record in content.All<T>())
            {
                var kind = record.GetType();
                if (kind == typeof(T))
                    report.Error(record, $"does nothing: give it a kind of {kind.Name}");
                else if (Array.FindAll(members(record), IsOfBase) is [_, ..] gaps)
                    report.Error(record, $"its kind does not override {string.Join(", ", gaps)}");

                bool IsOfBase(string member) => kind.GetMember(member)[0].DeclaringType == typeof(T);
            }
        }
    }
}
