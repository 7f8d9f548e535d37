/*
 * Pushes a part out of its place when the health signal first reports zero or less, then brings it
 * back. BlowOff runs over twice the steps of the animation time: a slowing push in the first half,
 * an even return in the second. Turn and shift are kept apart from the part's own values and
 * written in each step.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws a part of a beaten helicopter aside, which then swings back as it falls.</summary>
public sealed class HelicopterWingExplosion : Component
{
    /// <summary>Shares by which the push slows down in each physics step.</summary>
    const float TurnDrag = 0.02f, PushDrag = 0.025f;

    [Setting("The part.", Required = true)] Transform _rig;
    [Setting("Degrees, at most.")] Vector3 _targetEuler = new(0, 0, 20);
    [Setting("World units from its place, at most.")] Vector3 _targetLocalPosition = new(-1, 0, 0);
    [Setting("Seconds of the push, and of the way back.")] float _animationTime = 0.8f;
    [Inject] readonly SignalBus _signalBus;

    bool _triggered;

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0 || _triggered) return;
        _triggered = true;
        StartRoutine(BlowOff());
    }

    IEnumerator<Wait> BlowOff()
    {
        var home = _rig.LocalPosition;
        Vector3 euler = default, moved = default;
        long steps = GameTime.StepsIn(_animationTime);
        // The even pace that would cover the full way in one half. Drag makes the push fall short
        // of it.
        float turn = _targetEuler.Length() / steps, push = _targetLocalPosition.Length() / steps;
        float turning = turn, pushing = push;
        for (long i = 0; i < steps * 2; i++)
        {
            // With 40 steps and 20 degrees, the turn starts near 0.5 degrees a step, ends at 0.1
            // and reaches about 11.8. The return at 0.5 needs 24 steps, and the part rests for the
            // others.
            bool isOut = i < steps;
            turning = isOut ? turning - turn * TurnDrag : turn;
            pushing = isOut ? pushing * (1 - PushDrag) : push;
            euler = Vectors.Toward(euler, isOut ? _targetEuler : default, turning);
            moved = Vectors.Toward(moved, isOut ? _targetLocalPosition : default, pushing);
            _rig.LocalEuler = euler;
            _rig.LocalPosition = home + moved;
            yield return Wait.Step;
        }
    }
}
