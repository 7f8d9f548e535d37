/*
 * Corrects where the grappling hand is and how it stands, through three methods that don't depend
 * on each other. With no _targetToFix they move the component's own object, which is also the end
 * point if _endPos is missing.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Sets the hand right when it has reached something.</summary>
public sealed class Boss60GrappleFixPosition : Component
{
    [Setting("Its own object without one.")] Transform? _targetToFix;
    [Setting("The line on which it looks for the squad.", Required = true)] Transform _startPos;
    [Setting("Its own object without one.")] Transform? _endPos;
    [Setting("World units; below 0 is above the ground.")] float _fixedZ = -0.25f;
    [Setting("How it shall stand.")] Transform? _faceRotation;
    [Setting("Seconds.")] float _timeRotating = 0.5f;
    [Setting("Layers that it finds, as a mask.")] int _playerLayer = 1 << Layers.Player;

    Transform Fixed => _targetToFix ?? Transform;

    Vector3 EndPlace => (_endPos ?? Transform).Position;

    /// <summary>On the squad, if that is on the line.</summary>
    public void FixHandPlacement()
    {
        // The ray ends at the end point, so a squad beyond it is not found. Without a hit the hand
        // stays where it is.
        Vector2 from = _startPos.Position.Flat(), way = EndPlace.Flat() - from;
        if (World.Physics.Ray(from, way.Normal(), way.Length(), _playerLayer, out var hit)) Fixed.Position = hit.Point.At(_fixedZ);
    }

    /// <summary>
    /// Takes X and Y from the end point and only the height from _fixedZ.
    /// </summary>
    public void FixHandZOnly() => Fixed.Position = EndPlace.WithZ(_fixedZ);

    public void FixHandeRotation()
    {
        if (_faceRotation is not null) Fixed.TurnWorldTo(_faceRotation.Rotation, _timeRotating);
    }
}
