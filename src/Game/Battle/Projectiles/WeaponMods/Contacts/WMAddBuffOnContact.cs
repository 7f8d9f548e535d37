namespace Drellix.Game.Battle.Projectiles;

/// <summary>Gives a buff to whom it hits. Numbers of the row: the buff.</summary>
public sealed class WMAddBuffOnContact(WMContactModifierRecord record, DrellixPlayer drellixPlayer) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param) => BuffContacts.HolderOf(param)?.AddBuff(Record.IntArr[0], drellixPlayer);
}
