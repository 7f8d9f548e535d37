/*
 * Passes one order on to several gun cabins, so that a caller need not know them one by one.
 * Orders for the whole group go through Each, in the order left, right, front, back; the others
 * name their cabins directly. It keeps no state of its own, since each GunCabin remembers its gun
 * and doors.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Four cabins that work together.</summary>
public sealed class CabinManager : Component
{
    /// <summary>Percent: how often it chooses beams.</summary>
    public const int LaserChance = 51;

    [Setting] GunCabin _left, _right, _front, _back;

    GunCabin[] All => [_left, _right, _front, _back];

    public void DeActiveAll() => Each(static cabin => cabin.DeActiveAllGun());

    public void ForceStopWhenHealBelow() => Each(static cabin => cabin.ForceStopWhenShooting());

    public void ShootAll() => Each(static cabin => cabin.StartShoot());

    public void ShootAllCo() => Each(static cabin => cabin.StartShootCo());

    public void StopShootAll() => Each(static cabin => cabin.StopShoot());

    public void RandomActiveGunAtTwoSide()
    {
        // A single draw serves both sides, so they carry the same gun: 0 to 50 gives beams, 51 and
        // above gives flames.
        bool isLaser = World.Random.Range(0, 100) < LaserChance;
        foreach (var cabin in new[] { _left, _right })
            if (isLaser) cabin.ActiveLaserGun();
            else cabin.ActiveFlameGun();
    }

    public void ActiveFlameGunAtTail() => _back.ActiveFlameGun();

    public void ActiveFourFlame() => Each(static cabin => cabin.ActiveFlameGun());

    public void ActiveSideLaser()
    {
        _left.ActiveLaserGun();
        _right.ActiveLaserGun();
        _front.DeActiveAllGun();
        _back.DeActiveAllGun();
    }

    /// <summary>All doors stand open at first.</summary>
    protected override void OnStarted() => DeActiveAll();

    void Each(Action<GunCabin> work) => Array.ForEach(All, work);
}
