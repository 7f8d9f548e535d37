namespace Drellix.Game.Battle.Strategies;

/// <summary>Chooses a way as a run begins, and keeps to it.</summary>
public abstract class AFixedWayStrategy : AStraightMoveStrategy
{
    const int Tries = 36, Blocking = 1 << Layers.Obstacle | 1 << Layers.Construct;

    /// <summary>World units that must be free.</summary>
    const float Free = 10;

    /// <summary>Degrees from one try to the next.</summary>
    const float Step = 10;

    [Setting("World units a second.")] protected float _speed = 1;

    Vector2 _way;

    public override void OnExecute() => _way = ChooseWay();

    public override Vector2 ComputeNextMovement(float deltaTime) => Go(_way * (_speed * deltaTime), Gait);

    protected virtual int Gait => AEnemyAnimator.MOVE_VALUE_RUN;

    /// <returns>Its length is a factor on the speed.</returns>
    protected abstract Vector2 ChooseWay();

    /// <summary>The way nearest to a wanted one on which nothing stands.</summary>
    /// <param name="aside">Degrees to each side by which chance turns it first.</param>
    protected Vector2 FreeWay(Vector2 wanted, int aside)
    {
        var first = wanted.Normal().Turned(World.Random.Range(-aside, aside));
        float length = MathF.Min(Free, wanted.Length());
        for (int i = 0; i < Tries; i++)
        {
            // To both sides in turns.
            var way = first.Turned((i + 1) / 2 * (i % 2 == 0 ? Step : -Step));
            if (!World.Physics.Ray(Here, way, length, Blocking, out _)) return way;
        }
        return first;
    }
}

/// <summary>A unit that leaves the place where it was made. Until then nobody can call it to a fight.</summary>
public abstract class ALeavingStrategy : AFixedWayStrategy
{
    [Setting("Degrees to each side by which chance turns its way.")] float _randomAngle;
    [Inject] readonly EnemyState _state;

    protected override int Gait => AEnemyAnimator.MOVE_VALUE_WALK;

    protected abstract Vector2 Way { get; }

    public override void Init() => _state.IsSpawning = true;

    public override void Clear()
    {
        base.Clear();
        _state.IsSpawning = false;
    }

    protected sealed override Vector2 ChooseWay() => Way.Turned(World.Random.Range(-_randomAngle, _randomAngle));
}

public sealed class ForwardMovementStrategy : ALeavingStrategy
{
    [Setting("On the map; its length is a factor on the speed.")] Vector2 baseDirection = -Vector2.UnitY;

    protected override Vector2 Way => baseDirection;
}

/// <summary>Out of what made it, against that one's upward axis. From then on it belongs to the battle.</summary>
public sealed class ForwardParentMovementStrategy : ALeavingStrategy
{
    protected override Vector2 Way => -(_base.Transform.Parent?.Up ?? Vector3.UnitY).Flat();

    public override void OnExecute()
    {
        base.OnExecute();
        _base.Transform.SetParent(PoolServices.EnemyPoolTransform, keepWorld: true);
    }
}

/// <summary>Past the squad.</summary>
public sealed class MoveArroundPlayerStrategy : AFixedWayStrategy
{
    const int Side = 90, Aside = 30;

    [Inject] readonly PlayerTransform _playerTrans;

    protected override Vector2 ChooseWay()
    {
        float angle = Vectors.AngleBetween(Vector2.UnitX, _playerTrans.GetPosition.Flat() - Here);
        angle += World.Random.Range(0, 2) == 0 ? -Side : Side;
        return -Angles.DirectionFromRight(angle + World.Random.Range(-Aside, Aside));
    }
}
