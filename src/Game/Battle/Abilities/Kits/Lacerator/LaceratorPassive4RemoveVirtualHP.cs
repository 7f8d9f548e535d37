namespace Drellix.Game.Battle.Abilities;

/// <summary>Takes back, a while after the skill, what is left of the virtual health that its saws have given.</summary>
public sealed class LaceratorPassive4RemoveVirtualHP() : ASkillActivePassive(VehicleConstants.LACERATOR, 4)
{
    [Setting("Seconds from the end of the skill.")] float _timeWaitToRemove = 5;
    [Inject] readonly PlayerCombat _playerCombat;

    float _startVirtualHealAmount;
    int _waiting;

    protected override void Active() => _startVirtualHealAmount = _playerCombat.GetVirtualHealthAtSlot(Slot);

    /// <summary>The squad's object waits, since the vehicle may leave the field meanwhile.</summary>
    protected override void DeActive()
    {
        // The battle is being left.
        if (!_playerCombat.IsOn) return;
        _waiting++;
        _playerCombat.Later(Wait.Seconds(_timeWaitToRemove), Remove);
    }

    /// <summary>Only the last of several ends counts.</summary>
    void Remove()
    {
        _waiting--;
        if (_waiting == 0) _playerCombat.MinusVirtualHealthFlat(_playerCombat.GetVirtualHealthAtSlot(Slot) - _startVirtualHealAmount, Slot);
    }
}
