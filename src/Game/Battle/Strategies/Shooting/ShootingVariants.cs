namespace Drellix.Game.Battle.Strategies;

// All of them fire at the squad, whatever else the unit may attack.

/// <summary>Turns and fires only while the trigger holds. A volley that is interrupted loses the shots meanwhile.</summary>
public sealed class EnemyShootingExtend : AShootingAction
{
    protected override void Turn()
    {
        if (IsTriggered) base.Turn();
    }

    protected override void Release()
    {
        if (IsTriggered) base.Release();
    }
}

/// <summary>Each shot needs the trigger. The first one of its life comes late.</summary>
public sealed class EnemyShootingWithoutEnd : AShootingAction
{
    [Setting("Seconds for which its first target is spared.")] float firstDelayTimeToAttack = 1;

    float _spared;

    protected override bool IsStrict => true;

    protected override bool MayBegin()
    {
        if (_spared >= firstDelayTimeToAttack) return true;
        _spared += GameTime.StepLength;
        return false;
    }
}

/// <summary>Ends by itself after some shots or volleys.</summary>
public sealed class EnemyTimesShooting : AShootingAction, IChecked
{
    [Setting("Shots or volleys of a run.")] int _timesShoot = 2;

    int _shotTimes;

    public IEnumerable<string> Check()
    {
        if (_timesShoot < 1) yield return $"timesShoot is {_timesShoot}; a run has one shot at least.";
    }

    public override void Execute()
    {
        _shotTimes = 0;
        base.Execute();
    }

    protected override void OnVolleyFired()
    {
        _shotTimes++;
        if (_shotTimes >= _timesShoot) End();
    }
}

/// <summary>Has a rate of fire of its own, and begins each run with a whole delay.</summary>
public sealed class EnemyShootingCustomFireRate : AShootingAction, IChecked
{
    [Setting("Seconds between two shots.")] float _delayBetween = 1;
    [Setting("Seconds of warning.")] float _playWarningEffectTime = 0.9f;

    protected override float Delay => _delayBetween;

    protected override float WarningTime => _playWarningEffectTime;

    public IEnumerable<string> Check()
    {
        if (_delayBetween <= 0) yield return $"delayBetween is {_delayBetween}; shots need time between them.";
    }

    public override void Execute()
    {
        Rest(_delayBetween);
        base.Execute();
    }
}

/// <summary>For gunners above the ground: they aim at where the squad is seen at their own height.</summary>
public sealed class EnemyRoofShooting : AShootingAction
{
    protected override Vector3 AimPoint => World.Scenery.Cameras.Main?.ThroughToPlane(base.AimPoint, rotateBody.Position.Z) ?? base.AimPoint;
}

/// <summary>Turns to the squad slowly, and back when the trigger ends. From its second run on it no longer turns.</summary>
public sealed class EnemySingleShooting : AShootingAction
{
    [Setting("Degrees in a physics step.")] float _rotateToTargetPerFrame = 5;
    [Setting("Degrees in a physics step.")] float _rotateToDefaultPerFrame = 3;

    Quaternion _atRest;
    bool _hasEnded;

    protected override bool HasVolleys => false;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        _atRest = rotateBody.LocalRotation;
    }

    public override void End()
    {
        _hasEnded = true;
        base.End();
    }

    protected override void Turn()
    {
        if (!IsTriggered) rotateBody.LocalRotation = Rotations.Toward(rotateBody.LocalRotation, _atRest, _rotateToDefaultPerFrame);
        else if (!_hasEnded) Heading.TurnTo(rotateBody, AimPoint, _rotateToTargetPerFrame / GameTime.StepLength);
    }
}

/// <summary>One gun of several: it turns slowly, and has the rate of fire of its own row.</summary>
public sealed class EnemyLockOnBarrelShooting : AShootingAction
{
    [Setting("Degrees a second.")] float _rotateSpeed = 60;
    [Setting("Row in the tables of enemies and bosses with the rate of fire; 0 for the delay below.")] int _partId;
    [Setting("Seconds between two shots.")] float _delayBetween = 1;
    [Inject] readonly EnemyBlueprint _enemies;

    protected override float Delay => _partId > 0 ? 1 / _enemies[_partId].FireRate : _delayBetween;

    protected override bool HasVolleys => false;

    protected override void Turn() => Heading.TurnTo(rotateBody, AimPoint, _rotateSpeed);
}
