/*
 * Plays the entrance of a boss: Move starts the Fly routine, which sets the mover going and then
 * runs Lean twice, into the tilt and back out of it. The callback is tied to the end of the second
 * lean, not to the mover.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies into the arena along a curve, leans into it and levels out at its end.</summary>
public sealed class BossHelicopterMoveIn : ABossStartMove
{
    const string Sound = "helicopter_idle";

    static readonly int _idle = Animator.IdOf("Idle");

    [Setting("Carries the boss.")] BezierMove _mover;
    [Setting("Leans.", Required = true)] Transform _rotateBody;
    [Setting] Animator _animator;
    [Setting("Degrees to its side.")] float _angle = 20;
    [Setting("Seconds before the end of the flight at which it leans most.")] float _curveTime = 1;
    [Setting("Seconds in which it levels out.")] float _balanceTime = 1;
    [Setting("Seconds before the flight.")] float _delayTime = 1;

    public override void Move(Action onMoveEnd)
    {
        AudioManager.Play2DSfx(Sound);
        StartRoutine(Fly(onMoveEnd));
    }

    IEnumerator<Wait> Fly(Action onMoveEnd)
    {
        yield return Wait.StepSeconds(_delayTime);
        _mover.Move();
        var level = _rotateBody.LocalRotation;
        var leaning = level * Rotations.FromEuler(0, 0, _angle);
        // The mover is already flying, so a flight of 5 seconds with a _curveTime of 1 leans for
        // 4. The levelling then takes _balanceTime; if that is shorter than _curveTime, onMoveEnd
        // comes before the flight is over.
        yield return Wait.For(StartRoutine(Lean(level, leaning, _mover.GetTotalTime - _curveTime)));
        yield return Wait.For(StartRoutine(Lean(leaning, level, _balanceTime)));
        _animator.SetTrigger(_idle);
        onMoveEnd();
    }

    IEnumerator<Wait> Lean(Quaternion from, Quaternion to, float seconds)
    {
        for (float time = 0; time < seconds; time += GameTime.StepLength)
        {
            _rotateBody.LocalRotation = Quaternion.Slerp(from, to, time / seconds);
            yield return Wait.Step;
        }
        // The loop stops short of the full turn, so the end pose is set outright. With seconds at
        // zero or below the loop is skipped and this alone turns the body.
        _rotateBody.LocalRotation = to;
    }
}
