/*
 * Shortens the delay between shots in stages: Step counts the time and raises _increased up to its
 * limit, and Delay reads it. Execute is not overridden, so both fields outlast a run.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires faster and faster. The next run goes on as the last one ended.</summary>
public sealed class BossShottingIncreaseAS : ABossShooting
{
    [Setting("Turns to the squad.")] bool _aiming = true;
    [Setting("How often it gets faster.")] int _increaseAsTimes = 5;
    [Setting("By which share of its first rate.")] float _asIncreasePerTimes = 0.2f;
    [Setting("Seconds from one time to the next.")] float _increaseInterval = 5;

    float _asTimer;
    int _increased;

    public override bool IsEndless => !HasStop;

    /// <summary>
    /// Each stage adds to the first rate, not to the last one: with 0.2 and 5 stages the rate
    /// doubles, and 1 second becomes 0.5.
    /// </summary>
    protected override float Delay => base.Delay / (1 + _asIncreasePerTimes * _increased);

    protected override void Step()
    {
        base.Step();
        if (_increased >= _increaseAsTimes) return;
        _asTimer += GameTime.StepLength;
        if (_asTimer < _increaseInterval) return;
        _asTimer = 0;
        _increased++;
    }

    protected override void Turn()
    {
        if (_aiming) base.Turn();
    }
}
