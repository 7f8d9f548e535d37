namespace Drellix.Game.Battle.Projectiles;

/// <summary>Marks whom it hits for a strike. Numbers of the row: the buff that does that; its seconds.</summary>
public sealed class WMOrbitalStrikeOnContact(WMContactModifierRecord record, DrellixPlayer drellixPlayer) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param)
    {
        if (BuffContacts.HolderOf(param) is not { } holder || param.TriggerCollider is not { } collider) return;
        if (PoolServices.SpawnInjectedObject<OrbitalStrikeObject>("OrbitalStrikeObject", collider.Transform.Position) is not { } strike) return;
        strike.Init(collider.Transform, Record.FloatArr[0]);
        strike.AddBuff(Record.IntArr[0], drellixPlayer, holder);
        if (!strike.HasActiveBuff(Record.IntArr[0])) strike.Despawn();
    }
}
