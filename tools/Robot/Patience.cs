namespace Drellix.Robot;

/// <summary>Notices that the squad gets nowhere. Then it breaks straight through for a moment: fences and crates give way.</summary>
sealed class Patience
{
    const int LooksUntilRamming = 12, LooksOfRamming = 14;

    /// <summary>World units.</summary>
    const float Progress = 1;

    Vector2 _place;
    int _looks;

    public void Reset(Vector2 here) => (_place, _looks) = (here, 0);

    public bool IsAtEnd(Vector2 here)
    {
        _looks++;
        if (_looks > LooksUntilRamming + LooksOfRamming || (_looks <= LooksUntilRamming && Vector2.Distance(here, _place) > Progress)) Reset(here);
        return _looks > LooksUntilRamming;
    }
}
