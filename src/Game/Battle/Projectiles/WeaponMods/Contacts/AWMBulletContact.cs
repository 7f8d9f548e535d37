namespace Drellix.Game.Battle.Projectiles;

/// <summary>What a bullet does when it touches something, such as hurting it or ending there.</summary>
public abstract class AWMBulletContact(WMContactModifierRecord record) : IInterChangeModifier
{
    [Inject] readonly WMContactConditionCreator _conditionCreator;

    protected AWMPlayerBullet _owner;
    AWMContactCondition _contactCondition;

    public WMContactModifierRecord Record => record;

    public int ID => record.ID;

    public int Priority { get; set; } = record.Priority;

    public WMEffectType EffectType => record.EffectType;

    public WMStackType StackType => record.StackType;

    /// <param name="datas">Values of the level of the fitted weapon mod, told before <see cref="Init"/>.</param>
    public virtual void ParseLevelData(float[] datas)
    {
    }

    public virtual void Init(AWMPlayerBullet owner)
    {
        _owner = owner;
        _contactCondition = _conditionCreator.CreateContactCondition(record.TriggerConditionID);
        _contactCondition.Init(owner);
    }

    /// <summary>A new flight begins.</summary>
    public virtual void ResetOnSpawn()
    {
    }

    /// <summary>Takes in another row of its kind.</summary>
    public virtual void AddStack(WMContactModifierRecord newRecord)
    {
    }

    /// <summary>The same, with what the level of the other one says.</summary>
    public virtual void Join(AWMBulletContact other) => AddStack(other.Record);

    public virtual void OnTriggerProcess(in BulletContactParam param)
    {
        if (_contactCondition.IsFilled()) Process(param);
    }

    protected abstract void Process(in BulletContactParam param);

    public virtual void OnActive() => _contactCondition.Reset();

    public virtual void OnDeActive()
    {
    }
}
