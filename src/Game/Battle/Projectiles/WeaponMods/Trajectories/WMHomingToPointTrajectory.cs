namespace Drellix.Game.Battle.Projectiles;

/// <summary>Turns to a place, then flies straight on. Numbers of the row: seconds before it turns, degrees a second.</summary>
public sealed class WMHomingToPointTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    /// <summary>Degrees from its goal at which it stops turning.</summary>
    const float Near = 2;

    Vector3 _cacheTargetPosition;
    bool _canHoming;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _cacheTargetPosition = param.targetPosition;
        _canHoming = _cacheTargetPosition.HasDirection();
    }

    public override void RuntimeUpdate(in RuntimeParam param)
    {
        if (param.target is not null) TurnTo(param.target);
    }

    public override void Redirect(Vector2 heading)
    {
        _canHoming = false;
        base.Redirect(heading);
    }

    protected override void Move(float deltaTime)
    {
        FlyOn(deltaTime);
        if (!_canHoming || _lifeTimeCounter <= _record.FloatArr[0]) return;
        var goal = Heading.OfShot(_cacheTargetPosition - _moveTransform.Position);
        TurnTowards(goal, _record.FloatArr[1] * deltaTime);
        _canHoming = Rotations.Angle(_moveTransform.Rotation, goal) >= Near;
    }
}
