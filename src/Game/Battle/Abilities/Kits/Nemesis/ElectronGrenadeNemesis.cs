using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>The grenade of the Mole. It lies where it was dropped; passives of its vehicle say what it can do besides.</summary>
[Partner]
public sealed class ElectronGrenadeNemesis : AElectronGrenade
{
    const int MostHits = 32;

    [Setting("At its end, if it bursts.", PlaysOnce = true)] SceneObject? _explodeFX;
    [Setting("Size of that.")] float _scaleFactor = 1;
    [Setting("At its end, if it does not.", PlaysOnce = true)] SceneObject? _endFX;
    [Setting("World units of the blast.")] float _radius = 4.5f;
    [Setting("Layers that the blast reaches, as a mask.")] int _obstacleLayer = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.Air;
    [Setting("Row in the table of buffs: what the blast leaves.")] int _stunBuffID = 84;
    [Inject] readonly KitValues _kitValues;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IndexDriver _driver;

    readonly CastHit[] _hits = new CastHit[MostHits];
    bool _isLinked;

    protected override bool IsLinked => _isLinked;

    protected override float DamageMultiplier => Values.Dps / 100;

    NemesisGrenadeValues Values => _kitValues.Of<NemesisGrenadeValues>();

    public void LinkPlayer(bool link) => _isLinked = link;

    /// <summary>Ends it before its time, without a blast.</summary>
    public void GoOut()
    {
        if (_endFX is not null) PoolServices.SpawnEffect(_endFX, Transform.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnBullet(this);
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        AutoReleaseTime += Values.ExistTime;
    }

    protected override bool ResolveRelease()
    {
        if (_selfTimeCount < AutoReleaseTime) return false;
        if (Values.ExplodeDPS > 0) Explode();
        GoOut();
        return true;
    }

    void Explode()
    {
        if (_explodeFX is not null) PoolServices.SpawnEffect(_explodeFX, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        var hit = _squadStats.GetKitHit(_driver, VehicleConstants.NEMESIS, Values.ExplodeDPS / 100);
        int count = World.Physics.CircleOverlap(Transform.Position.Flat(), _radius, _obstacleLayer, _hits);
        for (int i = 0; i < count; i++)
        {
            var victim = _hits[i].Collider;
            if (!victim.IsAlive()) continue;
            victim.TryGetComponent<ICombat>()?.TakeDamage(hit);
            if (victim.TryGetComponent<IBuffHolder>() is { } holder) holder.AddBuff(_stunBuffID, null, holder);
        }
    }
}

/// <summary>What the passives make of the grenades. Damage is in percent of what the vehicle does in a second.</summary>
public sealed class NemesisGrenadeValues
{
    /// <summary>Of each lightning.</summary>
    public float Dps { get; set; }

    /// <summary>Of the blast at its end; 0 for none.</summary>
    public float ExplodeDPS { get; set; }

    /// <summary>Seconds more.</summary>
    public float ExistTime { get; set; }
}
