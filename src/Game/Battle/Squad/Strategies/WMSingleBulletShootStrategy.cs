/*
 * Fires one bullet at the target for each shot, with its damage scaled by the row's first number,
 * or by 100 when the row is empty.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>One bullet. Numbers of the row: damage in percent.</summary>
public sealed class WMSingleBulletShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly float _damageScale = record.FloatArr is [var scale, ..] ? scale : 100;

    public override AWMShootStrategy Clone() => Cloned(new WMSingleBulletShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods) => Fire(Param(target), mods, _damageScale);
}
