namespace Drellix.Game.Battle.Projectiles;

/// <summary>Whether one contact modifier of a bullet runs at a contact.</summary>
public abstract class AWMContactCondition(WMContactConditionRecord record)
{
    protected readonly WMContactConditionRecord _record = record;
    protected AWMPlayerBullet _owner;

    public virtual void Init(AWMPlayerBullet owner) => _owner = owner;

    /// <summary>Asked once a contact, so that it may count.</summary>
    public abstract bool IsFilled();

    /// <summary>A new flight begins.</summary>
    public virtual void Reset()
    {
    }
}

public sealed class WMAlwaysTrueCondition(WMContactConditionRecord record) : AWMContactCondition(record)
{
    public override bool IsFilled() => true;
}

/// <summary>While the bullet has none of the effects that the row lists.</summary>
public sealed class WMNotHaveContactTypes(WMContactConditionRecord record) : AWMContactCondition(record)
{
    public override bool IsFilled()
    {
        foreach (var contact in _owner.ContactWrapper.InterChangeModifiers)
            if (Array.IndexOf(_record.IntArr, (int)contact.EffectType) >= 0) return false;
        return true;
    }
}

/// <summary>At the first contacts of a flight. The row says how many.</summary>
public sealed class WMOnlyFirstNHit(WMContactConditionRecord record) : AWMContactCondition(record)
{
    int _contactCount;

    public override bool IsFilled()
    {
        _contactCount++;
        return _record.IntArr is [var most, ..] && _contactCount <= most;
    }

    public override void Reset() => _contactCount = 0;
}
