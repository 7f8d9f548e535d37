namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;

/// <summary>
/// Hurts the holder at each tick, more with each stack beyond the first. IntValue1: damage. FloatValue1: percent of what the
/// vehicle on the field deals a second. FloatValue2: percent of the holder's full health, in hundredths: 5 takes 0.05 %.
/// </summary>
public sealed class DOTWithDPSEffect(BuffEffectRecord record, BuffCast cast, SquadStats squad) : ABuffEffect(record, cast)
{
    const int MostStacks = 999;

    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();
    readonly float _height = cast.Target.Object.Get<BaseEnemy>()?.EnemyHeight ?? 0;
    readonly float _damage = squad.GetCurrentDPS() * record.FloatValue1 / 100 + record.IntValue1;
    int _stacks;

    protected override float VfxHeight => _height + 0.5f;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _stacks = 0;

    public override void OnAddStack(IFactor? otherCaster) => _stacks++;

    public override void OnLostStack(IFactor? cancelFactor) => _stacks--;

    public override void OnTickTime(float tickTime)
    {
        int factor = Math.Clamp(_stacks, 1, MostStacks);
        _combat?.TakeDamage(new DamageInfo(_damage * factor, Record.FloatValue2 / 100 * factor, WMGunType.Neutral));
    }
}
