/*
 * Alternates a shown gun between rest and attack. Each finished idle loop is counted until the
 * animator's switch starts the attack; the end of the attack clears the switch and restarts the
 * idle effects.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>Lets a gun that is shown fire now and then. The clips of the gun call it.</summary>
public sealed class VisualGun : Component
{
    static readonly int _isAttack = Animator.IdOf("isAttack");

    [Setting] Animator _animator;
    [Setting("Loops of rest between two shows.")] int _timeLoopIdle = 3;
    [Setting] Particles? _fireFX;
    [Setting("Play while the gun rests.")] Particles[] _idleFXs = [];

    int _timeLooped;

    public void OnCompleteIdle()
    {
        // With the default of 3, two calls only count; the third resets the count and starts the
        // attack.
        if (++_timeLooped < _timeLoopIdle) return;
        _timeLooped = 0;
        foreach (var effect in _idleFXs) effect.Stop();
        _animator.SetSwitch(_isAttack, true);
    }

    public void FireFX() => _fireFX?.Play();

    public void OnCompleteAttack()
    {
        _animator.SetSwitch(_isAttack, false);
        PlayIdle();
    }

    protected override void OnStarted()
    {
        _fireFX?.Stop();
        PlayIdle();
    }

    void PlayIdle()
    {
        foreach (var effect in _idleFXs) effect.Play();
    }
}
