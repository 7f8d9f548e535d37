namespace Drellix.Game.Battle.Units;

/// <summary>Gaits of animals and people who only live their lives.</summary>
[Partner]
public sealed class DecorAnimator : Component
{
    public const int MOVE_VALUE_IDLE = 0, MOVE_VALUE_WALK = 1, MOVE_VALUE_RUN = 2, MOVE_VALUE_FLY = 3;

    static readonly int _moveHash = Animator.IdOf("Move");

    [Setting] Animator? _animator;

    public void SetMovement(int type) => _animator?.SetNumber(_moveHash, type);

    /// <param name="speed">Factor on the pace of the animation.</param>
    public void SetSpeed(float speed) => _animator?.Speed = speed;
}
