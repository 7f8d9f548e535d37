namespace Drellix.Game.Battle.Bosses;

/// <summary>Missiles that rise high, from one tube after the other. The next run goes on with the next tube.</summary>
public abstract class ARowSalvo : AMissileSalvo
{
    int _nextSlot;

    protected override Transform NextSlot()
    {
        var slot = _missileSlots[_nextSlot];
        _nextSlot = (_nextSlot + 1) % _missileSlots.Length;
        return slot;
    }
}
