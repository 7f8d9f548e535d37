namespace Drellix.Game.Battle.Bosses;

/// <summary>Leads the guns in the corners of an arena. They are numbered from 1: upper left, upper right, lower left, lower right.</summary>
public sealed class CornerGunManager : Component
{
    [Setting] InfinityGunShooter _gunTopLeft, _gunTopRight, _gunBottomLeft, _gunBottomRight;
    [Setting("Their beams: crossed, and along the lower and the upper side.")] SceneObject _laserX, _laserBottom, _laserTop;

    InfinityGunShooter[] _pair = [];

    /// <summary>Two of them by chance; the lower right one rests.</summary>
    public void ActiveShotgun()
    {
        StopShotGun();
        List<InfinityGunShooter> guns = [_gunTopLeft, _gunTopRight, _gunBottomLeft];
        guns.Remove(World.Random.Pick(guns));
        _pair = [.. guns];
        Start(_pair);
    }

    public void StopShotGun() => Stop(_pair);

    public void ActiveShotGun14() => Start(_gunTopLeft, _gunBottomRight);

    public void StopShotGun14() => Stop(_gunTopLeft, _gunBottomRight);

    public void ActiveShotgun23() => Start(_gunTopRight, _gunBottomLeft);

    public void StopShotgun23() => Stop(_gunTopRight, _gunBottomLeft);

    public void ActiveXLaserGun()
    {
        _laserTop.Hide();
        _laserBottom.Hide();
        _gunTopLeft.AimLaserToOpposite(_laserX.Show);
        _gunTopRight.AimLaserToOpposite();
        _gunBottomLeft.AimLaserToOpposite();
        _gunBottomRight.AimLaserToOpposite();
    }

    public void ActiveBottomTopLaserGun()
    {
        _laserX.Hide();
        _gunTopLeft.AimLaserToOrigin(_laserTop.Show);
        _gunTopRight.AimLaserToOrigin();
        _gunBottomLeft.AimLaserToOrigin(_laserBottom.Show);
        _gunBottomRight.AimLaserToOrigin();
    }

    /// <summary>Also one whose parts still turn into place.</summary>
    public void StopAllLaser()
    {
        _gunTopLeft.StopLaser();
        _gunBottomLeft.StopLaser();
        _laserX.Hide();
        _laserBottom.Hide();
        _laserTop.Hide();
    }

    protected override void OnEnabled() => ListenWhileOn<LevelStateChangedSignal>(OnLevelStateChanged);

    /// <summary>Whoever has lost stops the boss, who then gives no more orders.</summary>
    void OnLevelStateChanged()
    {
        if (!LevelManager.Instance.IsOver) return;
        StopShotGun();
        StopAllLaser();
    }

    static void Start(params InfinityGunShooter[] guns)
    {
        foreach (var gun in guns)
        {
            gun.AimShotgunToPlayer();
            gun.StartShoot();
        }
    }

    static void Stop(params InfinityGunShooter[] guns)
    {
        foreach (var gun in guns)
        {
            gun.AimShotgunToOrigin();
            gun.StopShoot();
        }
    }
}
