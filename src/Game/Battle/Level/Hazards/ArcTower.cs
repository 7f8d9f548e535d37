/*
 * Works on the contacts that AHazardGround keeps. Each physics step first moves a bolt that is
 * still seen, then slows the squad, and strikes once the timer is due and somebody is there. The
 * bolt is only a picture led by _boltSteps and _struck; the harm comes from HurtAll, at once and
 * to all in the ring.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Strikes all that are in its ring, friend and foe, and slows the squad there. Its bolt is seen to strike the squad, else the nearest.</summary>
public sealed class ArcTower : AHazardGround, IDanger
{
    /// <summary>Physics steps that the bolt is seen.</summary>
    const int BoltSteps = 10;

    static readonly int _shoot = Animator.IdOf("Shoot");

    [Setting("Seconds between two bolts.")] float _shootInterval = 0.5f;
    [Setting("Percent of the vehicle's full health.")] float _damageByHealthPercent = 5;
    [Setting("Percent of an enemy's full health.")] float _enemyPercent = 25;
    [Setting("Where bolts begin.")] Transform _startLightningPoint;
    [Setting("One unit long, along its forward axis.")] Transform _lightningBullet;
    [Setting("Where it strikes.")] Transform _lightningImpactEffect;
    [Setting("Its body.")] Animator? _animator;
    [Inject] readonly DrellixPlayer _player;

    IntervalTimer _harm;
    int _boltSteps;
    Transform? _struck;

    public DangerArea? Danger => DangerArea.Of(Get<Collider>());

    protected override void OnStarted() => HideBolt();

    /// <summary>
    /// The base forgets the contacts and calls OnSquadLeft if there were any of the squad, so the
    /// slow is also lifted when the tower is switched off.
    /// </summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        HideBolt();
    }

    protected override void OnSquadLeft() => _player.AddBuff(BuffDefinition.CLEANSE_SLOW, null, _player);

    /// <summary>Time also passes while nobody is near, so that whoever comes late is struck at once.</summary>
    protected override void OnStep()
    {
        if (_boltSteps > 0) LeadBolt();
        _harm.Step();
        // In each step: another vehicle may have taken over there.
        if (HasSquad) _player.AddBuff(BuffDefinition.ELECTRIC_SLOW, null, _player);
        // The timer is asked last, so a bolt that is due waits until there is somebody to strike.
        if ((!HasSquad && !HasEnemy) || !_harm.IsDue(_shootInterval)) return;
        _struck = HasSquad ? _player.Transform : Nearest();
        _boltSteps = BoltSteps;
        _lightningBullet.Object.Show();
        _lightningImpactEffect.Object.Show();
        _animator?.SetTrigger(_shoot);
        AudioManager.Play3DSfxAtTransform("arc_strike", Transform);
        // Comes last because victims may die of it: Nearest needs an enemy that still lives, and
        // if the tower is switched off by this, OnDisabled hides the bolt just shown.
        HurtAll(_damageByHealthPercent, _enemyPercent);
    }

    void LeadBolt()
    {
        // A strike sets 10; the next nine steps count from 9 to 1 and lead the bolt, the tenth
        // reaches 0 and hides it.
        _boltSteps--;
        if (_boltSteps == 0 || !_struck.IsAlive())
        {
            HideBolt();
            return;
        }
        var from = _startLightningPoint.Position;
        var way = _struck.Position - from;
        float length = way.Length();
        // Closer than this the length below would be zero or less, so the bolt stays as it was
        // last placed.
        if (length <= GameServices.PlayerSize) return;
        _lightningBullet.Place(from, Rotations.Look(way, -Vector3.UnitZ));
        // The bolt ends at the edge of its target, not its centre: with a target 5 units away and
        // a PlayerSize of 1, it is 4 long.
        _lightningBullet.LocalScale = new Vector3(1, 1, length - GameServices.PlayerSize);
        _lightningImpactEffect.Position = _struck.Position - way / length * GameServices.PlayerSize;
    }

    void HideBolt()
    {
        _boltSteps = 0;
        _struck = null;
        _lightningBullet.Object.Hide();
        _lightningImpactEffect.Object.Hide();
    }

    /// <summary>
    /// Needs at least one living enemy, which OnStep has checked by then.
    /// </summary>
    Transform Nearest()
    {
        var nearest = Enemies[0].Transform;
        foreach (var enemy in Enemies)
            if (Vector3.DistanceSquared(enemy.Transform.Position, Transform.Position) < Vector3.DistanceSquared(nearest.Position, Transform.Position))
                nearest = enemy.Transform;
        return nearest;
    }
}
