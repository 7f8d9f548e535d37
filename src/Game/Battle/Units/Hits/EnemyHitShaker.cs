/*
 * Plays two separate shakes. A hit starts a tween on this component, whose values Show hands to
 * the visuals gathered at the start. A health signal at zero or below shakes the picture once. The
 * listeners are registered at creation, and only for the effects that are switched on.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>
/// Shakes the unit when it is hit, and the picture at its first death. Only what one sees is shaken: muzzles stay in their place, so that no
/// shot flies another way for it.
/// </summary>
public sealed class EnemyHitShaker : Component
{
    /// <summary>
    /// The tween reads a zero offset as its start and writes through Show.
    /// </summary>
    static readonly TweenProperty<EnemyHitShaker, Vector3> _shake = new(static _ => default, static (shaker, value) => shaker.Show(value));

    [Setting] bool _shakeOnHit;
    [Setting("World units.")] Vector3 _strength = new(0.025f, 0, 0.025f);
    [Setting("Seconds.")] float _duration = 0.045f;
    [Setting] bool _shakeScreenOnDie = true;
    [Setting("The picture only slides and turns.")] bool _shake2D = true;
    [Setting("World units.")] float _positionStrength = 0.08f;
    [Setting("Degrees.")] float _rotationStrength = 0.1f;
    [Setting("Of a shake that is not flat.")] float _shakeStrength = 0.1f;
    [Setting("Swings a second.")] float _freq = 25;
    [Setting] int _numBounces = 5;

    /// <summary>
    /// Stays empty unless _shakeOnHit is set.
    /// </summary>
    readonly List<Visual> _looks = [];
    bool _isShaking, _isShakenScreen;
    Action? _onShaken;

    protected override void OnCreated()
    {
        if (_shakeOnHit) ListenWhileOn<EnemyHitSignal>(Hit);
        if (_shakeScreenOnDie) ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnStarted()
    {
        if (_shakeOnHit) Object.GetAllBelow(_looks, withInactive: true);
    }

    void Hit()
    {
        // Hits during a shake are dropped: with 0.045 seconds set, one that comes 0.02 seconds
        // after the first starts nothing.
        if (_isShaking) return;
        _isShaking = true;
        // Made once and kept, so later shakes need no new delegate.
        _onShaken ??= () => _isShaking = false;
        World.Tweens.Shake(this, _shake, _duration, _strength, 1, 45).OnComplete(_onShaken);
    }

    void Show(Vector3 offset)
    {
        foreach (var look in _looks) look.Shake = offset;
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // The flag is not reset here, so a unit that is healed and falls again does not shake the
        // picture twice.
        if (signal.currentHealth > 0 || _isShakenScreen) return;
        _isShakenScreen = true;
        if (_shake2D) World.Shakes.Short2D(_positionStrength, _rotationStrength, _freq, _numBounces);
        else World.Shakes.Short3D(_shakeStrength, _freq, _numBounces);
    }
}
