namespace Drellix.Robot;

enum Remedy { None, DriveOn, StandAndFire, Ram, Left, Right }

/// <summary>
/// Notices that the squad gets nowhere. Then it does something else for a moment, each time another thing: it drives where the road
/// leads whatever that costs, it lets the gun clear the way, it drives straight at its goal, for fences and crates give way, or to a
/// side, past the edge on which it is caught.
/// </summary>
sealed class Patience
{
    const int LooksOfWaiting = 20, LooksOfRemedy = 10;

    /// <summary>World units.</summary>
    const float Progress = 8;

    Vector2 _place;
    Remedy _last;
    int _looks;

    public void Reset(Vector2 here) => (_place, _looks) = (here, 0);

    public Remedy Look(Vector2 here)
    {
        _looks++;
        if (_looks <= LooksOfWaiting)
        {
            if (Vector2.Distance(here, _place) > Progress) Reset(here);
            return Remedy.None;
        }
        if (_looks == LooksOfWaiting + 1) _last = _last == Remedy.Right ? Remedy.DriveOn : _last + 1;
        if (_looks == LooksOfWaiting + LooksOfRemedy) Reset(here);
        return _last;
    }
}
