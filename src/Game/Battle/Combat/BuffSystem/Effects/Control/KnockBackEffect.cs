using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>Throws an enemy away from the caster and hurts it. FloatValue1: damage. FloatValue2: percent of its health.</summary>
public sealed class KnockBackEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    /// <summary>World units, and seconds.</summary>
    const float Way = 3, FlyTime = 0.2f;

    readonly BaseEnemy? _victim = cast.Target.Object.Get<BaseEnemy>();

    protected override void OnTrigger()
    {
        if (_victim is null || Caster is null) return;
        _victim.Pause();
        var place = _victim.Transform.Position;
        var end = place + (place - Caster.Object.Transform.Position).WithZ(0).Normal() * Way;
        _victim.Transform.MoveTo(_victim.World.Paths.Nearest(end)?.Position ?? end, FlyTime);
        _victim.TakeDamage(new DamageInfo(Record.FloatValue1, Record.FloatValue2, WMGunType.Neutral));
    }

    protected override void OnEnd() => _victim?.Resume();
}
