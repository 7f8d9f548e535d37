namespace Drellix.Game.DevTools.Stands;

/// <summary>Turns toward a target, but never faster than it can.</summary>
public sealed class TurnToTarget : Component
{
    [Setting("What it looks at.")] Transform _target;
    [Setting("Degrees a step.")] float _speed = 1;

    protected override void OnStep()
    {
        var way = _target.Position - Transform.Position;
        way.Z = 0;
        if (way.Length() > 0.1f) Transform.Rotation = Rotations.Toward(Transform.Rotation, Rotations.Look(way, -Vector3.UnitZ), _speed);
    }
}
