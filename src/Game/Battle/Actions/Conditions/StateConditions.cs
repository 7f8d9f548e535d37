/*
 * Conditions about the present state of the scene: lines of sight, places, angles, health and the
 * player. Most work out their answer anew from positions or health at each question and keep
 * nothing between. PlayerImmortalStateCondition differs: it remembers what the last signal said,
 * so it has to be initialised before that signal is fired.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>Something stands between the unit and its target.</summary>
public class ObstacleCondition : ACondition
{
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;
    [Inject] readonly IEnemyTarget _enemyTarget;

    public override bool IsFilled()
    {
        // Height is left out of both ends, so the ray runs level and just as far as the target.
        var here = Transform.Position.Flat();
        var way = _enemyTarget.GetCurrentTargetPosition().Flat() - here;
        return World.Physics.Ray(here, way, way.Length(), mask, out _);
    }
}

public sealed class NoObstacleCondition : ObstacleCondition
{
    public override bool IsFilled() => !base.IsFilled();
}

/// <summary>Two things are in the same place.</summary>
public sealed class CloseToTargetCondition : ACondition
{
    [Setting] Transform _checkBody;
    [Setting] Transform _target;
    [Setting("World units.")] float _accuracy = 0.02f;

    /// <summary>
    /// Height is ignored, so one thing right above the other counts as the same place.
    /// </summary>
    public override bool IsFilled() => Vector2.Distance(_checkBody.Position.Flat(), _target.Position.Flat()) < _accuracy;
}

/// <summary>A part looks at something.</summary>
public sealed class InVisionCondition : ACondition
{
    [Setting("Degrees by which it may miss.")] float _acceptedAngle = 0.01f;
    [Setting] Transform _body;
    [Setting] Transform _target;

    public override bool IsFilled()
    {
        var way = (_target.Position - _body.Position).Flat();
        // Height is left out, so only the turn to the side counts. The default allows almost no
        // miss, so a part that is still turning does not pass.
        return Vectors.AngleBetween(way, _body.Forward.Flat()) < _acceptedAngle;
    }
}

public sealed class HealthBelowCondition : ACondition
{
    [Setting("Points.")] float _triggerHealth;
    [Setting] BaseEnemy _base;

    /// <summary>
    /// The limit itself counts. With a limit of 0 this holds in the same cases as IsDestroyed.
    /// </summary>
    public override bool IsFilled() => _base.Health <= _triggerHealth;
}

public sealed class HealthPercentAboveCondition : ACondition
{
    [Setting("0 to 1.")] float _triggerHealthPercent;
    [Setting] BaseEnemy _base;

    /// <summary>
    /// A share, not points: 50 of 200 is 0.25. At exactly the limit both this and
    /// HealthPercentBelowCondition hold.
    /// </summary>
    public override bool IsFilled() => _base.Health / _base.MaxHealth >= _triggerHealthPercent;
}

public sealed class HealthPercentBelowCondition : ACondition
{
    [Setting("0 to 1.")] float _triggerHealthPercent;
    /// <summary>
    /// Open to other code, so the unit can also be assigned at run time; it must be set before the
    /// first question.
    /// </summary>
    [Setting] public BaseEnemy Base { get; set; }

    public override bool IsFilled() => Base.Health / Base.MaxHealth <= _triggerHealthPercent;
}

public sealed class EnemyAliveCondition : ACondition
{
    [Setting] BaseEnemy _enemy;

    public override bool IsFilled() => !_enemy.IsDestroyed();
}

public sealed class ObjectActiveCondition : ACondition
{
    [Setting] SceneObject? _checkTarget;
    [Setting("Asks whether it is there; false: whether it is gone.")] bool _checkActiveTrue = true;

    /// <summary>
    /// An object that is destroyed counts as gone, the same as one switched off. So with the
    /// setting false, both of these hold.
    /// </summary>
    public override bool IsFilled() => (_checkTarget.IsAlive() && _checkTarget.IsActive) == _checkActiveTrue;
}

/// <summary>The player itself, whatever the unit attacks.</summary>
public sealed class PlayerInRangeCondition : ACondition
{
    [Setting("World units.")] float _distance = 10;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>
    /// The distance is handed over squared, 100 for the default of 10, as the name of the called
    /// method asks.
    /// </summary>
    public override bool IsFilled() =>
        GameServices.IsInSqrRangeWithPlayerSize(Transform.Position, _playerTransform.GetPosition, _distance * _distance);
}

public sealed class PlayerImmortalStateCondition : ACondition
{
    /// <summary>
    /// False until the first signal arrives.
    /// </summary>
    bool _isImmortal;

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<PlayerImmortalSignal>(OnImmortal);
    }

    public override bool IsFilled() => _isImmortal;

    void OnImmortal(PlayerImmortalSignal signal) => _isImmortal = signal.immortal;
}
