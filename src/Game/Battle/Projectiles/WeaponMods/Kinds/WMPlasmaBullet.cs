/*
 * Raises damage and speed and doubles the size when a gate first calls in. The flag makes later
 * gates do nothing until OnDisabled clears it and sets the scale back to one for the next flight.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Grows once as it flies through a gate of its vehicle.</summary>
public sealed class WMPlasmaBullet : AWMProjectile
{
    bool shockBlasted;

    public void UpdateStatOnGate(float damageIncreasePercent, float speedIncreasePercent)
    {
        if (shockBlasted) return;
        shockBlasted = true;
        ActualBulletStat.ChangeDamageByPercentage(damageIncreasePercent);
        ActualBulletStat.ChangeSpeedByPercentage(speedIncreasePercent);
        Transform.LocalScale *= 2;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        shockBlasted = false;
        Transform.LocalScale = Vector3.One;
    }
}
