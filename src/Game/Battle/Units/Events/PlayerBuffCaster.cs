/*
 * Both public calls end in Cast, which asks the condition and adds the buff to the player. They
 * differ in whom the buff gets as its caster: the holder from the settings, or this component
 * itself.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Units;

/// <summary>Puts a buff on the squad when it is called.</summary>
public sealed class PlayerBuffCaster : Component, IFactor
{
    [Setting("Row of the table of buffs.")] BuffID _buff;
    [Setting("Casts it; nobody without one.")] BuffHolder? _caster;
    [Setting("What has to hold for the buff to be cast.")] ACondition? _buffCondition;
    [Inject] readonly DrellixPlayer _player;

    /// <summary>
    /// Cast hands the number to AddBuff as the row, so a member's number must match the table,
    /// whatever its name.
    /// </summary>
    public enum BuffID
    {
        StunPlayer3s = 22,
        Boss45A3P2Stun07s = 25,
        Boss45DroneStun1s = 26,
        KnockBack = 31,
        PullPlayerIn = 33,
        YankingPlayerBack = 49,
        DisarmPlayer5s = 51,
        Slow40Player5s = 52,
        Slow40Player015s = 53,
        Boss80SlowBuff = 64,
        Boss80CancelSlow = 65,
        Boss80StunPlayer = 66,
        Boss100A6KnockBack2 = 73,
    }

    public void DoJob() => Cast(_caster);

    /// <summary>The buff takes this place for that of its caster.</summary>
    public void DoJobWithThisCaster() => Cast(this);

    void Cast(IFactor? caster)
    {
        // A missing condition counts as one that holds.
        if (_buffCondition?.IsFilled() ?? true) _player.AddBuff((int)_buff, caster, _player);
    }
}
