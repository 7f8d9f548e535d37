namespace Drellix.Game.Battle.Bosses;

/// <summary>Its missiles rise high and come down steeply, from one tube after the other.</summary>
public sealed class Boss55MissileShootAction : AMissileSalvo
{
    [Setting("With each missile.")] Calls _onFireMissile = new();

    int _slotIndex;

    protected override Vector3[] WayTo(Vector3 from, Vector3 to) => [from, (from + to) / 2 - Vector3.UnitZ * _height, to];

    protected override Transform NextSlot()
    {
        var slot = _missileSlots[_slotIndex % _missileSlots.Length];
        _slotIndex = (_slotIndex + 1) % _missileSlots.Length;
        return slot;
    }

    protected override void Fire(int shot)
    {
        base.Fire(shot);
        _onFireMissile.Run();
    }
}
