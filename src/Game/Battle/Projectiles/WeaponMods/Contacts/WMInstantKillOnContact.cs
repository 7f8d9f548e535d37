namespace Drellix.Game.Battle.Projectiles;

/// <summary>Kills weak enemies at once. Numbers of the row: the share of health, 0 to 1.</summary>
public sealed class WMInstantKillOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    const float Deadly = 1e8f;

    readonly float _threshHold = record.FloatArr is [var share, ..] ? share : 0;

    protected override void Process(in BulletContactParam param)
    {
        if (param.ContactCombat is null || param.TriggerCollider?.TryGetComponent<BaseEnemy>() is not { } enemy) return;
        if (enemy.Health / enemy.MaxHealth <= _threshHold) enemy.TakeDamage(new DamageInfo(Deadly, 0, WMGunType.Neutral));
    }
}
