namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Damage;

/// <summary>
/// Burns the holder with each stack by a passive, in percent of what the passive's vehicle deals a second; the highest stack
/// adds a buff that flares up. FloatValue1: the most stacks.
/// </summary>
public sealed class BurnStackEffect(BuffEffectRecord record, BuffCast cast, PlayerSkillBlueprint skills,
    SquadStats squad, UserRecordManager player, IndexDriver driver)
    : ABuffEffect(record, cast)
{
    const int OVERFLOW_BUFF_ID = 79;

    readonly ICombat? _combat = cast.Target.Object.Get<ICombat>();
    readonly float _rate = NumberHelper.ToPercent(skills.GetStat(record, player));
    readonly int _slot = driver.TryGetSlotByVehicleMapID(record.IntValue1);
    float _damage;
    int _stacks;
    bool _isWaiting, _hasOverflowed;

    int MostStacks => (int)Record.FloatValue1;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target)
    {
        (_stacks, _isWaiting, _hasOverflowed) = (1, true, false);
        _damage = squad.GetDPSAtSlot(_slot) * _rate;
    }

    public override void OnAddStack(IFactor? otherCaster) => _stacks = Math.Min(_stacks + 1, MostStacks);

    public override void OnTickTime(float tickTime)
    {
        // The first tick comes together with the shot that set the fire.
        if (_isWaiting)
        {
            _isWaiting = false;
            return;
        }
        _combat?.TakeDamage(new DamageInfo(_damage * _stacks, 0, squad.CurrentTotalStats.damageClass));
        if (_hasOverflowed || _stacks < MostStacks) return;
        _hasOverflowed = true;
        Target.AddBuff(OVERFLOW_BUFF_ID, null, Target);
    }
}
