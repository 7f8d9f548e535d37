/*
 * Times how long the squad has had a target without a break, and adds the buff when the row's
 * seconds are reached. This happens in FindTarget, so the run condition, which only Shoot checks,
 * does not hold it back.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Gives the squad a buff for each time that it keeps a target. Numbers of the row: the buff, seconds.</summary>
public sealed class WMAddBuffOnFindEnemy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator, DrellixPlayer drellixPlayer)
    : AWMShootStrategy(record, conditionCreator)
{
    float _timeElapsed;

    public override void FindTarget()
    {
        // One step without a target starts the count again: if 2 seconds are needed, 1.5, a loss
        // and another 1.5 give nothing.
        _timeElapsed = _info.HasTarget ? _timeElapsed + GameTime.StepLength : 0;
        if (_timeElapsed < _record.FloatArr[1]) return;
        _timeElapsed = 0;
        drellixPlayer.AddBuff((int)_record.FloatArr[0], null, drellixPlayer);
    }

    public override void SetBarrel(Transform newBarrel)
    {
    }

    public override AWMShootStrategy Clone()
    {
        var clone = new WMAddBuffOnFindEnemy(_record, _conditionCreator, drellixPlayer);
        clone.SetData(new ShootInputParam(_info, _barrel, null, _centerVehicle?.Object.Get<GunProcessor>(), null), new SSCAlwayRunCondition());
        return clone;
    }

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
    }
}
