namespace Drellix.Game.Battle.Combat.BuffSystem.Effects;

/// <summary>
/// One thing that a buff does to its holder. It is made once for each holder and told of every application, so what an
/// application changes is set up in <see cref="OnAdd"/> and undone in <see cref="OnEnd"/>. StringValue names a visual effect
/// that stands on the holder from the first trigger to the end; FloatValue3 is its size.
/// </summary>
public abstract class ABuffEffect(BuffEffectRecord record, BuffCast cast)
{
    Transform? _vfxTransform;

    protected BuffEffectRecord Record { get; } = record;

    /// <summary>Who cast the buff when the effect was made; null for nobody.</summary>
    protected IFactor? Caster { get; } = cast.Caster;

    protected IBuffHolder Target { get; } = cast.Target;

    /// <summary>Whether the row names a visual effect that this battle has.</summary>
    protected bool HasVfx => PoolServices.IsPoolContainsFX(PoolServices.EFFECT_POOL, Record.StringValue);

    /// <summary>Where the visual effect appears, above the holder's own place.</summary>
    protected virtual float VfxHeight => 0;

    protected virtual float VfxSize => Record.FloatValue3;

    protected virtual Transform VfxHolder => Target.Object.Transform;

    /// <summary>The buff gained a stack or was triggered.</summary>
    public virtual void OnAddStack(IFactor? otherCaster)
    {
    }

    public virtual void OnLostStack(IFactor? cancelFactor)
    {
    }

    public virtual void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
    }

    public virtual void Trigger()
    {
        OnTrigger();
        SpawnVfx();
    }

    public virtual void End()
    {
        OnEnd();
        DeSpawnVfx();
    }

    /// <param name="tickTime">Seconds between two ticks.</param>
    public virtual void OnTickTime(float tickTime)
    {
    }

    /// <summary>The direction on the ground from the caster to the holder; none without a caster.</summary>
    protected static Vector3 WayFrom(IFactor? caster, IBuffHolder holder) =>
        caster is null ? default : (holder.Object.Transform.Position - caster.Object.Transform.Position).WithZ(0).Normal();

    protected virtual void OnTrigger()
    {
    }

    protected virtual void OnEnd()
    {
    }

    protected virtual void SpawnVfx()
    {
        if (_vfxTransform is not null || !HasVfx) return;
        var holder = VfxHolder;
        _vfxTransform = PoolServices.SpawnEffectManual(Record.StringValue, holder.Position - VfxHeight * Vector3.UnitZ,
            GameServices.RotIdentity, holder, VfxSize);
    }

    protected virtual void DeSpawnVfx()
    {
        if (_vfxTransform.IsAlive()) PoolServices.DespawnEffectManual(_vfxTransform);
        _vfxTransform = null;
    }
}
