/*
 * Starts a fall when the health signal reports zero or less, and shows the crash when the tween
 * has ended. The swap to the wreck, the shake and the end event sit in Crash, so they depend on
 * the tween being completed.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a beaten helicopter drop out of the air.</summary>
public sealed class BossHelicopterDieAction : Component
{
    [Setting("What falls.", Required = true)] Transform _falling;
    [Setting("Seconds of the fall.")] float _animationTime = 1;
    [Setting("World units below the ground at which it ends.")] float _depth = 0.7f;
    [Setting("Where it strikes the ground.")] SceneObject? _deadEffect;
    [Setting("Hidden there.")] SceneObject? _baseModel, _shadow;
    [Setting("Shown there.")] SceneObject? _deathModel;
    [Setting] Calls _onStartFallingEvent = new();
    [Setting] Calls _onEndFallingEvent = new();
    [Inject] readonly SignalBus _signalBus;

    bool _isFalling;

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // Further signals at zero health would start the fall anew, hence the flag.
        if (signal.currentHealth > 0 || _isFalling) return;
        _isFalling = true;
        _onStartFallingEvent.Run();
        // Z grows downwards, so a positive depth ends below the ground. The ease starts slowly and
        // gains speed, like a real fall.
        _falling.MoveTo(Axis.Z, _depth, _animationTime).WithEase(Ease.InSine).OnComplete(Crash);
    }

    void Crash()
    {
        World.Shakes.Explosion(1, 1);
        _deadEffect?.Show();
        _baseModel?.Hide();
        _shadow?.Hide();
        _deathModel?.Show();
        _onEndFallingEvent.Run();
    }
}
