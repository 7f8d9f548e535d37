namespace Drellix.Robot;

/// <summary>
/// Notices that the gun fires and hits nobody: its shots may graze the edge of a rock that it looks past. Then it is time to drive on
/// for a while.
/// </summary>
sealed class FireWatch
{
    const int LooksOfFire = 32, LooksOfWay = 40;

    float _left;
    int _looks;

    /// <summary>With each look at a fight.</summary>
    public bool IsInVain()
    {
        // Of all, not only of those in the picture: patrols come and go there.
        float left = LevelManager.Instance.AliveEnemies.Sum(static enemy => enemy.Health)
            + LevelManager.Instance.AliveConstructs.Sum(static construct => construct.Health);
        _looks = left == _left && _looks < LooksOfFire + LooksOfWay ? _looks + 1 : 0;
        _left = left;
        return _looks > LooksOfFire;
    }
}
