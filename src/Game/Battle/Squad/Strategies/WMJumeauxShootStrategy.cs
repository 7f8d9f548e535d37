namespace Drellix.Game.Battle.Squad;

/// <summary>Twin bullets, which their trajectories tell apart. Numbers of the row: damage of each in percent.</summary>
public sealed class WMJumeauxShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly float _damageScale = record.FloatArr is [var scale, ..] ? scale : 100;

    public override AWMShootStrategy Clone() => Cloned(new WMJumeauxShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        var param = Param(target);
        Fire(param, mods, _damageScale);
        param.boolParam = true;
        Fire(param, mods, _damageScale);
    }
}
