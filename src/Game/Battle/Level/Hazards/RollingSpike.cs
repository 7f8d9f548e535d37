/*
 * Moves between two points without end and turns its roller to match. Move waits and then calls
 * Roll, which starts the tween; OnFrame derives the turn from the distance really covered, so it
 * needs no knowledge of the tween.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Rolls to and fro. What it does to whom it meets is up to what else stands on it.</summary>
public sealed class RollingSpike : Component, IDanger
{
    [Setting("The other end of its way, from here.")] Vector2 _endPos;
    [Setting("World units a second.")] float _speed = 4;
    [Setting("Seconds of one way, in place of a speed.")] float _duration;
    [Setting("Seconds before it starts.")] float _delay;
    [Setting("The roller; it turns about its forward axis.")] Transform _visual;
    [Setting("Radius of the roller.")] float _radius = 0.7f;
    [Setting] bool _autoStart = true;

    Vector3 _last;

    public DangerArea? Danger => DangerArea.Of(Object.GetBelow<Collider>());

    public void Move() => Later(Wait.Seconds(_delay), Roll);

    protected override void OnStarted()
    {
        _last = Transform.Position;
        if (_autoStart) Move();
    }

    protected override void OnFrame()
    {
        var way = Transform.Position - _last;
        // Kept for the next frame, after the difference has been taken.
        _last = Transform.Position;
        // To the right or upwards it turns clockwise.
        float turned = (way.X + way.Y) / _radius * (180 / MathF.PI);
        if (turned != 0) _visual.LocalRotation *= Rotations.FromEuler(0, 0, -turned);
    }

    void Roll()
    {
        // A set duration wins over the speed; otherwise a way of 8 units at speed 4 takes 2
        // seconds in each direction.
        float seconds = _duration > 0 ? _duration : _endPos.Length() / _speed;
        Transform.MoveTo(Transform.Position + _endPos.At(0), seconds).WithEase(Ease.Linear).Loop(-1, LoopKind.BackAndForth);
    }
}
