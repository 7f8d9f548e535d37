namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// A flame that burns as long as its target is near. The body turns to the target while it stands, and the chest sways, so that
/// the flame sweeps.
/// </summary>
public sealed class FlameStreamShoot : AEnemyShootStrategy
{
    /// <summary>Degrees by which the body turns in a physics step.</summary>
    const float TurnSpeed = 2;

    /// <summary>World units in a physics step below which a body stands.</summary>
    const float Standing = 0.01f;

    [Setting] FlameStream _flameGun;
    [Setting] BaseEnemy _baseEnemy;
    [Setting("Turns to the target.")] Transform _rotateBody;
    [Setting("Sways, with the gun on it.")] Transform _chestToRotate;
    [Setting("Degrees of the chest while the body walks.")] Vector3 _defaultWalkYEuler;
    [Setting("Degrees of the chest while the body stands.")] Vector3 _defaultIdleYEuler;
    [Setting("Degrees by which it then sways to each side.")] Vector3 _deltaEuler = new(0, 10, 0);
    [Setting("Degrees in a physics step.")] float _rotationSpeed = 0.5f;
    [Inject] readonly IEnemyTarget _enemyTarget;

    Vector3 _chestLocalEuler, _previousFramePosition;
    bool _isFlameGunShooting, _swaysBack;

    public override bool IsShooting => _isFlameGunShooting;

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        if (_isFlameGunShooting) return;
        _isFlameGunShooting = true;
        _flameGun.ShootBullet();
    }

    /// <summary>Only a target that is gone ends the flame, or the unit's own end or stun.</summary>
    public override void StopShoot()
    {
        float range = _baseEnemy.GetEnemyRecord().DetectRange + GameServices.HalfPlayerSize;
        bool isNear = Vector3.Distance(_chestToRotate.Position, _enemyTarget.GetCurrentTargetPosition()) <= range;
        if (!isNear || _baseEnemy.IsStunned || _baseEnemy.IsDestroyed()) PutOut();
    }

    protected override void OnStep()
    {
        if (!_isFlameGunShooting) return;
        var here = _rotateBody.Position;
        bool stands = Vector3.Distance(here, _previousFramePosition) < Standing;
        _previousFramePosition = here;
        if (stands) Heading.TurnTo(_rotateBody, _enemyTarget.GetCurrentTargetPosition(), TurnSpeed / GameTime.StepLength);
        if (TurnChest(stands ? _defaultIdleYEuler + (_swaysBack ? -_deltaEuler : _deltaEuler) : _defaultWalkYEuler) && stands) _swaysBack = !_swaysBack;
        StopShoot();
    }

    protected override void OnDisabled() => PutOut();

    /// <returns>True when it has got there.</returns>
    bool TurnChest(Vector3 goal)
    {
        _chestLocalEuler = Vectors.Toward(_chestLocalEuler, goal, _rotationSpeed);
        _chestToRotate.LocalEuler = _chestLocalEuler;
        return Vectors.AreEqual(_chestLocalEuler, goal);
    }

    void PutOut()
    {
        if (!_isFlameGunShooting) return;
        _isFlameGunShooting = false;
        _flameGun.StopShoot();
    }
}
