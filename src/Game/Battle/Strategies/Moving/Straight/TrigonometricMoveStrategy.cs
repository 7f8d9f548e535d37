/*
 * Moves a point round a circle and lets the unit chase it at limited speed. The middle is the
 * path's if one is set and _followPlayer is off, else the squad's. _angle carries on between runs
 * unless a derived class sets it in OnExecute.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Flies after a point that runs round a circle.</summary>
public class TrigonometricMoveStrategy : AStraightMoveStrategy
{
    [Setting("Degrees a second.")] float _angleSpeed = 180;
    [Setting("Degrees from the right at which it begins.")] protected float _angle;
    [Setting("1 for counter-clockwise, -1 for clockwise, 0 to keep to one place.")] int _clockwise;
    [Setting("Round the squad; else round the path.")] bool _followPlayer;
    [Setting("World units round the squad.")] float _radius = 5;
    [Setting] CirclePath? _path;
    [Setting("World units a second; 0 for the speed of the unit's table.")] float _speed;
    [Inject] protected readonly PlayerTransform _playerTrans;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _angle += _angleSpeed * deltaTime * _clockwise;
        bool isPath = !_followPlayer && _path is not null;
        var middle = isPath ? _path!.Transform.Position : _playerTrans.GetPosition;
        var place = middle.Flat() + Angles.DirectionFromRight(_angle) * (isPath ? _path!.Radius : _radius);
        // At 180 degrees a second and radius 5, the point moves about 15.7 units a second; a
        // slower unit lags and cuts inside the circle.
        return Go(Vectors.Toward(Here, place, (_speed > 0 ? _speed : TableSpeed) * deltaTime) - Here);
    }
}

/// <summary>Begins each run over the squad.</summary>
public sealed class HelicopterMoveStrategy : TrigonometricMoveStrategy
{
    /// <summary>
    /// Puts the point beyond the squad: from (0, 0), with the squad at (10, 0) and radius 5, it
    /// starts at (15, 0).
    /// </summary>
    public override void OnExecute() => _angle = Vectors.SignedAngle(Vector2.UnitX, _playerTrans.GetPosition.Flat() - Here);
}
