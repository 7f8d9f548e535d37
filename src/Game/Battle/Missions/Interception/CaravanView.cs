namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Lets the picture lean to the caravan while that is near, so that it comes into sight before it is there.</summary>
public sealed class CaravanView : Component
{
    /// <summary>World units that the picture leans at most; more would hide who comes from the other side.</summary>
    const float Most = 3;

    /// <summary>World units to the caravan: from the first on the picture leans, at the second as far as it may.</summary>
    const float Far = 24, Near = 15;

    /// <summary>World units below which it leans less again: what is beside the squad is in the picture anyway.</summary>
    const float Beside = 7;

    [Setting("World units a second at most.")] float _speed = 2.4f;
    [Setting] CameraFollow _camera;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTrans;

    readonly List<AInterceptObjective> _caravan = [];

    Vector2 _lean;

    protected override void OnCreated() => _signalBus.Subscribe<EnemySpawnSignal>(OnSpawn);

    protected override void OnStep()
    {
        var next = Vectors.Toward(_lean, Wanted(), _speed * GameTime.StepLength);
        _camera.Offset += new Vector3(next - _lean, 0);
        _lean = next;
    }

    Vector2 Wanted()
    {
        var squad = _playerTrans.Squad.Position.Flat();
        var way = new Vector2(Far);
        foreach (var wagon in _caravan)
        {
            if (!wagon.IsLeft) continue;
            var toWagon = wagon.Transform.Position.Flat() - squad;
            if (toWagon.LengthSquared() < way.LengthSquared()) way = toWagon;
        }
        float distance = way.Length();
        float share = Math.Clamp((Far - distance) / (Far - Near), 0, 1);
        return way * (Most * share / MathF.Max(distance, Beside));
    }

    void OnSpawn(EnemySpawnSignal signal)
    {
        if (signal.enemy is AInterceptObjective wagon) _caravan.Add(wagon);
    }
}
