/*
 * Measures the flat angle between the forward axis of _body and the way to _target, which must be
 * strictly below _acceptedAngle.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A part looks at something.</summary>
public sealed class InVisionCondition : ACondition
{
    [Setting("Degrees by which it may miss.")] float _acceptedAngle = 0.01f;
    [Setting] Transform _body;
    [Setting] Transform _target;

    public override bool IsFilled()
    {
        var way = (_target.Position - _body.Position).Flat();
        return Vectors.AngleBetween(way, _body.Forward.Flat()) < _acceptedAngle;
    }
}
