/*
 * Fires a set of gun slots, either together or in a routine with a pause before each. Init hands
 * every slot the default bullet and barrel of this strategy; the barrel and target passed in are
 * not used. delayBetweenShooter chooses the mode for Shoot and also decides what IsShooting looks
 * at: the routine, or the emitters themselves.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Several emitters, all at once or one after the other. They find their targets themselves.</summary>
public class MultipleShootStrategy : AEnemyShootStrategy
{
    [Setting] Transform? defaultBarrel;
    [Setting] SceneObject? defaultBullet;
    [Setting("Seconds before each emitter; 0 for all at once.")] float delayBetweenShooter;
    [Setting] GunSlot<VlyBaseShot>[] gunslots = [];

    Routine? _sequence;

    public override bool IsShooting =>
        delayBetweenShooter > 0 ? _sequence is { IsDone: false } : Array.Exists(gunslots, static slot => slot.Shooter.IsShooting);

    public override void Init(Transform barrel, Transform? target)
    {
        foreach (var slot in gunslots) slot.Fit(defaultBullet, defaultBarrel);
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        if (delayBetweenShooter > 0)
        {
            _sequence ??= PrepareRoutine(OneAfterTheOther());
            // While a sequence runs, another call changes nothing.
            if (_sequence.IsDone) _sequence.Start();
        }
        else
            foreach (var slot in gunslots) slot.Shooter.Shot();
    }

    public override void StopShoot()
    {
        // The sequence goes first, so that it starts no further emitter after they have been
        // stopped.
        _sequence?.Stop();
        foreach (var slot in gunslots) slot.Shooter.StopShot();
    }

    IEnumerable<Wait> OneAfterTheOther()
    {
        for (int i = 0; i < gunslots.Length; i++)
        {
            // The first emitter waits as well: three slots at 0.5 seconds fire at 0.5, 1 and 1.5.
            yield return Wait.Seconds(delayBetweenShooter);
            gunslots[i].Shooter.Shot();
        }
    }
}
