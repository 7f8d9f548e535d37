namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>Answers one question about the holder of a buff. A buff asks one before it is added, triggered and ended.</summary>
public abstract class ABuffCondition(BuffConditionRecord record, BuffCast cast)
{
    protected BuffConditionRecord Record { get; } = record;

    protected IBuffHolder Target { get; } = cast.Target;

    /// <summary>The buff is applied again.</summary>
    public virtual void OnReactive(IFactor? factorCastBuff, IBuffHolder target)
    {
    }

    public abstract bool IsSastify();
}
