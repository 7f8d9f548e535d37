/*
 * Chooses and marks the safe place before the first bomb falls, so the mark is up during both
 * waves. Work then runs the waves and the blasts one after the other, each as a routine that it
 * waits for, and OnStopped takes the mark away.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Two waves: one everywhere, and one that leaves a safe place. Then all go off.</summary>
public sealed class AreaBombRaidAction : ABombRaid
{
    [Setting] DropMissileArea _dropMissileArea;
    [Setting] DropMissileAreaWithException _dropMissileAreaWithException;
    [Setting("Seconds in which the first wave falls.")] float _totalTimeRaid = 0.6f;
    [Setting("Seconds after the first wave.")] float _delayAfterFirstRaid = 1.4f;
    [Setting("Seconds after the second wave.")] float _delayAfterSecondRaid = 0.8f;
    [Setting("Laid where no bomb of the second wave falls, from the first one on.")] SceneObject? _safeMark;

    protected override IEnumerator<Wait> Work()
    {
        // 24 places in 0.6 seconds make 0.025 seconds a bomb. The second wave keeps this pace, so
        // with fewer places it is over sooner.
        float delay = _totalTimeRaid / _dropMissileArea.GetTotalMissile();
        // This call picks Safe, so it has to come before Safe is read. The places are kept for the
        // second wave, because another call would pick another circle and the mark would lie
        // wrong.
        var last = _dropMissileAreaWithException.GetPosition();
        _safeMark?.Transform.Position = _dropMissileAreaWithException.Safe;
        _safeMark?.Show();
        yield return Wait.For(StartRoutine(DropAll(_dropMissileArea.GetPosition(), delay)));
        yield return Wait.StepSeconds(_delayAfterFirstRaid);
        yield return Wait.For(StartRoutine(DropAll(last, delay)));
        yield return Wait.StepSeconds(_delayAfterSecondRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        _safeMark?.Hide();
    }
}
