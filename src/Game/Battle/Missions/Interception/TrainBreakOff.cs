namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Lets a wagon burst and burn out, and tears it loose: it swings to a side and rolls out where the train has left it.</summary>
public sealed class TrainBreakOff : Component
{
    /// <summary>World units that it drifts in a physics step at most.</summary>
    const float Drift = 0.08f;

    /// <summary>Share of its speed that it keeps from one physics step to the next as it rolls out.</summary>
    const float RollOut = 0.95f;

    /// <summary>Seconds that its wreck burns on the rails, until the train comes round again.</summary>
    const float BurnTime = 14;

    [Setting] BaseEnemy _enemy;
    [Setting("Its couplings.")] TrainWagonFollower _follower;
    [Setting("As it tears loose.")] Calls _onStartBreakEvent = new();
    [Setting("What is seen of the wagon.")] Transform _visualTrans;
    [Setting("Where it bursts, one after the other.")] Transform[] _effectSpawnTrans = [];
    [Setting(PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting(Names = "Sound", Required = true)] string _explodeSound = "";
    [Setting("Seen while it is whole, and once it is burnt out.")] SceneObject _aliveModel, _deadModel;
    [Setting("Stands still in the wreck.")] Animator? _animator;
    [Setting("Seconds that it drifts.")] float _breakTime = 1;
    [Setting("Degrees by which it swings to one side at most, as a negative number.")] float _rotationDeltaMin = -30;
    [Setting("Degrees; by half of them it swings to the other side at most.")] float _rotationDeltaMax = 30;

    public bool IsBurnt => _enemy.IsDestroyed();

    /// <summary>It no longer hangs on the train, or is about to tear loose.</summary>
    public bool IsLoose { get; private set; }

    /// <summary>It bursts where it is, and its wreck stays in the train.</summary>
    public void BurnOut() => StartRoutine(Explode());

    /// <param name="delayBreak">Seconds that it still hangs on.</param>
    public void Break(float delayBreak)
    {
        if (IsLoose) return;
        IsLoose = true;
        StartRoutine(TearLoose(delayBreak));
    }

    IEnumerator<Wait> TearLoose(float delayBreak)
    {
        var from = _visualTrans.Position - Front;
        float range = from.Length();
        float degree = World.Random.Range(_rotationDeltaMin, _rotationDeltaMax / 2);
        var offset = VectorHelper.Rotate2DBy(from, degree, range);
        for (float left = delayBreak; left > 0; left -= GameTime.StepLength)
        {
            HangOn(range);
            yield return Wait.Step;
        }
        _follower.Uncouple();
        _onStartBreakEvent.Run();
        yield return Wait.For(StartRoutine(Explode()));
        var step = Vector3.Zero;
        for (float left = _breakTime; left > 0; left -= GameTime.StepLength)
        {
            var before = _visualTrans.Position;
            Heading.SnapTo(_visualTrans, Front);
            _visualTrans.Position = Vectors.Toward(before, Front + offset, Drift);
            step = _visualTrans.Position - before;
            yield return Wait.Step;
        }
        for (; step.HasDirection(); step *= RollOut)
        {
            _visualTrans.Position += step;
            yield return Wait.Step;
        }
        yield return Wait.Seconds(BurnTime);
        PoolServices.SpawnEffect(_explodeEffect, _visualTrans.Position, GameServices.RotIdentity);
        _visualTrans.Object.Hide();
    }

    Vector3 Front => Level(_follower.ConnectedTail);

    void HangOn(float range)
    {
        var way = (Front - Level(_follower.TailPivot)).Normal();
        _visualTrans.Rotation = Heading.OfUnit(way);
        _visualTrans.Position = Front - way * range;
    }

    /// <summary>A coupling, at the height of the wagon.</summary>
    Vector3 Level(Transform coupling) => coupling.Position.WithZ(_visualTrans.Position.Z);

    IEnumerator<Wait> Explode()
    {
        foreach (var place in _effectSpawnTrans)
        {
            PoolServices.SpawnEffect(_explodeEffect, place.Position, GameServices.RotIdentity);
            AudioManager.Play2DSfx(_explodeSound);
            World.Shakes.Short3D(0.3f, 20, 1);
            yield return Wait.PlayedFrames(2);
        }
        _aliveModel.Hide();
        _deadModel.Show();
        _animator?.Enabled = false;
    }
}
