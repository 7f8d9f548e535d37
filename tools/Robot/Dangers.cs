using Drellix.Game.Battle.Bosses;
using Drellix.Game.Battle.Projectiles;

namespace Drellix.Robot;

/// <summary>What the robot has seen that will hurt, and how much of it lies on a way.</summary>
sealed class Dangers(World world)
{
    /// <summary>Share of the shots that it notices in time; more of them with nobody but a boss to watch.</summary>
    const float Attention = 0.6f, BossAttention = 0.8f;

    /// <summary>World units: how far it looks, and how close things may pass by its middle.</summary>
    const float Sight = 8, ShotRoom = 1.1f, MineRoom = 1.5f, FireRoom = 1.6f, RollerRoom = 2.1f, GrenadeRoom = 2.5f, LaneRoom = 1;

    /// <summary>World units a second from which a unit counts as ramming.</summary>
    const float RammingSpeed = 6;

    /// <summary>Seconds that a way is thought ahead, and that its end is.</summary>
    const float Ahead = 0.7f, Between = 0.1f, Soon = 0.4f;

    const int LooksToKeepOff = 8;

    /// <summary>The rim of marks on the ground.</summary>
    const string ZoneIcon = "fx/zone";

    /// <summary>World units.</summary>
    const float SamePlace = 0.5f, ShortestBeam = 3;

    /// <summary>All beams of enemies have a dark rim.</summary>
    static readonly Colour _rimOfBeams = new(0x4A / 255f, 0x0A / 255f, 0x24 / 255f);

    /// <summary>Something that flies or rolls.</summary>
    readonly record struct Mover(Vector2 Place, Vector2 Speed, float Room);

    /// <summary>Ground to keep off. Some of it hurts only whoever stays there.</summary>
    readonly record struct Spot(Vector2 Place, float Room, bool HurtsInPassing);

    /// <summary>What is about to be run over.</summary>
    readonly record struct Lane(Vector2 From, Vector2 Way, float Length, float Room)
    {
        public Vector2 Aside => new(-Way.Y, Way.X);

        public bool Holds(Vector2 place) =>
            MathF.Abs(Vector2.Dot(place - From, Aside)) < Room && Vector2.Dot(place - From, Way) is var along && along > -Room && along < Length + Room;
    }

    /// <summary>Whether it is noticed is settled when it comes into sight; shots come from pools, so their objects don't tell them apart.</summary>
    readonly record struct Sighting(Vector2 Place, bool IsNoticed);

    readonly CastHit[] _hits = new CastHit[128];
    readonly List<Mover> _movers = [];
    readonly List<Spot> _spots = [];
    /// <summary>A mark is gone when the run begins, so it is kept in mind for some looks.</summary>
    readonly Dictionary<GroundLane, (Lane Lane, int Looks)> _lanes = [];
    Dictionary<Component, Sighting> _seen = [], _seenBefore = [];

    /// <summary>Lines of light, which burn or are about to.</summary>
    readonly List<Lane> _beams = [];

    static bool IsAtBoss => LevelManager.Instance.State == LevelState.StartedBossFight;

    static float AttentionNow => IsAtBoss ? BossAttention : Attention;

    /// <param name="seconds">Since the last look.</param>
    public void Look(Vector2 here, float seconds)
    {
        (_seen, _seenBefore) = (_seenBefore, _seen);
        _seen.Clear();
        _movers.Clear();
        _spots.Clear();
        int count = world.Physics.CircleOverlap(here, Sight, (1 << Layers.EnemyShot) | (1 << Layers.Default) | (1 << Layers.Construct), _hits);
        for (int i = 0; i < count; i++) Judge(_hits[i].Collider, seconds);
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
            if (enemy.IsAlive() && SpeedOf(enemy, seconds) is { } speed && speed.Length() > RammingSpeed)
                _movers.Add(new Mover(enemy.Transform.Position.Flat(), speed, enemy.EnemySize + LaneRoom));
        foreach (var grenade in world.Scenes.FindAll<EnemyGrenadeBullet>())
            if (See(grenade).IsNoticed) _spots.Add(new Spot(grenade.Transform.Position.Flat(), GrenadeRoom, HurtsInPassing: false));
        foreach (var shell in world.Scenes.FindAll<TroopCanonBullet>())
            if (See(shell).IsNoticed) _spots.Add(new Spot(shell.Goal.Flat(), GrenadeRoom, HurtsInPassing: false));
        foreach (var missile in world.Scenes.FindAll<ACurveMissile>())
            if (See(missile).IsNoticed) _spots.Add(new Spot(missile.Goal.Flat(), GrenadeRoom, HurtsInPassing: false));
        foreach (var mine in world.Scenes.FindAll<TimerMine>())
            if (See(mine).IsNoticed) _spots.Add(new Spot(mine.Transform.Position.Flat(), GrenadeRoom, HurtsInPassing: false));
        _beams.Clear();
        if (IsAtBoss) LookAround(here);
        foreach (var lane in world.Scenes.FindAll<GroundLane>()) _lanes[lane] = (Read(lane), LooksToKeepOff);
        foreach (var (mark, lane) in _lanes.ToArray())
            if (lane.Looks > 0) _lanes[mark] = lane with { Looks = lane.Looks - 1 };
            else _lanes.Remove(mark);
    }

