/*
 * Copies the target's position to the shadow in physics steps, with a z of its own, and once on
 * enabling.
 */
namespace Drellix.Game.App.Field.Shadows;

/// <summary>Lets a shadow follow something that it does not hang on.</summary>
public sealed class TranformShadowProjector : Component
{
    [Setting("What throws the shadow.")] Transform _target;

    [Setting("Follows every so many physics steps.")] int _physicsStepRate = 3;

    [Setting("The shadow's own z.")] float _zPosition = -0.01f;

    int _index;

    /// <summary>
    /// A rate of 0 would make the remainder in OnStep throw.
    /// </summary>
    protected override void OnFilled() => _physicsStepRate = Math.Max(1, _physicsStepRate);

    protected override void OnEnabled()
    {
        if (_target.IsAlive()) Transform.Position = _target.Position;
    }

    protected override void OnStep()
    {
        // Counts up first: a rate of 3 moves it on steps 3, 6 and 9.
        if (++_index % _physicsStepRate == 0 && _target.IsAlive()) Transform.Position = _target.Position.WithZ(_zPosition);
    }
}
