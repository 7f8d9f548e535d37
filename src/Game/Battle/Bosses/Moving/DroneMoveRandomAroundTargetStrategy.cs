namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies to somewhere around another thing, and keeps that distance while the other moves. Each run chooses anew.</summary>
public sealed class DroneMoveRandomAroundTargetStrategy : AStraightMoveStrategy
{
    [Setting(Required = true)] Transform _pivotTarget;
    [Setting("World units.")] float _minRandomRange = 3, _maxRandomRange = 5;

    Vector2 _directionFromPivot;

    public override void OnExecute() =>
        _directionFromPivot = Angles.DirectionFromUp(World.Random.Range(0f, 360f)) * World.Random.Range(_minRandomRange, _maxRandomRange);

    public override Vector2 ComputeNextMovement(float deltaTime) =>
        Go(Vectors.Toward(Here, _pivotTarget.Position.Flat() + _directionFromPivot, TableSpeed * deltaTime) - Here);
}
