namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Runs along a row of lines, from the first to the last. The next run begins anew, or goes on where the last one was cut short. Where two lines
/// don't meet, it jumps.
/// </summary>
public sealed class BossRayMoveStrategy : AEnemyMoveStrategy, IChecked
{
    /// <summary>Of a direction along x: a little to the left still counts as upright.</summary>
    const float Upright = -0.0175f;

    [Setting("What runs.")] BaseEnemy _baseEnemy;
    [Setting("In their order.")] TwoPointLine[] _rays = [];
    [Setting("The speed is set here; else it comes from the table.")] bool _serialized;
    [Setting("World units a second.")] float _movementSpeed = 5;
    [Setting] AEnemyAnimator _animator;

    int _step;

    public override bool IsMoving => _step < _rays.Length;

    /// <summary>It runs up, down or to the right.</summary>
    public bool IsMovingOnVerticleRay => IsMoving && _rays[_step].GetDir.X > Upright;

    Vector2 Here => _baseEnemy.Transform.Position.Flat();

    public IEnumerable<string> Check()
    {
        if (_rays.Length == 0) yield return "rays is empty; it has nowhere to run.";
    }

    public override void Init()
    {
        if (!_serialized) _movementSpeed = _baseEnemy.GetEnemyRecord().MovementSpeed;
        _baseEnemy.Transform.Position = _rays[0].StartPoint;
    }

    public override void OnExecute()
    {
        if (!IsMoving) _step = 0;
        _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_RUN);
        AudioManager.Play2DSfx("boss_20_whistle");
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!IsMoving) return Here;
        float way = _movementSpeed * deltaTime, left = Vector2.Distance(Here, _rays[_step].StopPoint.Flat());
        if (way < left) return Here + _rays[_step].GetDir.Flat() * way;
        _step++;
        return IsMoving ? (_rays[_step].StartPoint + _rays[_step].GetDir * (way - left)).Flat() : _rays[^1].StopPoint.Flat();
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => _rays[Math.Min(_step, _rays.Length - 1)].DirInQuat;

    public override void Clear() => _animator.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
}
