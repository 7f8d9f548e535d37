/*
 * Contact or the end of its time leads to Explode, which hides the bullet and starts Blasts. The
 * bullet stays in place of a pool return until the last blast is done. _explode allows one such
 * chain for each shot, and HurtNear is the step that a subclass extends.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts several times, each time wider.</summary>
public class SequenceExplodeBullet : EnemyBulletBaseVly, IChecked
{
    const string Sound = "grenade_explode";

    [Setting("World units of the first blast.")] float range = 1;
    [Setting("World units from one blast to the next.")] float _explodeRangeDelta = 1.25f;
    [Setting("Seconds from one blast to the next.")] float _explodeTimeDelta = 0.5f;
    [Setting("One for each blast.", PlaysOnce = true)] SceneObject[] _explodeEffects = [];
    [Setting("Goes off where the squad stood at the shot.")] bool _explodeNearTarget;
    [Inject] protected readonly DrellixPlayer _player;
    [Inject] readonly PlayerTransform _target;

    bool _explode;

    public IEnumerable<string> Check()
    {
        // With no effects Blasts would have no turns, and the bullet would go without any damage.
        if (_explodeEffects.Length == 0) yield return "explodeEffects is empty; it has one for each blast.";
    }

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        base.Shot(parentBaseShot, flight);
        _explode = false;
        // Time to cover the distance as it is now: 10 units at speed 5 give 2 seconds.
        if (_explodeNearTarget) AutoReleaseTime = Vector3.Distance(_target.GetPosition, Transform.Position) / _speed;
    }

    protected override bool ResolveRelease()
    {
        if (_selfTimeCount < AutoReleaseTime) return false;
        // The base is not asked, and true only reports the end; Blasts still needs the bullet and
        // despawns it later.
        Explode();
        return true;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == "Shield") PoolServices.DeSpawnBullet(this);
        else Explode();
    }

    protected virtual void HurtNear(float reach)
    {
        // PlayerSize is added so that the squad's edge counts, not its middle.
        if (DistanceToPlayer < reach + GameServices.PlayerSize) _player.Get<PlayerCombat>()!.TakeDamage(_bulletDamage);
    }

    protected float DistanceToPlayer => Vector2.Distance(_player.Transform.Position.Flat(), Transform.Position.Flat());

    void Explode()
    {
        if (_explode) return;
        _explode = true;
        _shooting = false;
        _bullet?.Hide();
        StartRoutine(Blasts());
    }

    IEnumerator<Wait> Blasts()
    {
        // Three effects with the defaults reach 1, 2.25 and 3.5 units, at 0, 0.5 and 1 second. The
        // distance is measured anew each time, so the squad may be hurt by several blasts or get
        // away from the later ones.
        for (int i = 0; i < _explodeEffects.Length; i++)
        {
            if (i > 0) yield return Wait.Seconds(_explodeTimeDelta);
            PoolServices.SpawnEffect(_explodeEffects[i], Transform.Position.WithZ(-0.1f), GameServices.RotIdentity, _scaleFactor);
            World.Shakes.Short3D(0.3f, 20, 4);
            AudioManager.Play2DSfx(Sound);
            HurtNear(range + _explodeRangeDelta * i);
        }
        PoolServices.DeSpawnBullet(this);
    }
}

/// <summary>
/// Gives the buffs with each blast that reaches the squad, by repeating the base's distance test
/// after the damage.
/// </summary>
public sealed class SequenceExplodeBulletWithBuff : SequenceExplodeBullet
{
    [Inject] readonly BulletBuffBlueprints _buffs;

    protected override void HurtNear(float reach)
    {
        base.HurtNear(reach);
        if (DistanceToPlayer < reach + GameServices.PlayerSize) _player.AddBuffsOf(_enemyId, _buffs);
    }
}
