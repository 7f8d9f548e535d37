/*
 * Keeps a unit sunk between shots and brings it up for each one. OnEnabled places it below at
 * once; after that OnStartAggro and OnFinishedShot send it down and OnStartAim raises it, each
 * along with the path agent's part in the base class. Both ways lead through Switch, which changes
 * collider, ripples, targetability, animation and height together, and _isDive keeps a repeated
 * call from doing it twice.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Strategies;

/// <summary>The local axis of a dive.</summary>
public enum DoMove { Y = 0, Z = 1 }

/// <summary>Swims below the surface, where nobody can aim at it, and comes up to fire.</summary>
public sealed class AgentDivingSteadyAimBehaviour : AgentSteadyAimBehaviour
{
    [Setting("The model that sinks.")] Transform _visual;
    [Setting] DoMove _move;
    [Setting("World units from its place at the surface.")] float _height = -1.1f;
    [Setting("Seconds.")] float _timeMove = 0.5f;
    [Setting("What shots hit.")] Collider _col;
    /// <summary>
    /// Spawned on the way down, by DiveDown; Resurface spawns none.
    /// </summary>
    [Setting("The splash.", PlaysOnce = true)] SceneObject? _resurfaceEff;
    [Setting("The rings on the water.")] EnemyParticleToggle? _rippleToggle;
    [Setting("The script, which begins below the surface.")] ActsControl _acts;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// One object serves for each send, so its fields are filled anew before it is fired.
    /// </summary>
    readonly EnemyUntargetableSignal _enemyUntargetableSignal = new();
    bool _isDive;

    public override void OnStartAggro()
    {
        DiveDown();
        base.OnStartAggro();
    }

    public override void OnStartAim()
    {
        Resurface();
        base.OnStartAim();
    }

    public override void OnFinishedShot()
    {
        DiveDown();
        base.OnFinishedShot();
    }

    /// <summary>Each life begins below, and with the act that lets it lurk there and come up.</summary>
    protected override void OnEnabled()
    {
        _acts.ResetStartEnded();
        // False although the model is already below, so the first DiveDown still goes through
        // Switch and reports the unit as untargetable.
        _isDive = false;
        _col.Enabled = false;
        // A tween left running from the last life would pull the model away from the place set
        // next.
        _visual.KillTweens();
        _visual.LocalPosition = Place(_height);
    }

    void DiveDown()
    {
        if (_isDive) return;
        if (_resurfaceEff is not null) PoolServices.SpawnEffect(_resurfaceEff, Here, GameServices.RotIdentity, 1);
        Switch(true, _height, AEnemyAnimator.MOVE_VALUE_DIVEDOWN);
    }

    void Resurface()
    {
        if (_isDive) Switch(false, 0, AEnemyAnimator.MOVE_VALUE_RESURFACE);
    }

    void Switch(bool isDive, float height, int gait)
    {
        _isDive = isDive;
        _col.Enabled = !isDive;
        _rippleToggle?.Toggle(!isDive);
        _enemyUntargetableSignal.baseEnemy = _baseEnemy;
        _enemyUntargetableSignal.targetable = !isDive;
        _signalBus.Fire(_enemyUntargetableSignal);
        _animator.SetMovement(gait);
        // A shot may begin while the model is still sinking; the old tween has to end, or both
        // would move it. The new one starts from the height reached so far.
        _visual.KillTweens();
        _visual.MoveLocalTo(Place(height), _timeMove);
    }

    Vector3 Place(float height)
    {
        var place = _visual.LocalPosition;
        return _move == DoMove.Y ? place with { Y = height } : place with { Z = height };
    }
}
