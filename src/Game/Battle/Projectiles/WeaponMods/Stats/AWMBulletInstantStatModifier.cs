namespace Drellix.Game.Battle.Projectiles;

/// <summary>Changes the numbers of one shot only, whichever bullets it has.</summary>
public abstract class AWMBulletInstantStatModifier(WMStatModifierRecord record) : IInterChangeModifier
{
    protected readonly WMStatModifierRecord _record = record;

    public int ID => _record.ID;

    public int Priority { get; set; } = record.Priority;

    public abstract void ApplyOnShoot(AWMPlayerBullet targetBullet);

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }
}
