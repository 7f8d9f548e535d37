namespace Drellix.Game.Battle.Level;

/// <summary>Rolls a ball or a wheel the way it goes, as fast as it goes.</summary>
public sealed class RotationByMoveDirection : Component
{
    [Setting("What turns.")] Transform _rotator;
    [Setting("Radius in world units.")] float _radius = 0.5f;

    Vector3 _previousPosition;

    protected override void OnEnabled() => _previousPosition = _rotator.Position;

    protected override void OnLate()
    {
        var way = (_rotator.Position - _previousPosition).Flat();
        _previousPosition = _rotator.Position;
        if (!way.HasDirection()) return;
        var axis = new Vector3(-way.Y, way.X, 0) / way.Length();
        _rotator.Rotation = Quaternion.CreateFromAxisAngle(axis, -way.Length() / _radius) * _rotator.Rotation;
    }
}