    /// <summary>How much a way hurts; none means to stay. Sooner hits count more.</summary>
    public float On(Vector2 here, Vector2 way, float speed)
    {
        float danger = 0;
        foreach (var mover in _movers) danger += Meets(mover, here, way * speed);
        var end = here + way * (speed * Soon);
        foreach (var spot in _spots)
        {
            var nearest = spot.HurtsInPassing ? Nearest(here, end, spot.Place) : end;
            float depth = spot.Room - Vector2.Distance(nearest, spot.Place);
            if (depth > 0) danger += 1 + depth;
        }
        foreach (var (lane, _) in _lanes.Values) danger += On(lane, here, way, end);
        foreach (var beam in _beams) danger += On(beam, here, way, end);
        return danger;
    }

    float On(in Lane lane, Vector2 here, Vector2 way, Vector2 end)
    {
        if (lane.Holds(here)) return 2 - Vector2.Dot(way, WayOut(lane, here));
        return lane.Holds(end) ? 2 : 0;
    }

    /// <summary>Whatever a boss does shows on the ground or as a line before it hurts. So the robot knows dangers that are new to it.</summary>
    void LookAround(Vector2 here)
    {
        foreach (var mark in world.Scenery.Sprites.Items)
        {
            if (mark?.Icon != ZoneIcon) continue;
            var place = mark.Transform.Position.Flat();
            float room = mark.Size.X / 2 * MathF.Abs(mark.Transform.Scale.X) + GameServices.PlayerSize;
            bool isKnown = _spots.Exists(spot => Vector2.Distance(spot.Place, place) < SamePlace);
            if (!isKnown && Vector2.Distance(here, place) < room + Sight && See(mark).IsNoticed) _spots.Add(new Spot(place, room, HurtsInPassing: false));
        }
        foreach (var line in world.Scenery.Strokes.Items)
        {
            if (line?.Count != 2 || line.Colour.WithAlpha(1) != _rimOfBeams) continue;
            Vector2 from = line.PointInWorld(0).Flat(), way = line.PointInWorld(1).Flat() - from;
            if (way.Length() > ShortestBeam && See(line).IsNoticed) _beams.Add(new Lane(from, way.Normal(), way.Length(), line.Width / 2 + LaneRoom));
        }
    }

    /// <summary>To the nearer side, unless something stands there.</summary>
    Vector2 WayOut(in Lane lane, Vector2 here)
    {
        float aside = Vector2.Dot(here - lane.From, lane.Aside);
        var near = aside < 0 ? -lane.Aside : lane.Aside;
        bool isFree = !world.Physics.CircleCast(here, 0.5f, near, lane.Room - MathF.Abs(aside), (1 << Layers.Obstacle) | (1 << Layers.HighBlock), out _);
        return isFree ? near : -near;
    }

    static float Meets(in Mover mover, Vector2 here, Vector2 speed)
    {
        for (float time = Between; time <= Ahead; time += Between)
        {
            var apart = here + speed * time - mover.Place - mover.Speed * time;
            if (apart.LengthSquared() <= mover.Room * mover.Room) return 2 - time;
        }
        return 0;
    }

    static Vector2 Nearest(Vector2 from, Vector2 to, Vector2 place)
    {
        var way = to - from;
        float length = way.LengthSquared();
        return length > 0 ? from + way * Math.Clamp(Vector2.Dot(place - from, way) / length, 0, 1) : from;
    }

    Sighting See(Component thing)
    {
        bool isNoticed = _seenBefore.TryGetValue(thing, out var before) ? before.IsNoticed : world.Random.Range(0f, 1f) < AttentionNow;
        return _seen[thing] = new Sighting(thing.Transform.Position.Flat(), isNoticed);
    }

    void Judge(Collider thing, float seconds)
    {
        var place = thing.Transform.Position.Flat();
        if (thing.Object.Layer == Layers.EnemyShot)
        {
            if (SpeedOf(thing, seconds) is { } speed && _seen[thing].IsNoticed) _movers.Add(new Mover(place, speed, ShotRoom));
        }
        else if (thing.Object.Get<Mine>() is not null || thing.Object.Get<DamagingNonTargetDestroyableObject>() is not null)
            _spots.Add(new Spot(place, MineRoom, HurtsInPassing: true));
        else if (thing.Object.Get<DOTZone>() is not null) _spots.Add(new Spot(place, FireRoom, HurtsInPassing: true));
        else if (thing.Object.Get<RollingSpike>() is not null && SpeedOf(thing, seconds) is { } speed) _movers.Add(new Mover(place, speed, RollerRoom));
    }

    /// <summary>Its ground is one unit long and wide, and scaled to what it shows.</summary>
    static Lane Read(GroundLane lane)
    {
        var ground = lane.Transform.Children[0];
        float width = ground.Children[0].LocalScale.X;
        return new Lane(lane.Transform.Position.Flat(), lane.Transform.Forward.Flat().Normal(), ground.LocalScale.Y, width / 2 + LaneRoom);
    }

    /// <summary>It takes two looks to see where something goes.</summary>
    Vector2? SpeedOf(Component thing, float seconds)
    {
        var now = See(thing);
        return _seenBefore.TryGetValue(thing, out var before) ? (now.Place - before.Place) / seconds : null;
    }
}
