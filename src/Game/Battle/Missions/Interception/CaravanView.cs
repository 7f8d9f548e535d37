namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>
/// Keeps the caravan in the picture: it shows more of the field once the train has been presented, and leans to the wagon that is
/// nearest, so that this comes into sight before it is there. The sign that leads to the caravan stands on the same wagon.
/// </summary>
public sealed class CaravanView : Component
{
    /// <summary>World units that the picture leans at most; more would hide who comes from the other side, or bring the squad below the controls.</summary>
    const float MostAcross = 7.6f, MostUpright = 3.4f;

    /// <summary>World units to the caravan: from the first on the picture leans, at the second as far as it may.</summary>
    const float Far = 34, Near = 20;

    /// <summary>World units below which it leans less again: what is beside the squad is in the picture anyway.</summary>
    const float Beside = 9.5f;

    [Setting("World units a second at most.")] float _speed = 3.6f;
    [Setting] CameraFollow _camera;
    [Setting("Shown when the train has been presented.")] SceneObject _wide;
    [Setting("Carries the sign that leads to the caravan.")] SceneObject _nearest;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTrans;

    readonly List<AInterceptObjective> _caravan = [];

    Vector2 _lean;

    protected override void OnCreated()
    {
        _signalBus.Subscribe<EnemySpawnSignal>(OnSpawn);
        _signalBus.Subscribe<EndIntroSignal>(_wide.Show);
    }

    protected override void OnStep()
    {
        if (_caravan.Count == 0) return;
        var squad = _playerTrans.Squad.Position.Flat();
        var wagon = Nearest(squad);
        _nearest.Transform.Position = wagon.Transform.Position;
        _nearest.SetActive(_wide.IsActive && wagon.Object.IsActive);
        var next = Vectors.Toward(_lean, _wide.IsActive ? Wanted(wagon.Transform.Position.Flat() - squad) : default, _speed * GameTime.StepLength);
        _camera.Offset += new Vector3(next - _lean, 0);
        _lean = next;
    }

    /// <summary>When none is left, the first one: there the train breaks apart.</summary>
    AInterceptObjective Nearest(Vector2 squad)
    {
        var nearest = _caravan[0];
        float least = float.MaxValue;
        foreach (var wagon in _caravan)
        {
            float distance = Vector2.DistanceSquared(wagon.Transform.Position.Flat(), squad);
            if (!wagon.IsLeft || distance >= least) continue;
            least = distance;
            nearest = wagon;
        }
        return nearest;
    }

    static Vector2 Wanted(Vector2 way)
    {
        float distance = way.Length();
        float share = Math.Clamp((Far - distance) / (Far - Near), 0, 1);
        return way * new Vector2(MostAcross, MostUpright) * (share / MathF.Max(distance, Beside));
    }

    void OnSpawn(EnemySpawnSignal signal)
    {
        if (signal.enemy is AInterceptObjective wagon) _caravan.Add(wagon);
    }
}
