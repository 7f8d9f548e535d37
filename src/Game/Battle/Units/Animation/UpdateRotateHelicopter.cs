/*
 * Compares the heading of its own transform with that of the physics step before and tweens a
 * separate part into a left, right or middle lean. OnStep picks the lean, and Lean acts only when
 * it changes.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

public enum StateRotate { Middle = 0, Left = 1, Right = 2 }

/// <summary>Leans a body into its turns. It stands on the part that turns.</summary>
public sealed class UpdateRotateHelicopter : Component
{
    /// <summary>Seconds.</summary>
    const float TimeToLean = 0.5f, TimeToRise = 1;

    [Setting("Degrees of a physics step from which a turn counts.")] float _threshold = 10;
    [Setting("The part that leans.")] Transform _transformRotate;
    [Setting("How it leans, in degrees.")] Vector3 _rotateRight, _rotateLeft, _rotateMidlle;

    StateRotate _currentState;
    float _currentRotation;

    float Rotation => Angles.FromUp(Transform.Forward.Flat());

    /// <summary>
    /// Otherwise the first step would count whatever turn was made while the component was
    /// disabled.
    /// </summary>
    protected override void OnEnabled() => _currentRotation = Rotation;

    protected override void OnStep()
    {
        float turned = Angles.Difference(_currentRotation, Rotation);
        _currentRotation = Rotation;
        // With a threshold of 10, a difference of 12 leans left, -12 right, and exactly 10 is
        // still the middle.
        if (turned > _threshold) Lean(StateRotate.Left);
        else Lean(turned < -_threshold ? StateRotate.Right : StateRotate.Middle);
    }

    void Lean(StateRotate state)
    {
        // A new tween at each step would start the lean over and over.
        if (state == _currentState) return;
        _currentState = state;
        _transformRotate.KillTweens();
        var euler = state switch
        {
            StateRotate.Left => _rotateLeft,
            StateRotate.Right => _rotateRight,
            _ => _rotateMidlle,
        };
        _transformRotate.TurnTo(euler, state == StateRotate.Middle ? TimeToRise : TimeToLean);
    }
}
