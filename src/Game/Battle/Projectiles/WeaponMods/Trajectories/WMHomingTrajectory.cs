namespace Drellix.Game.Battle.Projectiles;

/// <summary>Turns after its target. Numbers of the row: degrees a second.</summary>
public sealed class WMHomingTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    Transform? _target;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _target = param.target;
    }

    public override void RuntimeUpdate(in RuntimeParam param) => _target = param.target ?? _target;

    protected override void Move(float deltaTime)
    {
        if (_target.IsAlive() && _target.Object.IsActive)
        {
            var way = (_target.Position - _moveTransform.Position).WithZ(0);
            if (way.HasDirection()) TurnTowards(Heading.OfShot(way), _record.FloatArr[0] * deltaTime);
        }
        FlyOn(deltaTime);
    }
}
