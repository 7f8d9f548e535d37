namespace Drellix.Game.Battle.Projectiles;

/// <summary>What the bullets of one shot do besides when they touch something. It has no condition.</summary>
public abstract class AWMBulletInstantContactModifier : IInterChangeModifier
{
    public int ID => 1000;

    public int Priority { get; set; }

    public virtual void ResetOnSpawn()
    {
    }

    public abstract void Process(in BulletContactParam param);

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }
}

public sealed class WMInstantContactWrapper() : WMBaseWrapper<AWMBulletInstantContactModifier>([])
{
    /// <summary>Those of another shot.</summary>
    public void Replace(List<AWMBulletInstantContactModifier>? modifiers)
    {
        InterChangeModifiers.Clear();
        if (modifiers is null) return;
        foreach (var modifier in modifiers) AddModManual(modifier);
    }

    public void ResetOnSpawn()
    {
        foreach (var modifier in InterChangeModifiers)
        {
            modifier.ResetOnSpawn();
            modifier.OnActive();
        }
    }

    public void Process(in BulletContactParam contactParam)
    {
        foreach (var modifier in InterChangeModifiers) modifier.Process(contactParam);
    }
}
