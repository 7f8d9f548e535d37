/*
 * Fires the pellets of a shot at even steps across the spread, half of it on either side of the
 * aim.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>A fan. Numbers of the row: pellets, degrees from the first to the last.</summary>
public sealed class WMShotgunShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly int _totalBullet = (int)record.FloatArr[0];
    readonly float _spreadAngle = record.FloatArr[1];

    public override AWMShootStrategy Clone() => Cloned(new WMShotgunShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        // A single pellet flies straight; the formula below would divide 0 by 0 for it.
        if (_totalBullet == 1)
        {
            Fire(Param(target), mods);
            return;
        }
        // 5 pellets over 40 degrees leave at -20, -10, 0, 10 and 20.
        for (int i = 0; i < _totalBullet; i++) Fire(Param(target, _spreadAngle * ((float)i / (_totalBullet - 1) - 0.5f)), mods);
    }
}
