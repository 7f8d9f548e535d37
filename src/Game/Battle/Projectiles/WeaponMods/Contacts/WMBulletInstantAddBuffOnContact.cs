namespace Drellix.Game.Battle.Projectiles;

/// <summary>The bullets of one shot give a buff to whom they hit.</summary>
public sealed class WMBulletInstantAddBuffOnContact(int buffID) : AWMBulletInstantContactModifier
{
    public override void Process(in BulletContactParam param) => BuffContacts.HolderOf(param)?.AddBuff(buffID, null);
}
