namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>FloatValue1: percent of its health that the holder must have at least.</summary>
public sealed class VulnerablyAboveHPCondition(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    IVulnerably? _vulnerably = cast.Target.Object.Get<IVulnerably>();

    public override void OnReactive(IFactor? factorCastBuff, IBuffHolder target) => _vulnerably = target.Object.Get<IVulnerably>();

    public override bool IsSastify() => _vulnerably is { } target && target.Health >= target.MaxHealth * Record.FloatValue1 / 100;
}
