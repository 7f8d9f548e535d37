namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Defence;

/// <summary>
/// Changes the defence of an enemy with each stack. Only lost stacks take it back, the end does not. FloatValue1: the amount.
/// FloatValue2: percent of its base defence.
/// </summary>
public sealed class EnemyDefendChangeEffect(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();

    public override void OnAddStack(IFactor? otherCaster) => _enemy?.UpdateDef(Record.FloatValue1, Record.FloatValue2);

    /// <summary>The amount comes last: it is what never lifts the defence above that of the table.</summary>
    public override void OnLostStack(IFactor? cancelFactor)
    {
        _enemy?.UpdateDef(0, -Record.FloatValue2);
        _enemy?.UpdateDef(-Record.FloatValue1, 0);
    }
}
