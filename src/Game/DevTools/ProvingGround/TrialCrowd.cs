namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>
/// Keeps the road full of units. A few hunt the vehicle, the others wait along the road in groups and follow it from afar.
/// Whoever falls comes back somewhere out of sight.
/// </summary>
[Order(-20)]
public sealed class TrialCrowd : Singleton<TrialCrowd>
{
    /// <summary>World units: who hunts comes so near, and the further groups stand so far apart.</summary>
    const float NearestReach = 6, ReachStep = 0.8f, FirstGroup = 18, GroupStep = 10.5f;

    const int GroupSize = 5;

    /// <summary>World units beyond which the vehicle sees nothing.</summary>
    const float OutOfSight = 34;

    /// <summary>Seconds until a gun that stands is built again.</summary>
    const float RebuildTime = 30;

    static readonly int _sight = Layers.MaskOf(nameof(Layers.Obstacle), nameof(Layers.HighBlock));

    [Setting("Who comes, in this order, again and again.", Required = true)] SceneObject[] _kinds = null!;
    [Setting] int _count = 150;
    [Setting("How many of them hunt the vehicle.")] int _hunters = 8;
    [Setting("Left by whoever falls.")] SceneObject? _prize;
    [Setting("Lower left corner of the road, in world units.")] Vector2 _from;
    [Setting("Upper right corner.")] Vector2 _to;

    readonly List<(SceneObject Gun, float Due)> _ruins = [];
    int _next;

    public List<TrialUnit> Units { get; } = [];

    public int Fallen { get; private set; }

    Pool Pool => World.Pools[PoolServices.ENEMY_POOL];

    /// <summary>No wall stands on the way.</summary>
    public static bool IsFree(World world, Vector2 from, Vector2 way) => !world.Physics.Ray(from, way, way.Length(), _sight, out _, triggers: false);

    public TrialUnit? NearestInSight(Vector2 from, float range)
    {
        TrialUnit? nearest = null;
        float best = range * range;
        foreach (var unit in Units)
        {
            var way = unit.Position - from;
            float distance = way.LengthSquared();
            if (distance < best && !unit.IsDown && IsFree(World, from, way)) (nearest, best) = (unit, distance);
        }
        return nearest;
    }

    public void OnFallen(TrialUnit unit)
    {
        Fallen++;
        if (_prize is not null) PoolServices.SpawnObject(_prize, unit.Transform.Position);
    }

    public void Remove(TrialUnit unit)
    {
        if (!Pool.HasMade(unit.Object))
        {
            unit.Object.Hide();
            _ruins.Add((unit.Object, World.Time.Now + RebuildTime));
            return;
        }
        Pool.Return(unit.Object);
        Place(unit.Reach, MathF.Max(unit.Reach, OutOfSight) + World.Random.Range(0f, 12f), World.Random.Range(_from.X, _to.X));
    }

    protected override void OnStarted()
    {
        for (int i = 0; i < _count; i++)
        {
            int place = i - _hunters, group = place / GroupSize, member = place % GroupSize;
            if (place < 0)
            {
                Place(NearestReach + i * ReachStep, OutOfSight + i * 4, World.Random.Range(_from.X, _to.X));
                continue;
            }
            var around = Angles.DirectionFromRight(member * 137) * MathF.Sqrt(member) * 2.3f;
            Place(FirstGroup + group * GroupStep, FirstGroup + group * GroupStep + around.Y, (_from.X + _to.X) / 2 + MathF.Sin(group * 2.4f) * 5.5f + around.X);
        }
    }

    protected override void OnStep()
    {
        for (int i = _ruins.Count - 1; i >= 0; i--)
        {
            if (_ruins[i].Due > World.Time.Now) continue;
            _ruins[i].Gun.Show();
            _ruins.RemoveAt(i);
        }
    }

    /// <param name="distance">From the vehicle along the road, ahead where there is room.</param>
    void Place(float reach, float distance, float across)
    {
        float vehicle = TrialVehicle.Instance.Position.Y, along = vehicle + distance;
        if (along > _to.Y) along = MathF.Max(_from.Y, vehicle - distance);
        var place = new Vector3(across, along, 0);
        if (World.Paths.Nearest(place) is { } node) place = node.Position;
        Pool.Take(_kinds[_next++ % _kinds.Length], place, Rotations.OnMapDown).Get<TrialUnit>()!.Reach = reach;
    }
}
