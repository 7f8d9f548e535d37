namespace Drellix.Game.Battle.Abilities;

/// <summary>Grows as it flies through a gate of its vehicle, once.</summary>
public sealed class WMPlasmaBullet : AWMProjectile
{
    RiftGate? _lastGate;
    bool _hasGrown;

    /// <returns>False while it is still in the same gate.</returns>
    public bool Pass(RiftGate gate)
    {
        bool isNew = gate != _lastGate;
        _lastGate = gate;
        return isNew;
    }

    public void UpdateStatOnGate(float damageIncreasePercent, float speedIncreasePercent)
    {
        if (_hasGrown) return;
        _hasGrown = true;
        ActualBulletStat.ChangeDamageByPercentage(damageIncreasePercent);
        ActualBulletStat.ChangeSpeedByPercentage(speedIncreasePercent);
        Transform.LocalScale *= 2;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _lastGate = null;
        _hasGrown = false;
        Transform.LocalScale = Vector3.One;
    }
}
