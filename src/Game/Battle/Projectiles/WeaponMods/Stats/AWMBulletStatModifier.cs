namespace Drellix.Game.Battle.Projectiles;

/// <summary>Changes the numbers of each shot of a bullet.</summary>
public abstract class AWMBulletStatModifier(WMStatModifierRecord record) : IInterChangeModifier
{
    protected readonly WMStatModifierRecord _record = record;
    protected AWMPlayerBullet _owner;

    public virtual int ID => _record.ID;

    public int Priority { get; set; } = record.Priority;

    public virtual void Init(AWMPlayerBullet owner) => _owner = owner;

    public abstract void ApplyOnShoot();

    /// <summary>In each physics step of the flight.</summary>
    public virtual void ApplyOnUpdate(float deltaTime)
    {
    }

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }
}
