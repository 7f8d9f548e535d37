/*
 * Replaces a bullet at the end of its flight time with a fan of children. ResolveRelease picks the
 * moment, and Split sets the children in a row ahead, each with an angle and a speed of its own.
 * CustomSpeedSpawnedBullet takes its speed from the flight it is given, which the fan needs to
 * keep its shape.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Splits at the end of its time into a row that widens and stays straight.</summary>
public sealed class Boss55SpawnBullet : EnemyBulletBaseVly
{
    [Setting("Template of the children; they heed the speed that they are given.", Required = true)] SceneObject _toSpawnBullet;
    [Setting("How many children it has.")] int _subBulletNums = 5;
    [Setting("Seconds of its flight; 0 for those of its table.")] float _lifeTime;
    [Setting("World units from one to the next.")] float _startDistance = 0.5f;
    [Setting("Factor on its own speed.")] float _subBulletSpeedMultiply = 1;
    [Setting("World units ahead of it.")] float _headDistance = 1;
    [Setting(PlaysOnce = true)] SceneObject? _spawnEffect;

    protected override bool ResolveRelease()
    {
        float time = _lifeTime > 0 ? _lifeTime : AutoReleaseTime;
        // When neither the setting nor the table gives a time above zero, it does not split here.
        if (!_useAutoRelease || time <= 0 || _selfTimeCount < time) return false;
        if (_spawnEffect is not null) PoolServices.SpawnEffect(_spawnEffect, Transform.Position, GameServices.RotIdentity);
        Split();
        PoolServices.DeSpawnBullet(this);
        return true;
    }

    void Split()
    {
        // Half the width of the row: five children 0.5 apart reach 1 to each side.
        float side = _startDistance * (_subBulletNums - 1) / 2, heading = Angles.FromUp(Transform.Up.Flat());
        for (int i = 0; i < _subBulletNums; i++)
        {
            // Whole places: an even row leans to one side.
            float aside = MathF.Atan(_startDistance * (i + (1 - _subBulletNums) / 2) / _headDistance);
            var place = Transform.Position + Transform.Up * _headDistance + Transform.Right * (side - _startDistance * i);
            // Dividing by the cosine gives all children the same speed forwards. With the defaults
            // the outermost fly at 45 degrees and 1.41 times the speed, so the row widens without
            // bending.
            var flight = new VlyFlight { speed = _subBulletSpeedMultiply * _speed / MathF.Cos(aside), angle = heading + float.RadiansToDegrees(aside) };
            PoolServices.SpawnBullet(_toSpawnBullet, place)?.Shot(null, flight);
        }
    }
}

/// <summary>Flies as fast as it is told, in world units a second.</summary>
public sealed class CustomSpeedSpawnedBullet : EnemyBulletBaseVly
{
    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        if (!_shooting) _speed = flight.speed;
        base.Shot(parentBaseShot, flight);
    }
}
