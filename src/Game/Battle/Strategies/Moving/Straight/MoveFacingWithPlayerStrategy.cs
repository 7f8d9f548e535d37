namespace Drellix.Game.Battle.Strategies;

/// <summary>Strafes to one side of the squad, to the other or towards it, and always faces it. Each run and each wall brings a new way.</summary>
public sealed class MoveFacingWithPlayerStrategy : AStraightMoveStrategy
{
    /// <summary>World units beyond its edge that must be free.</summary>
    const float Free = 0.3f;

    /// <summary>Degrees from the way to the squad.</summary>
    const float Side = 90;

    /// <summary>World units from the squad at which it comes no nearer.</summary>
    const float Nearest = 4;

    [Setting("Factor on the speed of the unit's table.")] float _speedMultiply = 1;
    [Setting("Layers that it turns away from, as a mask.")] int _avoidMoveLayer = 1 << Layers.Obstacle | 1 << Layers.Construct | 1 << Layers.PathBlock;
    [Inject] readonly PlayerTransform _playerTrans;

    float _angle;

    public override void OnExecute() => GetMoveDirection();

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var toSquad = _playerTrans.GetPosition.Flat() - Here;
        if (_angle == 0 && toSquad.Length() < Nearest) GetMoveDirection();
        var way = toSquad.Normal().Turned(_angle);
        if (World.Physics.Ray(Here, way, _base.EnemySize + Free, _avoidMoveLayer, out _))
        {
            GetMoveDirection();
            return Here;
        }
        return Go(way * (TableSpeed * _speedMultiply * deltaTime));
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_playerTrans.GetPosition - _base.Transform.Position);

    void GetMoveDirection() => _angle = World.Random.Range(-1, 2) * Side;
}
