namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Defence;

/// <summary>Lowers the defence of an enemy with each stack by a passive, in percent; the end gives all of it back.</summary>
public sealed class ReduceDefEnemyEffect(BuffEffectRecord record, BuffCast cast, PlayerSkillBlueprint skills, UserRecordManager player)
    : ABuffEffect(record, cast)
{
    readonly BaseEnemy? _enemy = cast.Target.Object.Get<BaseEnemy>();
    readonly float _step = skills.GetStat(record, player);
    float _total;

    public override void OnAddStack(IFactor? otherCaster) => Lower(_step);

    public override void OnLostStack(IFactor? cancelFactor) => Lower(-_step);

    protected override void OnEnd() => Lower(-_total);

    void Lower(float percent)
    {
        _total += percent;
        _enemy?.UpdateDef(0, -percent);
    }
}
