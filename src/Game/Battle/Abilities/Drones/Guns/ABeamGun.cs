/*
 * Draws a beam from the muzzle to the target and deals the damage in the same call, so nothing is
 * left in flight and IsShooting stays false. SetTarget only stores the target; a shot reads it
 * later and checks again that it is alive. Subclasses choose in Shot which beams to fire.
 */
namespace Drellix.Game.Battle.Abilities;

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
        if (_target.IsAlive()) Fire(_laserBeam, _target, _baseDrone.TargetSize / 2, _target.Object.GetAbove<ICombat>());
    }

    /// <param name="size">World units from the target's middle to where the beam ends.</param>
    protected void Fire(SceneObject beam, Transform target, float size, ICombat? combat)
    {
        var from = _barrel.Position;
        var place = target.Position.Flat();
        // Up is negative Z: for a target at Z 0 the beam ends at -1, at the target's edge on the
        // muzzle's side.
        var end = Vectors.Toward(place, from.Flat(), size).At(target.Position.Z - AboveTarget);
        PoolServices.SpawnObject(beam, from).Object.Get<LaserBeam>()!.Fire(from, end);
        // The beam is already out by now, so a target without ICombat or a squad without drone
        // stats loses only the damage.
        if (combat is null || combat.IsDestroyed() || _squadStats.CurrentDroneStats is not { } stats) return;
        combat.TakeDamage(DamageServices.CreateDamageByPlayerShot(1, stats, end));
    }
}

public sealed class LaserDroneShoot : ABeamGun
{
    public override void Shot() => FireAtTarget();
}
