/*
 * Pushes a unit directly away from where the squad stood at the first step. That first
 * ComputeNextMovement sets way and speed, and _isThrown keeps them for later steps until Clear
 * allows a new throw.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Thrown away from the squad, slower and slower.</summary>
public sealed class KnockBackMoveStrategy : AStraightMoveStrategy
{
    [Setting("World units a second.")] float _knockBackSpeed = 8;
    [Setting("World units a second that each physics step adds.")] float _acceleration = -0.02f;
    [Setting("Keeps its heading.")] Transform _rotateBody;
    [Inject] readonly PlayerTransform _playerTrans;

    Vector2 _way;
    float _speed;
    bool _isThrown;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        if (!_isThrown)
        {
            _isThrown = true;
            _speed = _knockBackSpeed;
            _way = (Here - _playerTrans.GetPosition.Flat()).Normal();
            _animator?.SetKnock(true);
        }
        // Added per call, not scaled by deltaTime: from 8 at -0.02, the speed reaches 0 after 400
        // steps.
        _speed += _acceleration;
        return Here + _way * (_speed * deltaTime);
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => _rotateBody.Rotation;

    public override void Clear() => _isThrown = false;
}
