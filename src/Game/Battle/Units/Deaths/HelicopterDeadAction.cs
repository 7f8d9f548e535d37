/*
 * Plays the end of a helicopter once a signal shows health at zero or less. An explosion comes
 * first, and shadow and collider go off. With a fakeModel, a routine then moves the model to the
 * place of the crash, swaps it for the wreck, waits, sinks the wreck and clears the unit away.
 * OnEnabled undoes these changes, so that a unit used again starts whole and in the air.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>A helicopter that dies falls out of the picture's height, bursts on the ground, throws its crew out and sinks.</summary>
public sealed class HelicopterDeadAction : Component
{
    [Setting("It comes down where it is.")] bool _disableFalling;
    [Setting("Clears the unit away at the end; else it is only hidden.")] bool _destroy = true;
    [Setting("Seconds from the crash until it sinks.")] float _waitTime = 2;
    [Setting("World units in a physics step.")] float _sinkingSpeed = 0.05f;
    [Setting("Depth at which it is gone, in world units.")] float _sinkingToZ = 2;
    [Setting("Seconds of the fall.")] float _duration = 1.5f;
    [Setting("The explosion; none without one.", PlaysOnce = true)] SceneObject? _deadEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting(Names = "Sound")] string _explodeSound = "general_explode";
    [Setting("What flies.")] Transform model;
    [Setting("What lies there after the crash. Without it the unit only bursts.")] Transform? fakeModel;
    [Setting] SceneObject? _fakeShadow;
    [Setting] Collider? _collider;
    [Setting] FlyDeathManager? _flyDeathManager;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Read once at creation, because the fall changes the model's local position and OnEnabled
    /// needs the one from before.
    /// </summary>
    Vector3 _flyingPlace;

    protected override void OnCreated() => _flyingPlace = model.LocalPosition;

    protected override void OnEnabled()
    {
        model.LocalPosition = _flyingPlace;
        model.Object.Show();
        fakeModel?.Object.Hide();
        _fakeShadow?.Show();
        _collider?.Enabled = true;
    }

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0) return;
        ShowExplosion();
        _fakeShadow?.Hide();
        _collider?.Enabled = false;
        if (fakeModel is not null) StartRoutine(FallAndSink(fakeModel));
    }

    IEnumerator<Wait> FallAndSink(Transform wreck)
    {
        yield return Wait.For(model.MoveLocalTo(PlaceOfCrash(), _duration).WithEase(Ease.OutSine));
        Crash(wreck);
        yield return Wait.Seconds(_waitTime);
        // Z grows downwards, and the test is on the wreck's position, not on the way it has gone.
        // From a height of 0, steps of 0.05 take about 40 of them to pass 2.
        while (wreck.Position.Z <= _sinkingToZ)
        {
            wreck.Position += Vector3.UnitZ * _sinkingSpeed;
            yield return Wait.Step;
        }
        if (_destroy) PoolServices.DeSpawnEnemy(Object, destroyIfNotPooled: true);
        else Object.Hide();
    }

    Vector3 PlaceOfCrash()
    {
        // The place is local to the model's parent, so a height of 0 brings the model down to the
        // parent's own level.
        if (_disableFalling) return new Vector3(World.Random.Range(-0.5f, 0.5f), 0, 0);
        return new Vector3(World.Random.Range(-3f, 3f), World.Random.Range(5f, 7f), 0);
    }

    void Crash(Transform wreck)
    {
        if (_flyDeathManager is not null)
        {
            // VisualDie spawns the crew at the manager's own position, so the manager has to be
            // moved to the crash, at ground height, before the call.
            _flyDeathManager.Transform.Position = model.Position.WithZ(0);
            _flyDeathManager.VisualDie();
        }
        // The wreck takes over the model's place and rotation before the two are swapped, so that
        // nothing seems to jump.
        wreck.Place(model.Position, model.Rotation);
        if (_deadEffect is not null)
        {
            World.Shakes.Short3D(0.2f, 20, 4);
            AudioManager.Play2DSfx(_explodeSound);
            ShowExplosion();
        }
        model.Object.Hide();
        wreck.Object.Show();
    }

    void ShowExplosion()
    {
        if (_deadEffect is not null) PoolServices.SpawnEffect(_deadEffect, model.Position, GameServices.RotIdentity, _scaleFactor);
    }
}
