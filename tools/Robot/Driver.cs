using Drellix.Game.Battle.Bosses;
using Drellix.Game.Battle.Missions.Defence;

namespace Drellix.Robot;

/// <summary>
/// Drives by keys like a careful player: up the road to the gate, stops where its gun reaches somebody, steps out of the way of
/// what it has had time to see, and goes round what stands in the way.
/// </summary>
sealed class Driver
{
    const int FramesToReact = 15, FramesASecond = 60, LooksWithoutTarget = 7;

    /// <summary>World units from the edge of an enemy or a boss.</summary>
    const float ClosestEnemy = 2.5f, ClosestBoss = 5;

    /// <summary>World units: from where on it drives straight at its goal, and by which another enemy must be nearer.</summary>
    const float AtHand = 3, Loyalty = 4;

    /// <summary>World units from the middle of a boss's arena, to the sides and along it. Beyond them there is little room to dodge.</summary>
    static readonly Vector2 _open = new(5, 9);

    /// <summary>Seconds that a move is thought ahead.</summary>
    const float Ahead = 0.4f;

    static readonly Vector2[] _ways =
        [default, new(0, 1), new Vector2(1, 1).Normal(), new(1, 0), new Vector2(1, -1).Normal(), new(0, -1),
            new Vector2(-1, -1).Normal(), new(-1, 0), new Vector2(-1, 1).Normal()];

    readonly World _world;
    readonly DrellixPlayer _squad;
    readonly PlayerShooter _shooter;
    readonly Scout _scout;
    readonly Dangers _dangers;
    readonly Care _care;
    readonly Patience _patience = new();
    readonly Hops _hops = new();
    readonly FireWatch _fire = new();
    readonly Choices _choices;
    readonly Vector2 _arena;
    readonly List<AirDefenseMissileSystem> _sites;
    readonly List<ShieldingOre> _ores;
    readonly Ambush? _ambush;
    BaseEnemy? _enemy;
    int _frame, _idleLooks;

    public Driver(World world)
    {
        _world = world;
        _squad = world.Scenes.FindFirst<DrellixPlayer>()!;
        _shooter = _squad.Get<PlayerShooter>()!;
        _choices = new Choices(world);
        _dangers = new Dangers(world);
        _care = new Care(world, _squad.Get<PlayerCombat>()!);
        _scout = new Scout(world, _squad.Transform);
        _sites = world.Scenes.FindAll<AirDefenseMissileSystem>();
        _ores = world.Scenes.FindAll<ShieldingOre>();
        _ambush = Ambush.Find(world);
        _arena = world.Scenes.FindFirst<BossLevelManager>()?.Transform.Position.Flat() ?? default;
        world.Scenes.Active.Container.Signals.Subscribe<PlayerNoMoreSignal>(() => IsLost = true);
    }

    public bool IsLost { get; private set; }

    public Vector2 Place => _squad.Transform.Position.Flat();

    public string Goal { get; private set; } = "";

    /// <summary>World units a second that it counts on.</summary>
    static float Speed => 6;

    static bool IsAtBoss => LevelManager.Instance.State == LevelState.StartedBossFight;

    public void Drive()
    {
        if (_frame++ % FramesToReact != 0 || _choices.Answer()) return;
        var here = Place;
        _dangers.Look(here, (float)FramesToReact / FramesASecond);
        _care.Look();
        var enemy = ChooseEnemy(here);
        bool isCalled = FindCall(here) is not null;
        if (enemy is not null && !isCalled && IsFighting(here, enemy))
        {
            _patience.Reset(here);
            Steer(Best(here, IsAtBoss && _care.Repair() is { } repair ? (repair.Flat() - here).Normal() : default, enemy));
            PressSkill();
            return;
        }
        if (!IsAtBoss && !isCalled && _hops.IsLookingOut(here))
        {
            Steer(Best(here, default, enemy));
            return;
        }
        var goal = ChooseGoal(enemy).Flat();
        if ((isCalled || _ambush is not null) && Vector2.Distance(here, goal) < AtHand / 2)
        {
            // It waits there; the gun works meanwhile.
            _patience.Reset(here);
            Steer(Best(here, default, enemy));
            return;
        }
        var remedy = _patience.Look(here);
        bool isStraight = IsAtBoss || Vector2.Distance(here, goal) < AtHand || remedy == Remedy.Ram;
        var way = isStraight ? (goal - here).Normal() : _scout.WayTo(goal.At(0));
        Steer(remedy switch
        {
            Remedy.None => Best(here, way, enemy),
            Remedy.StandAndFire => default,
            Remedy.Left => new Vector2(-way.Y, way.X),
            Remedy.Right => new Vector2(way.Y, -way.X),
            _ => way,
        });
    }

    void PressSkill()
    {
        if (_frame / FramesToReact % 8 == 0) _world.Input.PressKey(Key.Space);
        else _world.Input.ReleaseKey(Key.Space);
    }

