namespace Drellix.Game.Battle.Projectiles;

/// <summary>Straight on until the bullet's time is over.</summary>
public class WMLinearTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    public override void RuntimeUpdate(in RuntimeParam param)
    {
        if (param.target is not null) TurnTo(param.target);
    }

    protected override void Move(float deltaTime) => FlyOn(deltaTime);
}

/// <summary>The same, and bursts at the end. Numbers of the row: the row of the contact modifier that says how.</summary>
public sealed class WMLinearExplodeTrajectory : WMLinearTrajectory
{
    readonly Explosion? _explosion;

    public WMLinearExplodeTrajectory(WMTrajectoryModifierRecord record, WMContactModifierBlueprint contacts) : base(record)
    {
        if (record.FloatArr is [var row, ..] && contacts.ContainsKey((int)row)) _explosion = new Explosion(contacts[(int)row]);
    }

    protected override void OnLifeEnd()
    {
        if (_explosion?.GoOff(_owner, _moveTransform.Position, null) == true) Explosion.Shake(_owner);
        base.OnLifeEnd();
    }
}

/// <summary>Stays where it was shot, as a ray does that is seen for a moment.</summary>
public sealed class WMNoMoveTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    public override void Redirect(Vector2 heading)
    {
    }

    protected override void Move(float deltaTime)
    {
    }
}

/// <summary>Stays with its barrel as long as it is shot again and there is a target. Its bullet is then only switched off.</summary>
public sealed class WMContinuousRayUpdateTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    PlayerShooterInfo? _info;
    Transform? _barrel;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _info = param.playerShooterInfo;
        _barrel = param.barrel;
    }

    public override void Redirect(Vector2 heading)
    {
    }

    protected override void Move(float deltaTime)
    {
        if (_barrel is not null) _moveTransform.Rotation = Heading.OfShot(_barrel.Forward);
        if (_info?.HasTarget == false) OnLifeEnd();
    }

    protected override void OnLifeEnd() => PoolServices.DeSpawnOrDisablePlayerBullet(_owner);
}
