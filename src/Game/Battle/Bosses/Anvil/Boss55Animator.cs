namespace Drellix.Game.Battle.Bosses;

/// <summary>Its body drives as soon as it moves, whoever moves it, and shakes harder after the change of phase.</summary>
public sealed class Boss55Animator : Component
{
    /// <summary>Squared world units in a physics step below which it stands.</summary>
    const float Standing = 0.001f;

    static readonly int _move = Animator.IdOf("Move");

    [Setting] Animator _animator;
    [Setting("Pace of its motions after the change.")] float _laterPace = 1.6f;

    Vector3 _previousPosition;

    public void ChangePhase() => _animator.Speed = _laterPace;

    protected override void OnStarted() => _previousPosition = Transform.Position;

    protected override void OnStep()
    {
        bool isMoving = Vector3.DistanceSquared(_previousPosition, Transform.Position) >= Standing;
        _animator.SetNumber(_move, isMoving ? AEnemyAnimator.MOVE_VALUE_WALK : AEnemyAnimator.MOVE_VALUE_IDLE);
        _previousPosition = Transform.Position;
    }
}
