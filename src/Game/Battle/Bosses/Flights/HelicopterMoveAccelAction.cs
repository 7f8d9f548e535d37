/*
 * Swings a helicopter as its base does, while a routine raises a factor on the speed at fixed
 * intervals. The base reads that speed as the top one when it paces the flight, so a gain is
 * approached by acceleration and not in a jump. The factor outlives the run.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Swings faster and faster. The next run goes on with the speed of the last one.</summary>
public sealed class HelicopterMoveAccelAction : HelicopterMoveAction
{
    static readonly int _fly = Animator.IdOf("Fly"), _dead = Animator.IdOf("Dead");

    [Setting("How often it gets faster in a run.")] int _increaseTimes = 5;
    [Setting("By which share of the speed at the start of the run.")] float _increaseAmount = 0.1f;
    [Setting("Seconds from one time to the next.")] float _deltaTime = 4;
    [Setting("Hears the triggers Fly and Dead at the start and the end.")] Animator _animator;

    /// <summary>Factor on the speed.</summary>
    float _haste = 1, _hasteAtStart;

    protected override float SampleSpeed => base.SampleSpeed * _haste;

    public override void Execute()
    {
        base.Execute();
        _hasteAtStart = _haste;
        _animator.SetTrigger(_fly);
        StartRoutine(Accelerate());
    }

    protected override void OnStopped()
    {
        base.OnStopped();
        _animator.SetTrigger(_dead);
    }

    IEnumerator<Wait> Accelerate()
    {
        for (int i = 0; i < _increaseTimes; i++)
        {
            yield return Wait.StepSeconds(_deltaTime);
            // Grows by a share of the starting value, so evenly within a run: with the defaults 1
            // becomes 1.5 after five gains, and a second full run adds 0.15 each time, up to 2.25.
            _haste += _hasteAtStart * _increaseAmount;
        }
    }
}
