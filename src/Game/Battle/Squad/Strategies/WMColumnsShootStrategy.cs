/*
 * Fires a row of parallel bullets: they share one direction, and only the start moves sideways
 * from the muzzle.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Bullets side by side. Numbers of the row: columns, world units between them.</summary>
public class WMColumnsShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    /// <summary>
    /// Both numbers must be there: a row with only the first falls back to one column.
    /// </summary>
    readonly int _numberOfColumn = record.FloatArr is [var columns, _, ..] ? (int)columns : 1;
    readonly float _spaceBetween = record.FloatArr is [_, var space, ..] ? space : 0;

    public override AWMShootStrategy? Clone() => Cloned(new WMColumnsShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        var left = BarrelDirection.Flat().Turned(90).At(0);
        var param = Param(target);
        for (int i = 0; i < _numberOfColumn; i++)
        {
            // Centred on the muzzle, from left to right: 3 columns 0.5 apart start at +0.5, 0 and
            // -0.5, and 2 columns at +0.25 and -0.25.
            param.startPosition = _barrel.Position + left * (_spaceBetween * ((_numberOfColumn - 1) / 2f - i));
            Fire(param, mods);
        }
    }
}
