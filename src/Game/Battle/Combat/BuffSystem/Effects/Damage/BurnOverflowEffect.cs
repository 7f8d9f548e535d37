/*
 * Works out one hit when the buff is added, from the squad's damage at the slot of the passive's
 * vehicle, and deals it to the holder on trigger.
 */
namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;

/// <summary>Hits the holder once by a passive, in percent of what the passive's vehicle deals a second. StringValue: the explosion.</summary>
public sealed class BurnOverflowEffect(BuffEffectRecord record, BuffCast cast, PlayerSkillBlueprint skills,
    SquadStats squad, UserRecordManager player, IndexDriver driver)
    : ABuffEffect(record, cast)
{
    static readonly Quaternion _explosionTurn = Rotations.FromEuler(90, 0, 0);

    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();
    readonly float _rate = NumberHelper.ToPercent(skills.GetStat(record, player));
    readonly int _slot = driver.TryGetSlotByVehicleMapID(record.IntValue1);
    DamageInfo _hit;

    /// <summary>
    /// The hit is fixed here, so damage stats that change before the trigger do not alter it.
    /// </summary>
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) =>
        _hit = new DamageInfo(squad.GetDPSAtSlot(_slot) * _rate, 0, squad.CurrentTotalStats.damageClass);

    protected override void OnTrigger()
    {
        _combat?.TakeDamage(_hit);
        // Only the explosion depends on HasVfx; the damage above lands either way.
        if (HasVfx) PoolServices.SpawnEffect(Record.StringValue, Target.Object.Transform.Position, _explosionTurn);
    }
}
