/*
 * Step turns _gunCenter and adds up the angle, while Work builds the ring, waits for that angle
 * and then releases the bullets. Held bullets are children of _gunCenter, so they spin along
 * without being moved one by one; that parent is also the sign by which LetGo and OnStopped know
 * that a bullet is still held. Execute has to clear the ring, the angle and the clock before the
 * routine starts, because Work reads them.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Spins faster and faster with a ring of bullets around it, which hurt whoever they touch. After some turns it lets go of one after the other
/// where its muzzle looks at that moment.
/// </summary>
public sealed class SwivelShootAction : ARoutineAction, IChecked
{
    [Setting("What spins.", Required = true)] Transform _gunCenter;
    [Setting("Looks where the bullets leave.", Required = true)] Transform _gunRig;
    [Setting("World units from its middle to the ring.")] float _swivelRadius = 3;
    [Setting("Template of the bullets.", Required = true)] SceneObject _bulletPrefab;
    [Setting("Bullets of the ring.")] int _spawnNumber = 12;
    [Setting("Its own axis about which it spins.")] RotationAxis _rotationAxis = RotationAxis.Y;
    [Setting("Degrees a second.")] float _angleSpeed = 180;
    [Setting("Seconds until it gets faster.")] float _increaseSpeedAfter = 1.5f;
    [Setting("Degrees a second that it then gains in one.")] float _acceleration = 180;
    [Setting("Degrees a second that it gains at most.")] float _angleSpeedAdded = 180;
    [Setting("Degrees that it has turned when it begins to fire.")] float _shootAfterAngle = 1080;
    [Setting("Degrees by which a bullet strays, at least and at most.")] Vector2 _randomAngle;
    [Setting("With each bullet that leaves.")] Calls _onFireEvent = new();

    readonly List<Held<VlyBullet>> _ring = [];
    float _rotatedAngle, _timer;

    /// <summary>Degrees a second, now.</summary>
    float Speed => _angleSpeed + Math.Clamp((_timer - _increaseSpeedAfter) * _acceleration, 0, _angleSpeedAdded);

    public IEnumerable<string> Check()
    {
        if (_bulletPrefab.Get<VlyBullet>() is null) yield return $"\"{_bulletPrefab.Name}\" is no bullet that it can hold.";
        if (_spawnNumber < 1) yield return "spawnNumber is below 1; its ring needs a bullet.";
        if (_shootAfterAngle < 360) yield return "shootAfterAngle is below 360; the ring takes a whole turn to form.";
    }

    public override void Execute()
    {
        _ring.Clear();
        _rotatedAngle = _timer = 0;
        _gunCenter.LocalEuler = default;
        base.Execute();
    }

    protected override void Step()
    {
        base.Step();
        // Asked after the base has stepped, so an action that is over turns no further.
        if (!IsRunning || IsEnd) return;
        _timer += GameTime.StepLength;
        // With the default numbers Speed is 180 for 1.5 seconds, 270 at 2 seconds, and 360 from
        // 2.5 seconds on.
        _rotatedAngle += Speed * GameTime.StepLength;
        // Set from the whole angle and not added to the last pose, so _rotatedAngle and the pose
        // cannot drift apart.
        _gunCenter.LocalEuler = _rotationAxis.Direction() * _rotatedAngle;
    }

    protected override IEnumerator<Wait> Work()
    {
        // One share more than there are bullets: 12 give about 27.7 degrees, and twelve such waits
        // cover some 332 degrees at _angleSpeed, less than a whole turn.
        float share = 360f / (_spawnNumber + 1);
        var first = _gunRig.Forward.Flat().Normal() * _swivelRadius;
        for (int i = 0; i < _spawnNumber; i++)
        {
            yield return Wait.StepSeconds(share / _angleSpeed);
            // Seen from where the first one is by now.
            if (i == 0) first = Ahead;
            else if (_ring[0].Value is { } leader) first = (leader.Transform.Position - _gunCenter.Position).Flat();
            // Counted back from the leader in whole degrees: with 12 bullets the step is 30, so
            // number 3 sits 90 degrees behind. If the leader is gone, its last known place serves.
            Hold(first.Turned(-(360 / _spawnNumber) * i));
        }
        while (_rotatedAngle < _shootAfterAngle) yield return Wait.Step;
        for (int i = 0; i < _spawnNumber; i++)
        {
            LetGo(_ring[i]);
            // The pause is one share at top speed, about 0.077 seconds with the default numbers.
            yield return Wait.StepSeconds(share / (_angleSpeed + _angleSpeedAdded));
        }
    }

    /// <summary>Those that it still holds end with it.</summary>
    protected override void OnStopped()
    {
        // Bullets already let go have another parent and fly on.
        foreach (var held in _ring)
            if (held.Value is { } bullet && bullet.Transform.Parent == _gunCenter) PoolServices.DeSpawnBullet(bullet);
        _ring.Clear();
    }

    Vector2 Ahead => _gunRig.Forward.Flat().Normal() * _swivelRadius;

    /// <summary>
    /// Puts a bullet into the ring, switched off until LetGo switches it on. It is placed in the
    /// world first and then tied to _gunCenter. If the pool gives none, the ring stays as it is.
    /// </summary>
    void Hold(Vector2 place)
    {
        if (PoolServices.SpawnBullet(_bulletPrefab, _gunCenter.Position + place.At(0)) is not { } bullet) return;
        bullet.SetActive(false);
        bullet.Transform.SetParent(_gunCenter);
        _ring.Add(new Held<VlyBullet>(bullet));
    }

    /// <summary>One that has hit the squad is gone.</summary>
    void LetGo(Held<VlyBullet> held)
    {
        // The parent is checked as well, since a bullet back in use elsewhere is no longer this
        // ring's. Work still waits its pause for a skipped one.
        if (held.Value is not { } bullet || bullet.Transform.Parent != _gunCenter) return;
        bullet.Transform.SetParent(PoolServices.BulletPoolTransform);
        // Moved from its place in the ring to the point ahead of the muzzle, so the shots leave at
        // the same distance from the middle. It is untied first, or the spin would go on carrying
        // it.
        bullet.Transform.Position = _gunCenter.Position + Ahead.At(0);
        bullet.SetActive(true);
        // The angle is read at the moment of release, so the spin spreads the shots; _randomAngle
        // adds its stray on top.
        VlyUtil.ShotBullet(bullet, 0, Angles.FromUp(_gunRig.Forward.Flat()) + World.Random.Range(_randomAngle.X, _randomAngle.Y));
        _onFireEvent.Run();
    }
}
