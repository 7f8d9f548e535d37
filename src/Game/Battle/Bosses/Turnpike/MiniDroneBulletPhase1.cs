namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies to its place and then around a centre, until its time is over or it touches something.</summary>
public sealed class MiniDroneBulletPhase1 : DrellixBullet
{
    [Setting("Seconds on the way to its place.")] float _timeMove = 0.1f;

    Vector3 _from, _place, _center;
    float _time, _radius, _currentAngle, _turn;

    /// <param name="point">Its place at first.</param>
    /// <param name="direction">1 for counter-clockwise, -1 for clockwise.</param>
    /// <param name="speedMultiply">Radians in a physics step for each world unit that it would fly in it.</param>
    public void Shot(Vector3 point, Vector3 center, int direction, float speedMultiply)
    {
        _from = Transform.Position;
        _place = point;
        _center = center;
        _time = 0;
        var reach = (point - center).Flat();
        _radius = reach.Length();
        _currentAngle = Angles.FromRight(reach);
        _turn = direction * _speed * speedMultiply * 180 / MathF.PI;
    }

    protected override void OnStep()
    {
        _time += GameTime.StepLength;
        if (_time <= _timeMove)
        {
            Transform.Position = Vector3.Lerp(_from, _place, _time / _timeMove);
            return;
        }
        if (_time > _timeMove + _autoReleaseTime)
        {
            PoolServices.DeSpawnBullet(this);
            return;
        }
        _currentAngle += _turn;
        Transform.Position = (_center.Flat() + Angles.DirectionFromRight(_currentAngle) * _radius).At(_place.Z);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_hitEffect is not null) PoolServices.SpawnEffect(_hitEffect, Transform.Position, GameServices.RotIdentity);
        if (contact.Other.IsSquad()) BulletServices.DealDamageSingle(contact.Other, _bulletDamage);
        PoolServices.DeSpawnBullet(this);
    }
}
