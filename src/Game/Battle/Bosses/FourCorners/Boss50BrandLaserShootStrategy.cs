/*
 * Shows beams one by one from a routine and hides them together on a stop. It counts as shooting
 * from Shoot until StopShoot, even after the last beam is on, so the caller decides when it ends.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Switches a row of beams on, one after the other, and all off together.</summary>
public sealed class Boss50BrandLaserShootStrategy : AMomentaryShootStrategy
{
    [Setting("In their order.", Required = true)] PersistLaserWithCharge[] _lasers = [];
    [Setting("Seconds from one to the next.")] float _delay = 0.3f;
    [Setting] Calls _onStartShootEvent = new(), _onFinishShootEvent = new();

    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public override void Shoot()
    {
        _isShooting = true;
        StartRoutine(SwitchOn());
        _onStartShootEvent.Run();
    }

    public override void StopShoot()
    {
        // Comes before the hiding, or the routine could show another beam afterwards.
        StopRoutines();
        // A stop without a shot, or a second one, must not run the finish event.
        if (!_isShooting) return;
        _isShooting = false;
        foreach (var laser in _lasers) laser.Object.Hide();
        _onFinishShootEvent.Run();
    }

    IEnumerator<Wait> SwitchOn()
    {
        foreach (var laser in _lasers)
        {
            laser.Object.Show();
            yield return Wait.StepSeconds(_delay);
        }
    }
}
