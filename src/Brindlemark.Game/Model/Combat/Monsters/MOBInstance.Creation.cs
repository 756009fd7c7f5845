/*
 * Builds a monster ready to fight from its template: first its identity and values, then its
 * starting effects, then its actions. The values are copies, so later changes in combat stay with
 * this monster. The template is put in the cache at once, which spares the new monster a search in
 * MOBDatabase.
 */
namespace Brindlemark.Game.Model.Combat;

// A fresh monster, copied from its kind.
public sealed partial class MOBInstance
{
    public static MOBInstance CreateMOBInstance(MOBTemplate template, int ordinal)
    {
        // The counter is kept in Preferences and goes up with each monster, so ids differ between
        // encounters too: after 41, the second monster of a row might become MOBInstance_42_2.
        var number = Preferences.GetInt(MOBInstancePrefKey, 0) + 1;
        Preferences.SetInt(MOBInstancePrefKey, number);
        var monster = new MOBInstance
        {
            cachedTemplate = template,
            _mobInstanceName = $"{template.MOBName} #{ordinal}",
            MOBTemplateUID = template.uid,
            MOBTemplateName = template.MOBName,
            _uniqueUnitId = $"MOBInstance_{number}_{ordinal}",
            _luck = template.luck,
            _accuracy = template.accuracy,
            _defense = template._defense,
            _evade = template._evade,
            _criticalDamage = template.criticalDamage,
            _criticalChance = template.criticalChance,
            _resistPoison = template.resistPoison,
            _resistFire = template.resistFire,
            _resistFrost = template.resistFrost,
            _resistShock = template.resistShock,
            _resistBreath = template.resistBreath,
            _attacksPerRound = template._attacksPerRound,
            _defendsPerRound = template._defendsPerRound,
            _evadesPerRound = template._evadesPerRound,
            _maxHealth = template._maxHealth,
            _currentHealth = template._maxHealth,
            _initiative = template._initiative,
        };
        // This only reports; the monster is still returned, without health.
        if (monster._currentHealth <= 0)
            Log.Error("Error creating instance of " + template.MOBName);
        monster.TakeStartingEffects(template);
        // The order of the template's list must be kept, because the chances are cumulative and an
        // action that must be taken hides those behind it. The numbers given here start at 1,
        // whereas lastActionPointer counts from 0.
        foreach (var (index, entry) in template.mobActionTemplates.Index())
        {
            monster.mobActions.Add(MOBActionInstance.CreateAttackInstance(
                monster, index + 1, entry.actionTemplate, entry.chance, entry.mustExecuteIfPossible));
        }

        return monster;
    }

    // They are held without being applied, so only those that repeat ever do anything.
    private void TakeStartingEffects(MOBTemplate kind)
    {
        foreach (var entry in kind.defaultActiveEffects.Where(entry => entry.gameEffect is not null))
        {
            activeEffects.Add(
                entry.gameEffect.CreateActiveEffectFromUnit(this, entry.overrideMagnitude, entry.overrideDuration));
            // The effect just added is the last in the list.
            activeEffects[^1].AssignTo(this);
        }
    }
}
