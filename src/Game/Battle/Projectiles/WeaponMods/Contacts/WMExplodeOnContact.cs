/*
 * Passes each contact to one Explosion, whose numbers level data and stacked rows change in place.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts where it hits.</summary>
public sealed class WMExplodeOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    readonly Explosion _explosion = new(record);

    public override void ParseLevelData(float[] datas) => _explosion.SetDamage(datas[0]);

    public override void AddStack(WMContactModifierRecord newRecord) => _explosion.TakeLarger(newRecord);

    protected override void Process(in BulletContactParam param)
    {
        // The target hit directly is spared; the shake needs both a blast that went off and a
        // first integer of 1.
        if (_explosion.GoOff(_owner, param.PointContact, param.ContactCombat) && Record.IntArr is [1, ..]) Explosion.Shake(_owner);
    }
}
