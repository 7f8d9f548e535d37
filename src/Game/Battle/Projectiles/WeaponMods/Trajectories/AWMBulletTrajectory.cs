namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves a bullet, in physics steps, and ends it when its time is over.</summary>
public abstract class AWMBulletTrajectory(WMTrajectoryModifierRecord record) : IInterChangeModifier
{
    protected readonly WMTrajectoryModifierRecord _record = record;
    protected AWMPlayerBullet _owner;
    protected Transform _moveTransform;

    /// <summary>Of the present shot.</summary>
    protected BulletStat _bulletStat;

    public int ID => _record.ID;

    public int Priority { get; set; } = record.Priority;

    public virtual void Init(in TrajectoryInputParam inputParam)
    {
        _moveTransform = inputParam.moveTransform;
        _owner = inputParam.owner;
        _bulletStat = inputParam.bulletStat;
    }

    /// <summary>A flight begins: places the bullet and starts its clock anew.</summary>
    public abstract void UpdateInfo(in TrajectoryParam param);

    public abstract void UpdateMove(float deltaTime);

    public virtual void RuntimeUpdate(in RuntimeParam param)
    {
    }

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }
}

public sealed class WMBulletTrajectoryWrapper(IEnumerable<AWMBulletTrajectory> modifiers) : WMBaseWrapper<AWMBulletTrajectory>(modifiers)
{
    public void UpdateInfo(in TrajectoryParam param)
    {
        foreach (var modifier in InterChangeModifiers) modifier.UpdateInfo(param);
    }

    public void UpdateMove(float deltaTime)
    {
        foreach (var modifier in InterChangeModifiers) modifier.UpdateMove(deltaTime);
    }

    public void RuntimeUpdate(in RuntimeParam param)
    {
        foreach (var modifier in InterChangeModifiers) modifier.RuntimeUpdate(param);
    }
}
