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

/// <summary>Straight on to a burst at the end. Numbers of the row: the row of the contact modifier that says how it bursts.</summary>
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
