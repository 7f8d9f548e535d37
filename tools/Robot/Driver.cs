namespace Drellix.Robot;

/// <summary>
/// Drives by keys like a careful player: up the road to the gate, stops where its gun reaches somebody, steps out of the way of
/// shots that it has had time to see, and goes round what stands in the way.
/// </summary>
sealed class Driver
{
    const int FramesToReact = 15, LooksWithoutTarget = 7;

    /// <summary>Share of the shots that it notices in time.</summary>
    const float Attention = 0.6f;

    /// <summary>World units.</summary>
    const float Sight = 8, Room = 1.1f, ClosestEnemy = 3.5f, MineRoom = 1.8f;

    /// <summary>Seconds that a move is thought ahead.</summary>
    const float Ahead = 0.7f, Between = 0.1f;

    static readonly Vector2[] _ways =
        [default, new(0, 1), new Vector2(1, 1).Normal(), new(1, 0), new Vector2(1, -1).Normal(), new(0, -1),
            new Vector2(-1, -1).Normal(), new(-1, 0), new Vector2(-1, 1).Normal()];

    readonly record struct Shot(Vector2 Place, Vector2 Speed);

    readonly World _world;
    readonly DrellixPlayer _squad;
    readonly PlayerCombat _combat;
    readonly PlayerShooter _shooter;
    readonly Scout _scout;
    readonly CastHit[] _hits = new CastHit[128];
    readonly List<Vector2> _mines = [];
    readonly List<Shot> _shots = [];
    Dictionary<Collider, Vector2> _seen = [], _seenBefore = [];
    readonly Patience _patience = new();
    readonly Hops _hops = new();
    readonly Choices _choices;
    int _frame, _idleLooks;

    public Driver(World world)
    {
        _world = world;
        _squad = world.Scenes.FindFirst<DrellixPlayer>()!;
        _combat = _squad.Get<PlayerCombat>()!;
        _shooter = _squad.Get<PlayerShooter>()!;
        _choices = new Choices(world);
        _scout = new Scout(world, _squad.Transform);
        world.Scenes.Active.Container.Signals.Subscribe<PlayerNoMoreSignal>(() => IsLost = true);
    }

    public bool IsLost { get; private set; }

    /// <summary>Way up the road.</summary>
    public float Place => _squad.Transform.Position.Y;

    public string Goal { get; private set; } = "";

    float Speed => 5;

    public void Drive()
    {
        if (_frame++ % FramesToReact != 0 || _choices.Answer()) return;
        var here = _squad.Transform.Position.Flat();
        LookAtShots(here);
        LookAtMines(here);
        var enemy = NearestEnemy(here);
        if (enemy is not null && IsFighting(here, enemy))
        {
            _patience.Reset(here);
            Steer(Best(here, default, enemy));
            PressSkill();
            return;
        }
        if (_hops.IsLookingOut(here))
        {
            Steer(Best(here, default, enemy));
            return;
        }
        var goal = ChooseGoal(enemy);
        bool isPatient = !_patience.IsAtEnd(here);
        var way = isPatient || !_patience.IsRamming ? _scout.WayTo(goal) : (goal.Flat() - here).Normal();
        Steer(isPatient ? Best(here, way, enemy) : way);
    }

    void PressSkill()
    {
        if (_frame / FramesToReact % 8 == 0) _world.Input.PressKey(Key.Space);
        else _world.Input.ReleaseKey(Key.Space);
    }

    /// <summary>A shot counts once it was seen twice; from that follows where it flies.</summary>
    void LookAtShots(Vector2 here)
    {
        (_seen, _seenBefore) = (_seenBefore, _seen);
        _seen.Clear();
        _shots.Clear();
        int count = _world.Physics.CircleOverlap(here, Sight, 1 << Layers.EnemyShot, _hits);
        for (int i = 0; i < count; i++)
        {
            var shot = _hits[i].Collider;
            var place = shot.Transform.Position.Flat();
            _seen[shot] = place;
            if (IsNoticed(shot) && _seenBefore.TryGetValue(shot, out var before)) _shots.Add(new Shot(place, (place - before) * 60 / FramesToReact));
        }
    }

