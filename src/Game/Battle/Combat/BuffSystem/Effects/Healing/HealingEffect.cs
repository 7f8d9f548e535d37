namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Healing;

/// <summary>Heals the holder at each tick. FloatValue1: health. FloatValue2: percent of its full health. IntValue3: percent of what it lost.</summary>
public sealed class HealingEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();

    public override void OnTickTime(float tickTime) => _combat?.TakeHeal(new HealInfo(Record.FloatValue1, Record.FloatValue2, Record.IntValue3));
}
