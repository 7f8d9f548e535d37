namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Lobs: one at the target, then some around the place where it was. Numbers of the row: how many, seconds between them, world units
/// around that place.
/// </summary>
public sealed class MinionBezierShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMAimedShootStrategy(record, conditionCreator)
{
    readonly int _shootTimes = record.FloatArr is [var times, ..] ? (int)times : 1;
    readonly float _delayPerShoot = record.FloatArr is [_, var delay, ..] ? delay : 0;
    readonly float _randomRange = record.FloatArr is [_, _, var range, ..] ? range : 0;
    AGunAnimator? _gunAnimator;

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _gunAnimator = gunAnimator;
    }

    public override AWMShootStrategy? Clone() => null;

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        Fire(Param(target) with { targetPosition = target.Position }, mods);
        if (_shootTimes > 1) _gunAnimator?.StartRoutine(FireOn(target, target.Position));
    }

    IEnumerator<Wait> FireOn(Transform target, Vector3 place)
    {
        for (int i = 1; i < _shootTimes; i++)
        {
            yield return Wait.Seconds(_delayPerShoot);
            Fire(Param(target) with { targetPosition = place + (World.Current.Random.InDisc() * _randomRange).At(0) }, default);
            _gunAnimator!.PlayEffect();
        }
    }
}
