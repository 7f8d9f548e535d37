namespace Drellix.Game.Battle.Units;

/// <summary>What the range of a condition is measured by.</summary>
public enum RangeSource { AttackRange, DetectRange, Custom }

/// <summary>
/// Conditions on the way to the target. The range is one of the unit's table and reaches to the target's edge, or a setting. A
/// sandstorm changes it for the time being.
/// </summary>
public abstract class BaseRangeCondition : ACondition
{
    [Setting] BaseEnemy _baseEnemy;
    [Setting("World units, where the table does not give it.")] float _distance = 10;
    [Inject] protected readonly IEnemyTarget _enemyTarget;

    float? _stormRange;

    protected virtual RangeSource Source => RangeSource.AttackRange;

    /// <summary>World units from the target's middle that count as its edge.</summary>
    protected virtual float Reach => GameServices.PlayerSize;

    protected virtual bool FeelsStorms => true;

    /// <summary>From where the unit is hit: what stands on a roof or flies is hit further up the map, and has no longer arm than the squad.</summary>
    protected float Way => Vector3.Distance(_enemyTarget.GetCurrentTargetPosition(), _baseEnemy.GetColliderTarget().Position);

    protected float Range => _stormRange ?? ClearRange;

    protected EnemyRecord Record => _baseEnemy.GetEnemyRecord();

    float ClearRange => OwnRange + Reach;

    float OwnRange => Source switch
    {
        RangeSource.AttackRange => Record.AttackRange,
        RangeSource.DetectRange => Record.DetectRange,
        _ => _distance,
    };

    public override void Init(SignalBus signalBus)
    {
        base.Init(signalBus);
        signalBus.Subscribe<EnemyDetectRangeChangedSignal>(OnRangeChanged);
    }

    /// <summary>Storms count in the area that a unit looks over; some ranges are ways and shrink by the value itself.</summary>
    protected virtual float LengthOf(float value) => MathF.Sqrt(value);

    /// <summary>One that died in a storm sees clearly when it comes back.</summary>
    protected override void OnEnabled() => _stormRange = null;

    void OnRangeChanged(EnemyDetectRangeChangedSignal signal)
    {
        if (FeelsStorms) _stormRange = LengthOf(signal.value) * (signal.isPercent ? ClearRange : 1);
    }
}

/// <summary>The range is a setting.</summary>
public abstract class ACustomRangeCondition : BaseRangeCondition
{
    [Setting("Measures to the target's edge, not to its middle.")] bool _usePlayerSize;

    protected sealed override RangeSource Source => RangeSource.Custom;

    protected sealed override float Reach => _usePlayerSize ? base.Reach : 0;
}

/// <summary>The target is within the range of attack.</summary>
public sealed class InRangeCondition : BaseRangeCondition
{
    public override bool IsFilled() => Way < Range;
}

/// <summary>The target is beyond the range of attack.</summary>
public sealed class OutRangeCondition : BaseRangeCondition
{
    public override bool IsFilled() => Way > Range;
}

/// <summary>The target is where the unit would notice it.</summary>
public sealed class InDetectRangeCondition : BaseRangeCondition
{
    protected override RangeSource Source => RangeSource.DetectRange;

    public override bool IsFilled() => Way < Range;
}

/// <summary>The target is too far away to be noticed.</summary>
public sealed class OutDectectRangeCondition : BaseRangeCondition
{
    protected override RangeSource Source => RangeSource.DetectRange;

    public override bool IsFilled() => Way > Range;
}

/// <summary>The target is nearer than the distance that is set.</summary>
public sealed class InCustomRangeCondition : ACustomRangeCondition
{
    public override bool IsFilled() => Way < Range;
}

/// <summary>The target is further away than the distance that is set.</summary>
public sealed class OutRangeCustomCondition : ACustomRangeCondition
{
    public override bool IsFilled() => Way > Range;
}

/// <summary>Holds for good once the target was near.</summary>
public sealed class OneTimeInCustomRangeCondition : ACustomRangeCondition
{
    bool _isFill;

    protected override bool FeelsStorms => false;

    public override bool IsFilled()
    {
        _isFill |= Way < Range;
        return _isFill;
    }
}

/// <summary>Looks only now and then.</summary>
public sealed class InRangeDelayCondition : BaseRangeCondition
{
    [Setting("Seconds between two looks.")] float _delayTime = 1;

    float _counter;

    public override bool IsFilled()
    {
        _counter += GameTime.StepLength;
        if (_counter < _delayTime) return false;
        _counter = 0;
        return Way < Range;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _counter = 0;
    }
}

/// <summary>In range and ahead of the unit.</summary>
public class InConeRangeCondition : BaseRangeCondition
{
    [Setting("Degrees to each side.")] int _angle = 45;
    [Setting("Looks ahead along its forward axis; its own object without one.")] Transform? _body;

    protected override float Reach => GameServices.HalfPlayerSize;

    protected sealed override bool FeelsStorms => false;

    public override bool IsFilled()
    {
        var way = (_enemyTarget.GetCurrentTargetPosition() - Transform.Position).Flat();
        return way.Length() < Range && Vectors.AngleBetween(way, (_body ?? Transform).Forward.Flat()) < _angle;
    }
}

public sealed class InConeCustomRangeCondition : InConeRangeCondition
{
    protected override RangeSource Source => RangeSource.Custom;

    protected override float Reach => 0;
}

/// <summary>In range, and nothing stands between.</summary>
public sealed class InRangeNoObstacleCondition : BaseRangeCondition
{
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;

    protected override float LengthOf(float value) => value;

    public override bool IsFilled()
    {
        var here = Transform.Position.Flat();
        var way = _enemyTarget.GetCurrentTargetPosition().Flat() - here;
        return way.Length() < Range && !World.Physics.Ray(here, way, way.Length(), mask, out _);
    }
}

/// <summary>In range, and nothing stands in the way of something as wide as the unit.</summary>
public sealed class InRangeArmouredBulldozerCondition : BaseRangeCondition
{
    [Setting("World units.")] float radius = 1;
    [Setting("Layers that block the way, as a mask.")] int mask = 1 << Layers.Obstacle;

    protected override float LengthOf(float value) => value;

    public override bool IsFilled()
    {
        var here = Transform.Position.Flat();
        var way = _enemyTarget.GetCurrentTargetPosition().Flat() - here;
        return way.Length() < Range && !World.Physics.CircleCast(here, radius, way, way.Length(), mask, out _);
    }
}

/// <summary>Near, or so far that the unit gives up: false only in the ring between.</summary>
public class AggroOutRangeCondition : BaseRangeCondition
{
    [Setting("World units from the range to where it gives up.")] float _aggroDistance = 5;

    protected sealed override bool FeelsStorms => false;

    /// <summary>A little inside of the range, so that whoever stops there is sure to hit.</summary>
    protected virtual float Near => MathF.Sqrt(Range * (Range - 1));

    protected virtual float GiveUp => Range + _aggroDistance;

    public override bool IsFilled() => Way < Near || Way > GiveUp;
}

/// <summary>Near enough to be noticed, or so far that the unit gives up.</summary>
public sealed class AggroOutDetectRange : AggroOutRangeCondition
{
    protected override RangeSource Source => RangeSource.DetectRange;

    protected override float Near => Range;
}

/// <summary>Near enough to attack, or too far away to be noticed.</summary>
public sealed class AgrroOutRangeFollowDetectCondition : AggroOutRangeCondition
{
    protected override float GiveUp => Record.DetectRange + GameServices.PlayerSize;
}
