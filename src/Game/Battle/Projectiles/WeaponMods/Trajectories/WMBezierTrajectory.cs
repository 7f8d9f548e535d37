namespace Drellix.Game.Battle.Projectiles;

/// <summary>A lob. It lands when its time is over, and only then touches anything.</summary>
public sealed class WMBezierTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    /// <summary>World units towards the camera of the curve's middle point.</summary>
    const float Height = 10;

    Vector3 _start, _middle, _end;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _start = param.startPosition;
        _end = param.targetPosition;
        _middle = (_start + _end) / 2 - Vector3.UnitZ * Height;
    }

    protected override void Move(float deltaTime)
    {
        var next = Vectors.Bezier(_start, _middle, _end, MathF.Min(1, _lifeTimeCounter / _bulletStat.lifeTime));
        var way = next - _moveTransform.Position;
        _moveTransform.Place(next, way.HasDirection() ? Rotations.Look(way, -Vector3.UnitZ) : _moveTransform.Rotation);
    }

    protected override void OnLifeEnd()
    {
        _owner.SolveContact(new ContactSolveInfo(null, _moveTransform.Position));
        base.OnLifeEnd();
    }
}
