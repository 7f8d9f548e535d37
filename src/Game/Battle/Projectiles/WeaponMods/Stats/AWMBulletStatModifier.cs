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

public sealed class WMStatModifierWrapper(IEnumerable<AWMBulletStatModifier> modifiers) : WMBaseWrapper<AWMBulletStatModifier>(modifiers)
{
    /// <summary>The modifier by which strategies scale the damage of their bullets.</summary>
    public const int CUSTOME_DAMAGE_MOD_ID = 1;

    public void ApplyOnShoot()
    {
        foreach (var modifier in InterChangeModifiers) modifier.ApplyOnShoot();
    }

    public void ApplyOnUpdate(float deltaTime)
    {
        foreach (var modifier in InterChangeModifiers) modifier.ApplyOnUpdate(deltaTime);
    }

    public bool TryGetStatModifier(int id, [NotNullWhen(true)] out AWMBulletStatModifier? mod)
    {
        mod = Find(id);
        return mod is not null;
    }
}
