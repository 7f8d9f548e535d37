namespace Drellix.Game.Battle.Projectiles;

/// <summary>Turns after its target. Numbers of the row: degrees a second.</summary>
public sealed class WMHomingTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    Held<Transform> _target;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _target = param.target is { } target ? new Held<Transform>(target) : default;
    }

    public override void RuntimeUpdate(in RuntimeParam param)
    {
        if (param.target is { } target) _target = new Held<Transform>(target);
    }

    protected override void Move(float deltaTime)
    {
        if (_target.Value is { Object.IsActive: true } target)
        {
            var way = (target.Position - _moveTransform.Position).WithZ(0);
            if (way.HasDirection()) TurnTowards(Heading.OfShot(way), _record.FloatArr[0] * deltaTime);
        }
        // A target whose collider stands below it has no life of its own to tell by: once gone, it is forgotten.
        else _target = default;
        FlyOn(deltaTime);
    }
}
