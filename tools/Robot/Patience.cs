namespace Drellix.Robot;

/// <summary>
/// Notices that the squad gets nowhere. Then it drives on for a moment whatever is in the way: first where the road leads, the
/// next time straight at its goal, for fences and crates give way.
/// </summary>
sealed class Patience
{
    const int LooksOfWaiting = 12, LooksOfForce = 7;

    /// <summary>World units.</summary>
    const float Progress = 5;

    Vector2 _place;
    int _looks;

    public bool IsRamming { get; private set; }

    public void Reset(Vector2 here) => (_place, _looks) = (here, 0);

    public bool IsAtEnd(Vector2 here)
    {
        _looks++;
        if (_looks <= LooksOfWaiting && Vector2.Distance(here, _place) > Progress) Reset(here);
        if (_looks <= LooksOfWaiting + LooksOfForce) return _looks > LooksOfWaiting;
        IsRamming = !IsRamming;
        Reset(here);
        return false;
    }
}
