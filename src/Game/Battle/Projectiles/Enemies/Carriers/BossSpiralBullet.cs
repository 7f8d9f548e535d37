namespace Drellix.Game.Battle.Projectiles;

/// <summary>Carries others of its kind, and after some time turns them around itself. They end with it.</summary>
public sealed class BossSpiralBullet : EnemyBulletBaseVly
{
    [Setting("Degrees a second by which it turns what it carries.")] float _spiralSpeed = 360;
    [Setting("Seconds since its shot until then.")] float _spiralAfter = 1.5f;
    [Setting("Ends at what it touches.")] bool _despawnOnCollide;

    readonly List<(Held<BossSpiralBullet> Bullet, Vector2 Place)> _carried = [];
    float _turned;
    bool _isCarried;

    /// <summary>From now on it flies with this one, as far from it as it is now.</summary>
    public void Carry(BossSpiralBullet other)
    {
        other._isCarried = true;
        _carried.Add((new Held<BossSpiralBullet>(other), (other.Transform.Position - Transform.Position).Flat()));
    }

    public override void Shot(VlyBaseShot? parentBaseShot, in VlyFlight flight)
    {
        _turned = 0;
        _isCarried = false;
        base.Shot(parentBaseShot, flight);
    }

    /// <summary>One that is carried only grows older.</summary>
    public override void UpdateMove(float deltaTime)
    {
        if (_isCarried)
        {
            _selfTimeCount += deltaTime;
            ResolveRelease();
            return;
        }
        base.UpdateMove(deltaTime);
        if (_selfTimeCount >= _spiralAfter) _turned += _spiralSpeed * deltaTime;
        foreach (var (bullet, place) in _carried)
            if (bullet.Value is { _isCarried: true } there) there.Transform.Position = Transform.Position + place.Turned(_turned).At(0);
    }

    public override void OnFinishedShot()
    {
        base.OnFinishedShot();
        _isCarried = false;
        var left = _carried.ToArray();
        _carried.Clear();
        foreach (var (bullet, _) in left)
            if (bullet.Value is { _isCarried: true } there) PoolServices.DeSpawnBullet(there);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        if (_despawnOnCollide) PoolServices.DeSpawnBullet(this);
    }
}
