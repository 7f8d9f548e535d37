namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Swings from side to side; the second of two twins the other way. Numbers of the row: how far, as a share of its speed, and
/// radians a second.
/// </summary>
public sealed class WMSinTrajectory(WMTrajectoryModifierRecord record) : AWMBulletTrajectory(record)
{
    Vector3 _cachedPos, _cachedX, _cachedY;
    float _b, _time;

    public override void UpdateInfo(in TrajectoryParam param)
    {
        base.UpdateInfo(param);
        _b = param.boolParam ? -MathF.Abs(_record.FloatArr[1]) : MathF.Abs(_record.FloatArr[1]);
        BeginWave();
    }

    public override void RuntimeUpdate(in RuntimeParam param)
    {
        if (param.target is not null) TurnTo(param.target);
    }

    public override void Redirect(Vector2 heading)
    {
        base.Redirect(heading);
        BeginWave();
    }

    protected override void Move(float deltaTime)
    {
        _time += deltaTime;
        var next = _cachedPos + _bulletStat.bulletSpeed * (_time * _cachedX + _record.FloatArr[0] * MathF.Sin(_b * _time) * _cachedY);
        _moveTransform.Place(next, Heading.OfShot(next - _moveTransform.Position));
    }

    void BeginWave()
    {
        _time = 0;
        _cachedPos = _moveTransform.Position;
        _cachedX = _moveTransform.Up;
        _cachedY = _moveTransform.Right;
    }
}
