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
