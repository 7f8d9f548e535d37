/*
 * When destroyed, shakes the camera and hurts what is within range on the chosen layers; others of
 * its kind that this destroys do the same in turn. Shot, it stays in place, while ForceExplode
 * also removes the object.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>A thing full of fuel: shot to pieces, it hurts all around it and takes its like along.</summary>
public sealed class ExplodePlane : ADestroyableConstruct
{
    [Setting("It hurts what is around it.")] bool _explode = true;
    [Setting("World units.")] float _spreadExplodeRange = 5;
    [Setting("Layers that it hurts, as a mask.")] int _spreadExplodeLayer = 1 << Layers.Construct;
    [Setting] bool _shake;
    [Setting("A longer shake, where it does not shake anyway.")] bool _strongShake;
    [Setting("World units.")] float _strengthShake = 0.15f;
    [Setting("Swings a second.")] float _freqShake = 20;
    [Setting] int _numBouncesShake = 4;
    [Setting("Seconds of the longer shake.")] float _duration = 0.7f;

    /// <summary>
    /// One for each instance, so a blast set off within another does not overwrite its hits.
    /// </summary>
    readonly CastHit[] _hits = new CastHit[32];

    /// <summary>For events of a level.</summary>
    public void ForceExplode()
    {
        Break(KilledBy.Other);
        Object.Destroy();
    }

    protected override void OnExploded(KilledBy killedBy)
    {
        if (!_explode) return;
        if (_shake) World.Shakes.Short3D(_strengthShake, _freqShake, _numBouncesShake);
        else if (_strongShake) World.Shakes.Explosion(_strengthShake, _duration);
        // Its health is gone by now, so a neighbour's blast that hits back is ignored by
        // TakeDamage and the chain ends.
        Blast.Hurt(Transform.Position, _spreadExplodeRange, _spreadExplodeLayer, _hits, new DamageInfo(ContactDMG, ContactDMGByPercent, WMGunType.Neutral));
    }
}
