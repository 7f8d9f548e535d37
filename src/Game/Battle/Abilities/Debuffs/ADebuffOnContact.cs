namespace Drellix.Game.Battle.Abilities;

/// <summary>Some hits leave a debuff. Bosses shake it off, for it takes shares of full health. Numbers of the row: the chance in percent.</summary>
public abstract class ADebuffOnContact<T>(WMContactModifierRecord record) : AWMBulletContact(record) where T : ADebuff
{
    float _chance = record.FloatArr[0];

    public override void ParseLevelData(float[] datas) => _chance = datas[0];

    protected override void Process(in BulletContactParam param)
    {
        if (param.ContactCombat is not BaseEnemy enemy || enemy.IsDestroyed() || BattleScaling.IsBoss(enemy.Id)) return;
        if (GameServices.GetResultByRate(_chance)) enemy.TakeAffect(typeof(T));
    }
}

public sealed class WMTimeExplodeOnContact(WMContactModifierRecord record) : ADebuffOnContact<TimeExplodeDebuff>(record);

public sealed class WMDeadExplodeOnContact(WMContactModifierRecord record) : ADebuffOnContact<DeadExplodeDebuff>(record);
