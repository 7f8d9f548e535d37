using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>The grenade of the Mole. What it can do besides, passives of its vehicle say before it is thrown.</summary>
public sealed class ElectronGrenadeNemesis : AElectronGrenade
{
    const int MostHits = 32;

    [Setting("At its end, if it bursts.", PlaysOnce = true)] SceneObject? _explodeFX;
    [Setting("Size of that.")] float _scaleFactor = 1;
    [Setting("World units of the blast.")] float _radius = 4.5f;
    [Setting("Layers that the blast reaches, as a mask.")] int _obstacleLayer = 1 << Layers.Enemy | 1 << Layers.Construct | 1 << Layers.Air;
    [Setting("Row in the table of buffs: what the blast leaves.")] int _stunBuffID = 84;

    readonly CastHit[] _hits = new CastHit[MostHits];
    bool _isLinked;

    /// <summary>Damage of each lightning in percent of what the squad does in a second.</summary>
    public float Dps { get => _damageMultiplier * 100; set => _damageMultiplier = value / 100; }

    public bool CanExplode { get; set; }

    /// <summary>Damage of the blast.</summary>
    public float ExplodeDPS { get; set; }

    protected override bool IsLinked => _isLinked;

    public void LinkPlayer(bool link) => _isLinked = link;

    /// <param name="time">Seconds more, for this flight.</param>
    public void AddExistTime(float time) => AutoReleaseTime += time;

    protected override bool ResolveRelease()
    {
        if (CanExplode && _selfTimeCount >= AutoReleaseTime) Explode();
        return base.ResolveRelease();
    }

    void Explode()
    {
        if (_explodeFX is not null) PoolServices.SpawnEffect(_explodeFX, Transform.Position, GameServices.RotIdentity, _scaleFactor);
        int count = World.Physics.CircleOverlap(Transform.Position.Flat(), _radius, _obstacleLayer, _hits);
        for (int i = 0; i < count; i++)
        {
            var victim = _hits[i].Collider;
            if (!victim.IsAlive()) continue;
            victim.TryGetComponent<ICombat>()?.TakeDamage(new DamageInfo(ExplodeDPS, 0, WMGunType.Kinetic));
            if (victim.TryGetComponent<IBuffHolder>() is { } holder) holder.AddBuff(_stunBuffID, null, holder);
        }
    }
}
