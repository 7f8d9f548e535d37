namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Stats;

/// <summary>
/// Changes a stat of the vehicle on the field, by one step more with each stack. IntValue1: the <see cref="StatDefinition"/>.
/// IntValue2: the step. IntValue3: percent a step; the very first step is a hundredth of it.
/// </summary>
public sealed class IncrementalStatChangeEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly StatModifier _flatModifier = new(record.IntValue2, StatModType.Flat);
    readonly StatModifier _percentAddModifier = new(NumberHelper.ToPercent(record.IntValue3), StatModType.PercentAdd);
    readonly PlayerCombat? _playerCombat = cast.Target.Object.Get<PlayerCombat>();
    Stat? _stat;

    public override void OnAddStack(IFactor? otherCaster) => Set(_flatModifier.Value + Record.IntValue2, _percentAddModifier.Value + Record.IntValue3);

    protected override void OnTrigger()
    {
        _stat ??= _playerCombat?.GetStat((StatDefinition)Record.IntValue1);
        _stat?.AddModifier(_flatModifier);
        _stat?.AddModifier(_percentAddModifier);
    }

    protected override void OnEnd()
    {
        // Each trigger has added them once more.
        while (_stat?.RemoveModifier(_flatModifier) == true) _stat.RemoveModifier(_percentAddModifier);
        _stat = null;
        Set(0, 0);
    }

    void Set(float flat, float percent)
    {
        _flatModifier.UpdateValue(flat);
        _percentAddModifier.UpdateValue(percent);
        _stat?.MarkDirty();
    }
}
