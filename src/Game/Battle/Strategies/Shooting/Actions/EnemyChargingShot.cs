namespace Drellix.Game.Battle.Strategies;

/// <summary>Loads up where everybody sees it, and fires only when its gun has turned to the squad.</summary>
public sealed class EnemyChargingShot : AShootingAction
{
    /// <summary>Of one physics step up to which the gun counts as turned to its target.</summary>
    const float Aligned = 0.001f;

    [Setting("Seconds of loading before each shot.")] float _chargingTime = 2;
    [Setting("Seconds from one shot to the next; 0 for those of the unit's table.")] float _delayBetween;
    [Setting("Shots after which it ends by itself; 0 without end.")] int _shootTimes;
    [Setting("Degrees a second by which the gun turns.")] float _turnSpeed = 250;

    int _timesCount;

    protected override float WarningTime => _chargingTime;

    protected override float Delay => _delayBetween > 0 ? _delayBetween : base.Delay;

    protected override bool HasVolleys => false;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (_delayBetween > 0 && _delayBetween < _chargingTime)
            yield return $"{_delayBetween} seconds between two shots leave no time to load for {_chargingTime}.";
    }

    public override void Execute()
    {
        _timesCount = 0;
        base.Execute();
    }

    protected override bool MayBegin() => Rotations.AreNear(rotateBody.Rotation, Heading.OfUnit(AimPoint - rotateBody.Position), Aligned);

    protected override void Turn() => Heading.TurnTo(rotateBody, AimPoint, _turnSpeed);

    protected override void OnVolleyFired()
    {
        _timesCount++;
        if (_shootTimes > 0 && _timesCount >= _shootTimes) End();
    }
}
