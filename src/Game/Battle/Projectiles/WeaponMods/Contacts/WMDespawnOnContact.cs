namespace Drellix.Game.Battle.Projectiles;

/// <summary>The bullet ends where it touches something.</summary>
public sealed class WMDespawnOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param) => PoolServices.DeSpawnPlayerBullet(_owner);
}
