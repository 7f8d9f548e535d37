namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Healing;

/// <summary>
/// Heals the holder at each tick, more with each stack beyond the first. FloatValue1: percent of what the vehicle on the field
/// deals a second. FloatValue2: health. FloatValue3: percent of its full health, and the size of the visual effect.
/// </summary>
public sealed class HealingEffectByDPS(BuffEffectRecord record, BuffCast cast, SquadStats squad) : ABuffEffect(record, cast)
{
    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();
    readonly float _dpsHeal = squad.GetCurrentDPS() * record.FloatValue1 / 100;
    HealInfo _heal;
    int _stacks;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
        _stacks = 0;
        SetHeal(1);
    }

    public override void OnAddStack(IFactor? otherCaster) => SetHeal(++_stacks);

    public override void OnLostStack(IFactor? cancelFactor) => SetHeal(--_stacks);

    public override void OnTickTime(float tickTime)
    {
        _combat?.TakeHeal(_heal);
        DeSpawnVfx();
        SpawnVfx();
    }

    void SetHeal(int factor) => _heal = new HealInfo(Record.FloatValue2 + _dpsHeal * factor, Record.FloatValue3 * factor, 0);
}
