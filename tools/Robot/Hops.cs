namespace Drellix.Robot;

/// <summary>Who plays for the first time drives a little way, stops, and looks whether somebody comes into reach.</summary>
sealed class Hops
{
    const int LooksOfRest = 8;

    /// <summary>World units.</summary>
    const float Length = 5;

    Vector2 _start;
    int _rest;

    public bool IsLookingOut(Vector2 here)
    {
        if (_rest > 0)
        {
            _rest--;
            return true;
        }
        if (Vector2.Distance(here, _start) < Length) return false;
        (_start, _rest) = (here, LooksOfRest);
        return true;
    }
}
