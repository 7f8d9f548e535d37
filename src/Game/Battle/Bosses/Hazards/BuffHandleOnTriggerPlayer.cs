using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Bosses;

/// <summary>An area whose buff ends with it. Where several lie one over the other, the squad keeps it until it has left all of them.</summary>
public sealed class BuffHandleOnTriggerPlayer : Component, IFactor
{
    [Setting("Row of the table of buffs: as the squad enters. Below 0 for none.")] int _triggerEnterBuffID = -1;
    [Setting("Row of the table of buffs: as it leaves the last one. Below 0 for none.")] int _triggerExitBuffID = -1;
    [Inject] readonly DrellixPlayer _player;

    bool _isInside;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_isInside || !contact.Other.IsSquad()) return;
        _isInside = true;
        Hold();
    }

    /// <summary>What lasts until the squad leaves also holds another vehicle that takes over there.</summary>
    protected override void OnStep()
    {
        if (_isInside && _triggerExitBuffID >= 0 && !_player.HasActiveBuff(_triggerEnterBuffID)) Hold();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad()) Leave();
    }

    /// <summary>Nobody leaves an area that is gone.</summary>
    protected override void OnDisabled() => Leave();

    void Hold()
    {
        if (_triggerEnterBuffID >= 0) _player.AddBuff(_triggerEnterBuffID, this, _player);
    }

    void Leave()
    {
        if (!_isInside) return;
        _isInside = false;
        if (_triggerExitBuffID < 0) return;
        if (_player.TryGetBuffById(_triggerEnterBuffID, out var buff) && buff.StackCount > 1) buff.ForceReduceStack(this);
        else _player.AddBuff(_triggerExitBuffID, this, _player);
    }
}
