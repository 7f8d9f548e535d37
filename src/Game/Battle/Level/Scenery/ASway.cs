using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Goes to another end and back, each thing in its own time.</summary>
public abstract class ASway : Component
{
    [Setting("Seconds of one way.")] float _duration = 1;
    [Setting("Seconds until it begins, at least and at most.")] Vector2 _delay = new(0, 1);
    [Setting("Goes on while the game stands still.")] bool _ignoreTimeScale;
    [Setting("How its speed changes on the way.")] Easing _ease = Ease.InOutSine;
    [Setting("Ways in all; -1 goes on for ever.")] int _loops = -1;
    [Setting("Back from the other end, or each way from the start.")] LoopKind _loopType = LoopKind.BackAndForth;

    /// <summary>The first way; an empty one for a thing that is at the other end already.</summary>
    protected abstract TweenRun Begin(float seconds);

    protected override void OnStarted() =>
        Begin(_duration).On(_ignoreTimeScale ? Clock.Real : Clock.Scaled).WithEase(_ease)
            .After(World.LooksRandom.Range(_delay.X, _delay.Y)).Loop(_loops, _loopType);
}
