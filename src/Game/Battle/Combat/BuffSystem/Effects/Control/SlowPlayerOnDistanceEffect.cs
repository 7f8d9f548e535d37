namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>
/// Slows the vehicle more and more as it comes nearer to the caster. All in percent, below 0: IntValue1 as it begins, IntValue2 at most,
/// IntValue3 more for each FloatValue2 world units.
/// </summary>
public sealed class SlowPlayerOnDistanceEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly StatModifier _modifier = new(record.IntValue1, StatModType.PercentAdd);
    readonly PlayerCombat? _playerCombat = cast.Target.Object.Get<PlayerCombat>();
    float _baseDistance;

    float Distance => Caster is null ? 0 : Vector2.Distance(Target.Object.Transform.Position.Flat(), Caster.Object.Transform.Position.Flat());

    /// <summary>The first tick comes before the trigger, and must not measure from where the last application began.</summary>
    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _baseDistance = 0;

    public override void OnTickTime(float tickTime)
    {
        float nearer = _baseDistance - Distance;
        if (nearer <= 0 || Caster is null || Caster.Object.IsGone) return;
        int steps = (int)(nearer / Record.FloatValue2);
        float slow = Math.Clamp(Record.IntValue1 + steps * Record.IntValue3, Record.IntValue2, Record.IntValue1);
        if (slow == _modifier.Value) return;
        _playerCombat?.RemoveStatModifier(StatDefinition.MovementSpeed, _modifier);
        Apply(slow);
    }

    protected override void OnTrigger()
    {
        _baseDistance = Distance;
        Apply(Record.IntValue1);
    }

    protected override void OnEnd() => _playerCombat?.RemoveStatModifier(StatDefinition.MovementSpeed, _modifier);

    void Apply(float slow)
    {
        _modifier.ForceUpdateValue(slow);
        _playerCombat?.ApplyStatModifier(StatDefinition.MovementSpeed, _modifier);
    }
}