    /// <summary>The nearest one; whoever it has begun with counts as nearer, or it would drive to and fro between two groups.</summary>
    BaseEnemy? ChooseEnemy(Vector2 here) => _enemy = LevelManager.Instance.OnScreenEnemies
        .Where(static enemy => enemy.IsAlive() && !enemy.IsDestroyed())
        .MinBy(enemy => Vector2.Distance(enemy.Transform.Position.Flat(), here) - (enemy == _enemy ? Loyalty : 0));

    /// <summary>Whom an ore shields, nobody can hurt before it is broken: then that is what to get at.</summary>
    Vector3 AimAt(BaseEnemy enemy)
    {
        var place = enemy.Transform.Position;
        if (!enemy.IsGuarded) return place;
        var whole = _ores.Where(static ore => ore.Object is { IsGone: false, IsActive: true });
        return whole.MinBy(ore => Vector3.DistanceSquared(ore.Transform.Position, place))?.Transform.Position ?? place;
    }

    /// <summary>Somebody is in reach. The gun finds its target as soon as the squad stands; if it does not, the squad goes on.</summary>
    bool IsFighting(Vector2 here, BaseEnemy enemy)
    {
        if (_shooter.ShooterInfo is not { } gun) return false;
        var way = AimAt(enemy).Flat() - here;
        float length = way.Length();
        bool isSeen = length <= gun.currentRange && !_world.Physics.Ray(here, way / length, length, (1 << Layers.Obstacle) | (1 << Layers.SightBlock), out _);
        _idleLooks = !isSeen || gun.HasTarget ? 0 : _idleLooks + 1;
        return isSeen && _idleLooks < LooksWithoutTarget && (IsAtBoss || !_fire.IsInVain());
    }

    /// <summary>The nearest missile site that waits for the squad. Airships cost more than those on the road.</summary>
    Vector3? FindCall(Vector2 here) => _sites.Select(static site => site.Call).Where(static zone => zone is not null)
        .MinBy(zone => Vector2.DistanceSquared(zone!.Value.Flat(), here));

    /// <summary>A repair, if it is needed, then whoever is near, then the gate; while that is closed, those who were passed by.</summary>
    Vector3 ChooseGoal(BaseEnemy? enemy)
    {
        if (!IsAtBoss && _care.Repair() is { } repair) return Go(repair, "a repair");
        if (FindCall(Place) is { } zone) return Go(zone, "a missile site");
        if (_ambush is not null) return Go(_ambush.Place(Place), "the train");
        if (enemy is not null) return Go(AimAt(enemy), enemy.Object.Name);
        var gate = _world.Scenes.FindFirst<LevelGate>();
        bool isOpen = gate?.Object.GetBelow<GatePassage>() is not null;
        if (!isOpen && LevelManager.Instance.GetNearestAliveEnemyFromPoint(_squad.Transform.Position) is { } next) return Go(next.Position, next.Object.Name);
        return gate is null ? _squad.Transform.Position + Vector3.UnitY * 5 : Go(gate.Transform.Position + gate.Transform.Up * 3, "the gate");
    }

    Vector3 Go(Vector3 place, string name)
    {
        Goal = name;
        return place;
    }

    Vector2 Best(Vector2 here, Vector2 wanted, BaseEnemy? enemy)
    {
        Vector2 best = default;
        float least = float.PositiveInfinity;
        int walls = (1 << Layers.Obstacle) | (1 << Layers.HighBlock);
        // The edge of a basin: who presses against it drives, and does not fire.
        if (IsAtBoss) walls |= (1 << Layers.PathBlock) | (1 << Layers.Water);
        foreach (var way in _ways)
        {
            float cost = _dangers.On(here, way, Speed) + (wanted.HasDirection() ? 1 - Vector2.Dot(way, wanted) : way.HasDirection() ? 0.5f : 0);
            var end = here + way * (Speed * Ahead);
            if (enemy is not null) cost += Crowding(end, enemy);
            if (IsAtBoss) cost += Cornered(end);
            if (way.HasDirection() && _world.Physics.CircleCast(here, 0.5f, way, 1, walls, out _)) cost += 3;
            if (cost >= least) continue;
            least = cost;
            best = way;
        }
        return best;
    }

    static float Crowding(Vector2 place, BaseEnemy enemy)
    {
        float distance = Vector2.Distance(place, enemy.Transform.Position.Flat()) - enemy.EnemySize;
        float closest = enemy.IsBoss ? ClosestBoss : ClosestEnemy;
        return distance < closest ? (closest - distance) * 0.6f : 0;
    }

    /// <summary>Whoever fights a boss soon learns to stay out of the corners.</summary>
    float Cornered(Vector2 place)
    {
        var beyond = Vector2.Max(Vector2.Abs(place - _arena) - _open, default);
        return (beyond.X + beyond.Y) * 0.4f;
    }

    void Steer(Vector2 way)
    {
        Hold(Key.W, way.Y > 0.3f);
        Hold(Key.S, way.Y < -0.3f);
        Hold(Key.D, way.X > 0.3f);
        Hold(Key.A, way.X < -0.3f);
    }

    void Hold(Key key, bool isHeld)
    {
        if (isHeld == _world.Input.IsHeld(key)) return;
        if (isHeld) _world.Input.PressKey(key);
        else _world.Input.ReleaseKey(key);
    }
}
