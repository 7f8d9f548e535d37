namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;

/// <summary>Hurts the holder at each tick. IntValue1: damage. FloatValue1: percent of its health.</summary>
public sealed class DOTEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();

    public override void OnTickTime(float tickTime)
    {
        if (Record.IntValue1 > 0) _combat?.TakeDamage(new DamageInfo(Record.IntValue1, 0, WMGunType.Neutral));
        if (Record.FloatValue1 > 0) _combat?.TakeDamageByHealthPercent(Record.FloatValue1, KilledBy.Other, WMGunType.Neutral);
    }
}
