/*
 * Spreads copies of one fire over the ground step by step and, if it sits on a construct with
 * contact damage, also deals one delayed blast around it. SpreadingFire starts both as separate
 * routines, called from outside or from OnEnabled. Patch grows a ragged circle on a grid, ring by
 * ring; Run follows straight ways that Ways builds from the marked places. Both wait before each
 * step and place their fires through Light.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Circle: a ragged patch that grows. Point: straight to marked places. Line: both ways along marked lines.</summary>
public enum SpreadFireType { Circle, Point, Line }

/// <summary>Fire that runs out over the ground from where it stands.</summary>
public sealed class SpreadFireEffect : Component, IChecked
{
    const int MostHits = 30;

    public sealed class FlameLine
    {
        [Setting] public Transform P1 { get; private set; }

        [Setting] public Transform P2 { get; private set; }

        [Setting("Share of the way from the first end at which it starts.")] public float FireFrom { get; private set; }
    }

    [Setting] SpreadFireType _spreadFireType;
    [Setting("Template of a single fire.")] SceneObject _firePrefabs;
    [Setting("World units from one fire to the next.")] float _unitSize = 1;
    [Setting("Seconds from one step to the next.")] float _delayBetween = 0.1f;
    [Setting("Fires from the middle to the rim of a patch; 0 for none at all.")] int _rangeUnit = 3;
    [Setting("Percent to which the chance of a fire sinks towards the rim.")] int _minChance = 20;
    [Setting("Where the fires of the kind Point run to.")] Transform[] _listLine = [];
    [Setting("Where those of the kind Line run.")] FlameLine[] _listMultipleLine = [];
    [Setting("World units: a building that hurts whoever touches it hurts all within, once.")] float _instantDmgRange = 1;
    [Setting("Seconds until it does.")] float _delayInstantDmg = 0.3f;
    [Setting("Anywhere unless set.")] AEffectSpawner? _fireEffectSpawner;
    [Setting("Burns as soon as it appears.")] bool _startsAtOnce;

    public IEnumerable<string> Check()
    {
        // Run steps forward by this length: at 0 it would never get to the end of a way, and its
        // loop would go on forever.
        if (_unitSize <= 0) yield return $"unitSize is {_unitSize}; it is above 0.";
    }

    public void SpreadingFire()
    {
        if (Get<ADestroyableConstruct>() is { } construct && (construct.ContactDMG > 0 || construct.ContactDMGByPercent > 0))
            StartRoutine(Blast(new DamageInfo(construct.ContactDMG, construct.ContactDMGByPercent, WMGunType.Neutral, KilledBy.PlayerShot)));
        // Point and Line use the range only as a switch, since their ways set the length. For
        // Circle the test also keeps Patch from dividing by zero.
        if (_rangeUnit > 0) StartRoutine(_spreadFireType == SpreadFireType.Circle ? Patch() : Run(Ways()));
    }

    protected override void OnEnabled()
    {
        if (_startsAtOnce) SpreadingFire();
    }

    IEnumerator<Wait> Blast(DamageInfo harm)
    {
        // The damage was fixed before this wait; the place is read after it.
        yield return Wait.Seconds(_delayInstantDmg);
        var hits = new CastHit[MostHits];
        int count = World.Physics.CircleOverlap(Transform.Position.Flat(), _instantDmgRange, ~Layers.Shots, hits);
        foreach (var hit in hits.AsSpan(0, count).ToArray())
        {
            if (!hit.Collider.IsAlive() || hit.Collider.IsSquad()) continue;
            if (hit.Collider.TryGetComponent<EnemyFence>() is { } fence) fence.ForceExplode();
            else hit.Collider.TryGetComponent<ICombat>()?.TakeDamage(harm);
        }
    }

    /// <summary>Ring after ring: a fire breaks out only beside another one.</summary>
    IEnumerator<Wait> Patch()
    {
        var centre = Transform.Position;
        var burning = new HashSet<(int X, int Y)>();
        // With a range of 3 and a least chance of 20 the loss is 26.7 a ring, so the roll must
        // stay below 100, 73.3 and 46.7. The 20 itself would belong to ring 3, which the loop does
        // not reach.
        float loss = (100f - _minChance) / _rangeUnit;
        for (int ring = 0; ring < _rangeUnit; ring++)
        {
            yield return Wait.Seconds(_delayBetween);
            for (int x = -ring; x <= ring; x++)
                for (int y = -ring; y <= ring; y++)
                {
                    if (Math.Max(Math.Abs(x), Math.Abs(y)) != ring || World.Random.Percent() >= 100 - ring * loss) continue;
                    // Rounds off the square rings: with a range of 4, (3, 3) gives 18 against 16
                    // and stays dark, while (3, 2) gives 13 and may burn. Neighbours in the same
                    // ring count too if they were lit earlier in the scan.
                    if (x * x + y * y >= _rangeUnit * _rangeUnit || (ring > 0 && !BurnsBeside(burning, x, y))) continue;
                    burning.Add((x, y));
                    Light(centre + new Vector3(x, y, 0) * _unitSize);
                }
        }
    }

    static bool BurnsBeside(HashSet<(int X, int Y)> burning, int x, int y)
    {
        for (int i = -1; i <= 1; i++)
            for (int j = -1; j <= 1; j++)
                if (burning.Contains((x + i, y + j))) return true;
        return false;
    }

    List<(Vector3 From, Vector3 To)> Ways()
    {
        var ways = new List<(Vector3 From, Vector3 To)>();
        if (_spreadFireType == SpreadFireType.Point)
            foreach (var end in _listLine) ways.Add((Transform.Position, end.Position));
        else
            foreach (var line in _listMultipleLine)
            {
                // With the ends 8 apart and a share of 0.25, the two ways are 2 and 6 long.
                var start = Vector3.Lerp(line.P1.Position, line.P2.Position, line.FireFrom);
                ways.Add((start, line.P1.Position));
                ways.Add((start, line.P2.Position));
            }
        return ways;
    }

    IEnumerator<Wait> Run(List<(Vector3 From, Vector3 To)> ways)
    {
        for (float gone = 0; ways.Count > 0; gone += _unitSize)
        {
            yield return Wait.Seconds(_delayBetween);
            // Ways that begin at one place share its fire.
            foreach (var place in ways.Select(way => Vectors.Toward(way.From, way.To, gone)).Distinct()) Light(place);
            // Drops a way once the next step would overshoot its end: at a unit of 1, a way of 2.5
            // gets fires at 0, 1 and 2. A way without length gets one.
            ways.RemoveAll(way => Vector3.Distance(way.From, way.To) < gone + _unitSize);
        }
    }

    void Light(Vector3 place)
    {
        if (_fireEffectSpawner is not null) _fireEffectSpawner.SpawnEffectAt(_firePrefabs, place);
        else PoolServices.SpawnEffect(_firePrefabs, place, GameServices.RotIdentity);
    }
}
