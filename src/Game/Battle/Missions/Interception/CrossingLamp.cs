namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Blinks beside the rails while the train is near, so that one sees from where it comes.</summary>
public sealed class CrossingLamp : Component
{
    [Setting("Is shown while the lamp burns.")] SceneObject _light;
    [Setting("World units from the engine.")] float _reach = 26;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<TrainPlaceSignal>(OnTrain);

    void OnTrain(TrainPlaceSignal signal)
    {
        bool isNear = Vector3.DistanceSquared(signal.place, Transform.Position) < _reach * _reach;
        _light.SetActive(isNear && !_light.IsActive);
    }
}
