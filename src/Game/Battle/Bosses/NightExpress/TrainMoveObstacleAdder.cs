namespace Drellix.Game.Battle.Bosses;

/// <summary>Lies on the lanes of a train, which then takes others.</summary>
public sealed class TrainMoveObstacleAdder : Component
{
    [Setting] TrainCoordinatesProvider _provider;
    [Setting("World units across.")] float _size = 6;

    public void AddAvoidMoveZone() => _provider.AddAvoidRange(Transform.Position, _size);
}
