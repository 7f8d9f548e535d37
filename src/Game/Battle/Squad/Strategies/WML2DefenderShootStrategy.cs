namespace Drellix.Game.Battle.Squad;

/// <summary>Three bullets that scatter a little. Numbers of the row: four that nothing uses yet, then the damage of each in percent.</summary>
public sealed class WML2DefenderShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    /// <summary>Degrees: the lowest angle of each bullet, and the first that it never takes.</summary>
    static readonly (int From, int To)[] _angles = [(-20, -5), (-4, 6), (6, 21)];

    readonly float[] _damageScales = record.FloatArr is { Length: >= 7 } numbers ? numbers[4..7] : [100, 100, 100];

    public override AWMShootStrategy Clone() => Cloned(new WML2DefenderShootStrategy(_record, _conditionCreator));

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        for (int i = 0; i < _angles.Length; i++) Fire(Param(target, World.Current.Random.Range(_angles[i].From, _angles[i].To)), mods, _damageScales[i]);
    }
}
