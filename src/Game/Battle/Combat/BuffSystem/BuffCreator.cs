using Drellix.Game.Battle.Combat.BuffSystem.Conditions;

namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Makes buffs of the rows of their tables, with the services of one battle.</summary>
public sealed class BuffCreator(Container container, BuffBlueprints buffs, BuffEffectBlueprints effects,
    BuffConditionBlueprints conditions, SignalBus signalBus)
{
    /// <summary>The buff is idle until it is applied.</summary>
    /// <returns>Null when a row is wrong, which the log tells.</returns>
    public Buff? CreateBuff(int buffId, IFactor? factorCastBuff, IBuffHolder target)
    {
        var cast = new BuffCast(factorCastBuff, target);
        try
        {
            var record = buffs.GetDataById(buffId);
            var made = Array.ConvertAll(record.Effects, id => BuffEffectCreator.CreateEffect(container, effects.GetDataById(id), cast));
            return new Buff(record, Condition(record.AddConditionID), Condition(record.TriggerConditionID), Condition(record.EndConditionID), made, signalBus);
        }
        catch (Exception error)
        {
            Log.Error(error, $"Buff {buffId}");
            return null;
        }

        ABuffCondition Condition(int id) => BuffConditionCreator.CreateCondition(container, conditions.GetDataById(id), cast);
    }
}
