/*
 * Shoot lays out the ring and resets the flight; from then on OnStep moves the carrier, turns the
 * heading to the squad and places the carried bullets around it. _carried links the two and is
 * emptied in OnDisabled, so Shoot must be called once after each spawn.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stands for a moment, then follows the squad slowly and turns a ring of bullets around itself. What is left of them ends with it.</summary>
public sealed class BossSpawnLinearBullet : DrellixBullet, IParentBullet
{
    [Setting("Template of the bullets that it carries.", Required = true)] SceneObject _subBulletPrefab;
    [Setting("Seconds before it goes.")] float _delayTime = 0.7f;
    [Setting("Degrees a second by which the ring turns.")] float _rotateSpeed = 90;
    [Setting("Turns to the squad.")] bool _homing = true;
    [Setting("Degrees a second.")] float _homingSpeed = 15;
    [Setting("Carries one in the middle too.")] bool _hasBulletAtCenter = true;
    [Setting("Arms of the ring.")] int _numberOfColArround = 4;
    [Setting("Bullets of an arm.")] int _numberBulletPerCol = 2;
    [Setting("World units from one to the next.")] float _distanceBetweenBullet = 1;
    [Inject] readonly PlayerTransform _playerTransform;

    /// <summary>
    /// Place is the offset before any turn. MoveCarried turns it by the whole of _turned each time,
    /// so rounding errors do not add up.
    /// </summary>
    readonly List<(Held<BossSpawnLinearSubBullet> Bullet, Vector2 Place)> _carried = [];
    float _heading, _turned, _timer;

    public void Shoot(float angle)
    {
        _timer = 0;
        _turned = 0;
        _heading = angle;
        if (_hasBulletAtCenter) Carry(Vector2.Zero);
        for (int arm = 0; arm < _numberOfColArround; arm++)
        {
            // With 4 arms of 2 bullets, the arms point to 0, 90, 180 and 270 degrees with bullets
            // at 1 and 2 units: 8 in all, and 9 with the middle one.
            var way = Angles.DirectionFromRight(360f / _numberOfColArround * arm);
            for (int i = 1; i <= _numberBulletPerCol; i++) Carry(way * (_distanceBetweenBullet * i));
        }
    }

    protected override void OnStep()
    {
        // Only the movement waits for the delay; the ring and the heading turn from the first
        // step.
        if (_timer > _delayTime) Transform.Position += (Angles.DirectionFromRight(_heading) * _speed).At(0);
        _turned += _rotateSpeed * GameTime.StepLength;
        if (_homing)
        {
            var way = (_playerTransform.GetPosition - Transform.Position).Flat();
            _heading = Angles.Toward(_heading, Angles.FromRight(way), _homingSpeed * GameTime.StepLength);
        }
        MoveCarried();
        _timer += GameTime.StepLength;
        // The delay is added, so that the lifetime of the table counts for the flight alone.
        if (_timer >= _autoReleaseTime + _delayTime) PoolServices.DeSpawnBullet(this);
    }

    protected override void OnDisabled()
    {
        // Those that have hit something are back in the pool already and are passed over.
        foreach (var (bullet, _) in _carried)
            if (bullet.Value is { Object.IsActive: true } left) PoolServices.DeSpawnBullet(left);
        _carried.Clear();
    }

    void Carry(Vector2 place)
    {
        var bullet = PoolServices.SpawnAtBulletPool(_subBulletPrefab, Transform.Position + place.At(0)).Object.Get<BossSpawnLinearSubBullet>();
        if (bullet is not null) _carried.Add((new Held<BossSpawnLinearSubBullet>(bullet), place));
    }

    void MoveCarried()
    {
        foreach (var (bullet, place) in _carried)
            if (bullet.Value is { Object.IsActive: true } there) there.Transform.Position = Transform.Position + place.Turned(_turned).At(0);
    }
}
