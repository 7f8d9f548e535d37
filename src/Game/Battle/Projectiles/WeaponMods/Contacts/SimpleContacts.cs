using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Projectiles;

/// <summary>Hurts what the bullet touches.</summary>
public sealed class WMDefaultContactDamage(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param)
    {
        if (param.ContactCombat is { } combat && !combat.IsDestroyed()) _owner.InflictDamage(combat, param.PointContact, 1);
    }
}

/// <summary>The bullet ends where it touches something.</summary>
public sealed class WMDespawnOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param) => PoolServices.DeSpawnPlayerBullet(_owner);
}

/// <summary>Does nothing by itself: conditions ask for its kind of effect.</summary>
public sealed class WMMarkOnHitEffectTrigger(WMContactModifierRecord record) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param)
    {
    }
}

/// <summary>Gives a buff to whom it hits. Numbers of the row: the buff.</summary>
public sealed class WMAddBuffOnContact(WMContactModifierRecord record, DrellixPlayer drellixPlayer) : AWMBulletContact(record)
{
    protected override void Process(in BulletContactParam param) => BuffContacts.HolderOf(param)?.AddBuff(Record.IntArr[0], drellixPlayer);
}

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

/// <summary>The bullets of one shot give a buff to whom they hit.</summary>
public sealed class WMBulletInstantAddBuffOnContact(int buffID) : AWMBulletInstantContactModifier
{
    public override void Process(in BulletContactParam param) => BuffContacts.HolderOf(param)?.AddBuff(buffID, null);
}

static class BuffContacts
{
    /// <summary>Of a target that still lives.</summary>
    public static BuffHolder? HolderOf(in BulletContactParam param) =>
        param.ContactCombat?.IsDestroyed() == false ? param.TriggerCollider?.TryGetComponent<BuffHolder>() : null;

    public static void AddBuff(this BuffHolder holder, int buffID, IBuffHolder? caster) => holder.AddBuff(buffID, caster, holder);
}
