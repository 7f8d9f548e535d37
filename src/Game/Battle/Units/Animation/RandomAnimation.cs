/*
 * Sets the animator number "random" to 0 on entry, then draws it anew at uneven intervals while
 * the state runs. OnFrame adds up the time, and Wait resets it and picks the next interval after
 * each draw.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Draws a number now and then while its state lasts, so that whoever rests does this and that.</summary>
public sealed class RandomAnimation : StateBehaviour
{
    static readonly int _randomKey = Animator.IdOf("random");

    [Setting("Whole numbers below this one.")] int numberRandomness = 1;
    [Setting("Seconds between two draws, at least.")] float minStartRandom = 2;
    [Setting("Seconds between two draws, at most.")] float maxStartRandom = 5;

    float _startRandomTime, _timing;

    public override void OnEnter(in StateInfo state)
    {
        Animator.SetNumber(_randomKey, 0);
        Wait();
    }

    public override void OnFrame(in StateInfo state)
    {
        _timing += Animator.World.Time.Delta;
        // With a count of 0 or less nothing is drawn and the number keeps its 0; with 3 it becomes
        // 0, 1 or 2.
        if (_timing < _startRandomTime || numberRandomness <= 0) return;
        Animator.SetNumber(_randomKey, Animator.World.LooksRandom.Range(0, numberRandomness));
        Wait();
    }

    void Wait()
    {
        _timing = 0;
        _startRandomTime = Animator.World.LooksRandom.Range(minStartRandom, maxStartRandom);
    }
}
