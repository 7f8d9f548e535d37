/*
 * Counts volleys or single shots in OnVolleyFired and ends the run after _timesShoot of them.
 * Execute sets the count back before the base starts.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Ends after some volleys, or single shots.</summary>
public sealed class BossTimesShooting : ABossShooting
{
    [Setting("Turns to the squad.")] bool _aiming = true;
    [Setting("Degrees in a physics step.")] float _rotationSpeed = 3;
    [Setting("Fires only when it looks at the squad.")] bool _onlyShotWhenDirectToPlayer = true;
    [Setting("How far it may still look elsewhere: 0.001 are 5 degrees, 0.01 are 16.")] float _acceptableAngle = 0.001f;
    [Setting("Volleys, or single shots, after which it ends.")] int _timesShoot = 2;
    [Setting("Seconds for which its last shots may go on.")] float _delayEndTime;

    int _shotTimes;

    public override void Execute()
    {
        _shotTimes = 0;
        base.Execute();
    }

    protected override void Step()
    {
        // Holds the base still once the count is full, so that no further volley begins while the
        // end is delayed.
        if (_shotTimes < _timesShoot) base.Step();
    }

    protected override bool MayBegin() => !_onlyShotWhenDirectToPlayer || IsFacing(_acceptableAngle);

    protected override void OnVolleyFired()
    {
        _shotTimes++;
        // With _timesShoot at 2, the second volley brings the count to 2 and asks for End after
        // _delayEndTime.
        if (_shotTimes >= _timesShoot) After(_delayEndTime, End);
    }

    protected override void Turn()
    {
        if (_aiming) TurnBy(_rotationSpeed);
    }
}
