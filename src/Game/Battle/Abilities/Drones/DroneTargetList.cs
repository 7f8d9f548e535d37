namespace Drellix.Game.Battle.Abilities;

/// <summary>The best targets, best first. Of equal ones that came first stays ahead.</summary>
/// <param name="length">How many it holds.</param>
public sealed class DroneTargetList(int length)
{
    readonly (Transform Target, float Size, float Score)[] _entries = new (Transform, float, float)[length];
    int _count;

    public void Clear() => _count = 0;

    public void Insert(Transform target, float size, float score)
    {
        int place = _count;
        while (place > 0 && _entries[place - 1].Score < score) place--;
        if (place == length) return;
        if (_count < length) _count++;
        Array.Copy(_entries, place, _entries, place + 1, _count - place - 1);
        _entries[place] = (target, size, score);
    }

    /// <summary>Whoever finds none at his place shares the best.</summary>
    public (Transform? Target, float Size) At(int place)
    {
        if (_count == 0) return default;
        var (target, size, _) = _entries[place < _count ? place : 0];
        return (target, size);
    }
}
