/*
 * Runs one shot as a timed cycle: the side beams close in on the middle one, a thick beam takes
 * over with more range, and a pause follows. Shot starts the Burn routine, and IsShoting stays
 * true through the whole cycle, charge included, so further calls meanwhile do nothing. With the
 * defaults a cycle lasts 3.5 + 7 + 2.5 = 13 seconds. Reset is the common way back to hidden beams,
 * normal range and silence, whether the thick beam has run out, the shot is stopped or the
 * component is disabled.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Three thin beams close to one thick beam, which reaches further. Then the gun has to charge.</summary>
public sealed class LaserShot : APlayerShot
{
    const string Sound = "3_way_laser", MergedSound = "ui_powerup_select";

    /// <summary>Degrees to each side at first, and how much thicker the one beam is.</summary>
    const float Fan = 30, Thicker = 3;

    [Setting("The gun, whose beams leave from here.")] PlayerGun _playerGun;
    [Setting("The thin beams: the middle one, then one to each side.")] LaserBullet[] _preBullets = [];
    [Setting("The thick one.")] LaserBullet _mainBullet;
    [Setting("World units.")] float _mainBulletLength = 50;
    [Setting("World units.")] float _preBulletLength = 22;
    [Setting("Width of a thin beam in world units.")] float _defaultSize = 0.12f;
    [Setting("The thick one goes through all.")] bool _isPiercing = true;
    [Setting("Seconds until they are one.")] float _timeToMerge = 3.5f;
    [Setting("Seconds of the thick one.")] float _timeToShot = 7;
    [Setting("Seconds until the next time.")] float _timeChargeLaserGun = 2.5f;
    [Setting("Seconds between two hits.")] float _hitInterval = 0.25f;
    [Setting("Share of the gun's range that the thick one adds.")] float _rangeChangePercentage = 0.2f;
    [Setting("World units that the gun reaches.")] float _range = 12;
    [Setting] Colour _colorLaser = new(1, 0.36f, 0.42f);

    Routine? _running;
    /// <summary>
    /// Set when the thick beam ends and cleared by the next Burn; it keeps StopShot from cutting
    /// the charge short.
    /// </summary>
    bool _isCharging;

    public override bool IsShoting => _running is { IsDone: false };

    public override void Shot(Transform barrel, Transform target)
    {
        if (!IsShoting) _running = StartRoutine(Burn());
    }

    /// <summary>Who loses his target while it burns need not wait for the charge; one that has begun goes on.</summary>
    public override void StopShot()
    {
        if (!IsShoting || _isCharging) return;
        _running!.Stop();
        Reset();
    }

    protected override void OnCreated()
    {
        foreach (var beam in _preBullets) beam.UpdateBullet(_preBulletLength, _defaultSize, false, _colorLaser, isSpawnBullet: false, _hitInterval);
        _mainBullet.UpdateBullet(_mainBulletLength, _defaultSize * Thicker, _isPiercing, Colour.White, isSpawnBullet: false, _hitInterval);
        Reset();
    }

    protected override void OnDisabled() => Reset();

    IEnumerator<Wait> Burn()
    {
        _isCharging = false;
        AudioManager.SetSpecific2DSfx(Sound, on: true);
        AudioManager.ChangeSfxPitch(Sound, 1);
        foreach (var beam in _preBullets) beam.Object.Show();
        for (float time = 0; time < _timeToMerge; time += GameTime.StepLength)
        {
            // The angle shrinks evenly with time: 30 degrees at the start, 15 after 1.75 of 3.5
            // seconds, close to 0 at the end.
            Spread(Fan * (1 - time / _timeToMerge));
            yield return Wait.Step;
        }
        foreach (var beam in _preBullets) beam.Object.Hide();
        _mainBullet.Object.Show();
        AudioManager.Play2DSfx(MergedSound);
        AudioManager.ChangeSfxPitch(Sound, 2.5f);
        // With the defaults the range grows from 12 to 12 * 1.2 = 14.4 world units, until Reset
        // puts it back.
        _playerGun.UpdateRange(_range * (1 + _rangeChangePercentage));
        yield return Wait.StepSeconds(_timeToShot);
        Reset();
        _isCharging = true;
        yield return Wait.StepSeconds(_timeChargeLaserGun);
    }

    void Spread(float angle)
    {
        // The beam at index 0 is not turned. Odd indexes get the positive angle and even ones the
        // negative, so beams 1 and 2 mirror each other.
        for (int i = 1; i < _preBullets.Length; i++) _preBullets[i].Transform.LocalRotation = Heading.OfShot(i % 2 == 1 ? angle : -angle);
    }

    void Reset()
    {
        foreach (var beam in _preBullets) beam.Object.Hide();
        _mainBullet.Object.Hide();
        _playerGun.UpdateRange(_range);
        AudioManager.StopSpecificSfx(Sound);
    }
}
