/*
 * Drops a shell model onto its own spot, then strikes the area around it once and returns to the
 * pool. Each enabling fixes the damage and a random fall time, and OnStep moves the model until
 * that time is up.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>A shell of the squad that comes down where it appears.</summary>
public sealed class ArtilleryBomb : Component
{
    const float StartHeight = 30, ShortestFall = 0.8f, LongestFall = 1;
    const int Struck = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.Air;

    [Setting("What falls.")] Transform _missile;
    [Setting("World units.")] float _explodeRange = 2;
    [Setting(PlaysOnce = true)] SceneObject _explodeEffect;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly PlayerPowerUpStaticConfigsBlueprint _staticConfigs;

    readonly AreaHit _area = new();
    float _damage, _flyTime, _time;

    protected override void OnEnabled()
    {
        // Percent of the current DPS: 150 percent of 200 gives 300. It is fixed here, while
        // penetration is read at impact.
        _damage = _staticConfigs.ArtilleryBombDamageByDPS / 100f * _squadStats.GetCurrentDPS();
        _flyTime = World.Random.Range(ShortestFall, LongestFall);
        _time = 0;
        Fall();
    }

    protected override void OnStep()
    {
        _time += GameTime.StepLength;
        Fall();
        if (_time >= _flyTime) Explode();
    }

    /// <summary>
    /// Negative Z is up: the model starts at -30, is at -15 after half the time, and the Max stops
    /// it at 0 when the last step overshoots.
    /// </summary>
    void Fall() => _missile.LocalPosition = Vector3.UnitZ * -StartHeight * MathF.Max(0, 1 - _time / _flyTime);

    void Explode()
    {
        var perks = _squadStats.CurrentTotalStats.perks;
        _area.Strike(Transform.Position.Flat(), _explodeRange, Struck, new DamageInfo(_damage, 0, WMGunType.Neutral, KilledBy.PlayerShot, DamageType.Normal,
            perks.defPenetrationPercent.Value, perks.defPenetrationPowerPercent.Value));
        AudioManager.Play2DSfx("general_explode");
        World.Shakes.Short3D(0.3f, 20, 1);
        PoolServices.SpawnEffect(_explodeEffect, Transform.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnObject(Object);
    }
}
