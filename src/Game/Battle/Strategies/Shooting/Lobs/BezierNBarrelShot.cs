/*
 * Fires a scattered lob from each muzzle in turn, in a routine that Shoot starts unless it is
 * still running and StopShoot breaks off.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>From one muzzle after the other.</summary>
public sealed class BezierNBarrelShot : BezierNShotExtend
{
    [Setting] Transform[] _barrels = [];
    [Setting(Names = "Sound")] string _soundFire = "";
    [Setting("Seconds between two shots.")] float _timeDelay = 0.3f;

    Routine? _volley;

    public override void Shoot()
    {
        _volley ??= PrepareRoutine(Volley());
        if (_volley.IsDone) _volley.Start();
    }

    public override void StopShoot() => _volley?.Stop();

    IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _barrels.Length; i++)
        {
            if (_soundFire.Length > 0) AudioManager.Play2DSfx(_soundFire);
            // Reads the goal anew for each muzzle, so later shots follow a target that moves.
            ShootFrom(_barrels[i].Position);
            yield return Wait.Seconds(_timeDelay);
        }
    }
}
