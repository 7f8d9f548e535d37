namespace Drellix.Game.Battle.Strategies;

/// <summary>Stands between the squad and the weakest ally near by. No two of them guard the same one.</summary>
[Partner]
public sealed class ProtectAgentMoveStrategy : ABaseAgentMoveStrategy
{
    /// <summary>Share of the way from the ally to the squad.</summary>
    const float Stand = 0.4f;

    /// <summary>Degrees, seen from the squad, within which it covers its ally.</summary>
    const float Covered = 20;

    /// <summary>Seconds from the arrival of a unit until it looks for somebody to guard.</summary>
    const float LookDelay = 0.5f;

    [Setting("Layers that it may not run into, as a mask.")] int _collisionLayer = 1 << Layers.Obstacle | 1 << Layers.Construct;
    [Setting("World units to an ally's edge.")] float _range = 12;
    [Inject] readonly PlayerTransform _playerTransform;

    BaseEnemy? _agentToProtect;
    bool _isProtecting;

    public override bool IsMoving => _isProtecting;

    public override void OnExecute()
    {
        _isProtecting = true;
        FindAgent();
    }

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        var here = Here.Flat();
        if (!_agentToProtect.IsAlive() || _agentToProtect.IsDestroyed())
        {
            _agentToProtect = null;
            _isProtecting = false;
            return Hold(here);
        }
        var ally = _agentToProtect.Transform.Position;
        var place = Vector3.Lerp(ally, _playerTransform.GetPosition, Stand);
        var next = Vectors.Toward(here, place.Flat(), _base.GetEnemyRecord().MovementSpeed * _speedMultiply * deltaTime);
        if (!IsSafeMove(here, next)) return Hold(here);
        _animator?.SetMovement(GaitTo(here, next, ally.Flat()));
        return next;
    }

    public override Quaternion ComputeNextRotation(float deltaTime) => Heading.OfUnit(_playerTransform.GetPosition - Here);

    protected override void OnCreated()
    {
        base.OnCreated();
        ListenWhileOn<EnemyDieSignal>(OnEnemyDie);
        ListenWhileOn<EnemySpawnSignal>(OnEnemySpawned);
    }

    static BaseEnemy? GuardedBy(BaseEnemy unit) => unit.Object.GetBelow<ProtectAgentMoveStrategy>()?._agentToProtect;

    Vector2 Hold(Vector2 here)
    {
        _animator?.SetMovement(ShieldTroopAnimator.MOVE_VALUE_IDLE_PROTECT);
        return here;
    }

    int GaitTo(Vector2 here, Vector2 next, Vector2 ally)
    {
        var squad = _playerTransform.GetPosition.Flat();
        if (Vectors.AngleBetween(here - squad, ally - squad) > Covered) return AEnemyAnimator.MOVE_VALUE_WALK;
        float change = Vector2.DistanceSquared(next, ally) - Vector2.DistanceSquared(here, ally);
        if (change == 0) return ShieldTroopAnimator.MOVE_VALUE_IDLE_PROTECT;
        return change < 0 ? ShieldTroopAnimator.MOVE_VALUE_WALK_BACK : ShieldTroopAnimator.MOVE_VALUE_WALK_PROTECT;
    }

    bool IsSafeMove(Vector2 here, Vector2 next) =>
        !World.Physics.Ray(here, next - here, Vector2.Distance(here, next) + _base.EnemySize, _collisionLayer, out _, triggers: false);

    /// <summary>The one with the least health by its table; of equals the nearest.</summary>
    void FindAgent()
    {
        _agentToProtect = null;
        var units = LevelManager.Instance.OnScreenEnemies;
        float leastHp = float.MaxValue, leastDistance = float.MaxValue;
        foreach (var unit in units)
        {
            if (unit == _base || unit.IsDestroyed() || IsTaken(unit, units)) continue;
            float distance = Vector2.Distance(Here.Flat(), unit.GetColliderTarget().Position.Flat());
            float hp = unit.GetEnemyRecord().Hp;
            if (distance - unit.EnemySize >= _range || hp > leastHp || (hp == leastHp && distance >= leastDistance)) continue;
            _agentToProtect = unit;
            leastHp = hp;
            leastDistance = distance;
        }
        _isProtecting = true;
    }

    bool IsTaken(BaseEnemy unit, List<BaseEnemy> units)
    {
        if (unit.Object.GetBelow<ProtectAgentMoveStrategy>() is not null) return true;
        foreach (var other in units)
            if (other != _base && GuardedBy(other) == unit) return true;
        return false;
    }

    void OnEnemyDie(EnemyDieSignal signal)
    {
        if (signal.enemy == _agentToProtect) FindAgent();
    }

    void OnEnemySpawned() => Later(Wait.Seconds(LookDelay), FindAgentIfFree);

    void FindAgentIfFree()
    {
        if (_agentToProtect is null) FindAgent();
    }
}