    static bool IsNoticed(Collider shot) => shot.Object.Id * 0.618f % 1 < Attention;

    void LookAtMines(Vector2 here)
    {
        _mines.Clear();
        int count = _world.Physics.CircleOverlap(here, Sight, 1 << Layers.Default, _hits);
        for (int i = 0; i < count; i++)
            if (_hits[i].Collider.Object.Get<Mine>() is not null) _mines.Add(_hits[i].Collider.Transform.Position.Flat());
    }

    BaseEnemy? NearestEnemy(Vector2 here) => LevelManager.Instance.OnScreenEnemies
        .Where(enemy => enemy.IsAlive() && !enemy.IsDestroyed())
        .MinBy(enemy => Vector2.DistanceSquared(enemy.Transform.Position.Flat(), here));

    /// <summary>Somebody is in reach. The gun finds its target as soon as the squad stands; if it does not, the squad goes on.</summary>
    bool IsFighting(Vector2 here, BaseEnemy enemy)
    {
        if (_shooter.ShooterInfo is not { } gun) return false;
        var way = enemy.Transform.Position.Flat() - here;
        float length = way.Length();
        bool isSeen = length <= gun.currentRange && !_world.Physics.Ray(here, way / length, length, (1 << Layers.Obstacle) | (1 << Layers.SightBlock), out _);
        _idleLooks = !isSeen || gun.HasTarget ? 0 : _idleLooks + 1;
        return isSeen && _idleLooks < LooksWithoutTarget;
    }

    /// <summary>Whoever is near comes first, then the gate; while that is closed, those who were passed by.</summary>
    Vector3 ChooseGoal(BaseEnemy? enemy)
    {
        if (enemy is not null) return Go(enemy.Transform, enemy.Object.Name);
        var gate = _world.Scenes.FindFirst<LevelGate>();
        bool isOpen = gate?.Object.GetBelow<GatePassage>() is not null;
        if (!isOpen && LevelManager.Instance.GetNearestAliveEnemyFromPoint(_squad.Transform.Position) is { } next) return Go(next, next.Object.Name);
        return gate is null ? _squad.Transform.Position + Vector3.UnitY * 5 : Go(gate.Transform, "the gate") + gate.Transform.Up * 3;
    }

    Vector3 Go(Transform transform, string name)
    {
        Goal = name;
        return transform.Position;
    }

    Vector2 Best(Vector2 here, Vector2 wanted, BaseEnemy? enemy)
    {
        Vector2 best = default;
        float least = float.PositiveInfinity;
        foreach (var way in _ways)
        {
            float cost = Danger(here, way) + (wanted.HasDirection() ? 1 - Vector2.Dot(way, wanted) : way.HasDirection() ? 0.5f : 0);
            if (enemy is not null) cost += Crowding(here + way * (Speed * Ahead), enemy);
            if (way.HasDirection() && _world.Physics.CircleCast(here, 0.5f, way, 1, (1 << Layers.Obstacle) | (1 << Layers.HighBlock), out _)) cost += 3;
            if (way.HasDirection() && _mines.Exists(mine => Vector2.Distance(mine, here + way * MineRoom) < MineRoom)) cost += 2;
            if (cost >= least) continue;
            (least, best) = (cost, way);
        }
        return best;
    }

    static float Crowding(Vector2 place, BaseEnemy enemy)
    {
        float distance = Vector2.Distance(place, enemy.Transform.Position.Flat());
        return distance < ClosestEnemy ? (ClosestEnemy - distance) * 0.6f : 0;
    }

    /// <summary>How many shots would hit on a way, sooner ones counting more.</summary>
    float Danger(Vector2 here, Vector2 way)
    {
        float danger = 0;
        foreach (var shot in _shots)
            for (float time = Between; time <= Ahead; time += Between)
            {
                var apart = here + way * (Speed * time) - shot.Place - shot.Speed * time;
                if (apart.LengthSquared() > Room * Room) continue;
                danger += 2 - time;
                break;
            }
        return danger;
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
