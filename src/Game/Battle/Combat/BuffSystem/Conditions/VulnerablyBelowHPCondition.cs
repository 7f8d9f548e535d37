namespace Drellix.Game.Battle.Combat.BuffSystem.Conditions;

/// <summary>FloatValue1: percent of its health that the holder may have at most.</summary>
public sealed class VulnerablyBelowHPCondition(BuffConditionRecord record, BuffCast cast) : ABuffCondition(record, cast)
{
    readonly IVulnerably? _vulnerably = cast.Target.Object.Get<IVulnerably>();

    public override bool IsSastify() => _vulnerably is { } target && target.Health <= target.MaxHealth * Record.FloatValue1 / 100;
}
