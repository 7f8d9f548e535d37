namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets two guns spray wider and thicker from now on.</summary>
public sealed class Action7GunUpdater : Component, IDoUpdateJob
{
    const int Bullets = 3;

    /// <summary>Degrees.</summary>
    const float Spread = 120;

    [Setting] VlyRandomLockOnBarrelShot _shotLeft, _shotRight;

    public void DoUpdateJob()
    {
        _shotLeft.Spray(Bullets, Spread);
        _shotRight.Spray(Bullets, Spread);
    }
}
