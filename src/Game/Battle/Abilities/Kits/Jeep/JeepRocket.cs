namespace Drellix.Game.Battle.Abilities;

/// <summary>Bursts where its target stood, and leaves what the passives give it.</summary>
[Partner]
public sealed class JeepRocket : BezierMovingObject
{
    [Setting("World units a second along its arc.")] float _speed = 26;
    [Setting] ExplodePassive _explodePassive;
    [Setting] SpawnPassive _spawnBouncingMinePassive;
    [Setting] SpawnPassive _spawnRingFirePassive;

    [Inject] readonly KitValues _kitValues;

    /// <param name="height">World units towards the camera of the curve's middle point.</param>
    public void Shoot(Vector3 startPos, Vector3 endPos, float height)
    {
        var middle = (startPos + endPos) / 2;
        float flyTime = 2 * MathF.Sqrt(height * height + Vector3.DistanceSquared(middle, endPos)) / _speed;
        StartMoving(startPos, middle - Vector3.UnitZ * height, endPos, flyTime);
    }

    protected override void OnEndMoving()
    {
        var preset = _kitValues.Of<JeepRocketPreset>();
        _spawnBouncingMinePassive.TrySpawn(preset.NumberMineSpawn, 100);
        _spawnRingFirePassive.TrySpawn(1, preset.ChanceSpawnFireRing);
        _explodePassive.Explode(preset.DpsMultiply);
    }
}

/// <summary>What the passives make of a rocket.</summary>
public sealed class JeepRocketPreset
{
    public float DpsMultiply { get; set; }

    public int NumberMineSpawn { get; set; }

    /// <summary>Percent.</summary>
    public float ChanceSpawnFireRing { get; set; }

    /// <summary>Of each time that the ring burns.</summary>
    public float RingDpsMultiply { get; set; }
}
