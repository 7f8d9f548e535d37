/*
 * Holds the beam that is seen and the guns that fire it. A gun stores its target in SetTarget, and
 * Shot leads to ABeamGun.Fire, which spawns a LaserBeam from the pool, stretches it and deals the
 * damage in the same call. LaserDroneShoot fires one beam a shot, while
 * LightningSequenceDroneShoot also counts its shots to know when to leap.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>A beam that is seen for a moment.</summary>
public sealed class LaserBeam : Component
{
    [Setting("What is seen of it, one world unit long.")] Transform _laser;
    [Setting("Where it hits.", PlaysOnce = true)] SceneObject? _impact;
    [Setting("Seconds.")] float _delayDespawn = 0.14f;

    public void Fire(Vector3 from, Vector3 to)
    {
        Beams.Span(Transform, _laser, from, to);
        if (_impact is not null) PoolServices.SpawnEffect(_impact, to, GameServices.RotIdentity);
        // The countdown starts here, so the gun that spawned the beam need not keep track of it.
        PoolServices.DeSpawnObjectAfter(Object, _delayDespawn);
    }
}

/// <summary>Hits at once.</summary>
public abstract class ABeamGun : ADroneShootStrategy
{
    /// <summary>How far above its target a beam ends, in world units.</summary>
    const float AboveTarget = 1;

    [Setting("Template with a LaserBeam.")] SceneObject _laserBeam;
    [Setting("The muzzle.")] Transform _barrel;
    [Setting] protected BaseDrone _baseDrone;
    [Inject] readonly SquadStats _squadStats;

    protected Transform? _target;

    public override bool IsShooting => false;

    public override void SetTarget(Transform? target) => _target = target;

    public override void StopShoot()
    {
    }

    protected void FireAtTarget()
    {
        // The target may have died since SetTarget, so it is checked at each shot. Its ICombat is
        // looked for from its object upwards and may be missing.
        if (_target.IsAlive()) Fire(_laserBeam, _target, _baseDrone.TargetSize / 2, _target.Object.GetAbove<ICombat>());
    }

    /// <param name="size">World units from the target's middle to where the beam ends.</param>
    protected void Fire(SceneObject beam, Transform target, float size, ICombat? combat)
    {
        var from = _barrel.Position;
        var place = target.Position.Flat();
        // Lower Z is higher up: a target at Z 2 gives a beam that ends at Z 1.
        var end = Vectors.Toward(place, from.Flat(), size).At(target.Position.Z - AboveTarget);
        PoolServices.SpawnObject(beam, from).Object.Get<LaserBeam>()!.Fire(from, end);
        // Damage is dealt last and can be left out, while the beam is seen in any case.
        if (combat is null || combat.IsDestroyed() || _squadStats.CurrentDroneStats is not { } stats) return;
        combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(1, stats, end));
    }
}

public sealed class LaserDroneShoot : ABeamGun
{
    public override void Shot() => FireAtTarget();
}

/// <summary>Single bolts; each last one of a row leaps to all that stand near the target.</summary>
public sealed class LightningSequenceDroneShoot : ABeamGun
{
    [Setting("Of the bolts that leap.")] SceneObject _laserBeamSecond;
    [Setting("Shots of a row.")] int _shootPerSequence = 3;
    [Setting("World units from edge to edge.")] float _findingRange = 2;

    int _sequenceIndex;

    public override void Shot()
    {
        FireAtTarget();
        _sequenceIndex++;
        // In a row of 3, shots one and two end here; the third sets the count back to 0 and goes
        // on to leap.
        if (_sequenceIndex < _shootPerSequence) return;
        _sequenceIndex = 0;
        // The bolt just fired may have killed the target, and then nothing leaps.
        if (_target.IsAlive()) Leap(_target);
    }

    public override void StopShoot() => _sequenceIndex = 0;

    /// <summary>Whoever dies leaves the lists at once.</summary>
    void Leap(Transform target)
    {
        var enemies = LevelManager.Instance.OnScreenEnemies;
        // A hit can take several entries off the list, so i is compared with the count again
        // before each use.
        for (int i = enemies.Count - 1; i >= 0; i--)
            if (i < enemies.Count) LeapTo(target, enemies[i].GetColliderTarget(), enemies[i].EnemySize, enemies[i]);
        var constructs = LevelManager.Instance.OnScreenConstructs;
        for (int i = constructs.Count - 1; i >= 0; i--)
            if (i < constructs.Count) LeapTo(target, constructs[i].ColliderTarget, constructs[i].Size, constructs[i]);
    }

    void LeapTo(Transform target, Transform other, float size, ICombat combat)
    {
        if (other == target || combat.IsDestroyed()) return;
        // Centres 4 apart with sizes 2 and 1 give 4 - 1 - 0.5 = 2.5, which is too far for a range
        // of 2.
        float gap = Vector3.Distance(target.Position, other.Position) - size / 2 - _baseDrone.TargetSize / 2;
        if (gap < _findingRange) Fire(_laserBeamSecond, other, size / 2, combat);
    }
}
