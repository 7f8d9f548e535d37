/*
 * Three enemy bullets that each add one thing around the base UpdateMove: a single turn after a
 * delay, reflection off walls, or growth over the bullet's time. They share no state beyond what
 * they inherit, and all three measure time by _selfTimeCount. The first two clear their own marker
 * in SetActive, so each activation starts afresh.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes another way once, after some time.</summary>
public sealed class EnemyAlterAngleBullet : EnemyBulletBaseVly
{
    [Setting("Seconds since the shot.")] float _timeAlter = 0.5f;
    [Setting("Degrees, counter-clockwise.")] float _angleAlter;

    bool _altered;

    public void SetAlterData(float timeAlter, float angleAlter)
    {
        _timeAlter = timeAlter;
        _angleAlter = angleAlter;
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _altered = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        // _altered limits the turn to one per activation; without it the angle would be added
        // again at every step once the time has passed.
        if (_shooting && !_altered && _selfTimeCount >= _timeAlter)
        {
            _altered = true;
            MAngle += _angleAlter;
            Transform.Rotation = Heading.OfShot(MAngle);
        }
        base.UpdateMove(deltaTime);
    }
}

/// <summary>Leaps off walls.</summary>
public class EnemyBounceBullet : EnemyBulletBaseVly
{
    [Setting("Most leaps; -1 for no limit.")] int _bounceTimes = 100;
    [Setting] Calls _onBounceEvent = new();
    [Setting("Layers off which it leaps, as a mask.")] int _layerAllowBounce = 1 << Layers.Obstacle;
    [Setting("World units from which it sees a wall.")] float _raycastLenght = 1;
    [Setting("Seconds since the shot before it leaps.")] float _delayBounce;

    int _countBounce;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _countBounce = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // The count starts at 0 and only rises, so -1 never matches it and 0 forbids the first
        // leap.
        if (!_shooting || _selfTimeCount < _delayBounce || _countBounce == _bounceTimes) return;
        var heading = Transform.Up.Flat();
        if (!World.Physics.Ray(Transform.Position.Flat(), heading, _raycastLenght, _layerAllowBounce, out var wall)) return;
        // A heading of (0.6, 0.8) at a wall with normal (-1, 0) becomes (-0.6, 0.8).
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(heading, wall.Normal).At(0));
        _countBounce++;
        _onBounceEvent.Run();
    }
}

/// <summary>Swells as it flies, and goes through whatever it touches.</summary>
public sealed class EnemyFlameBullet : EnemyBulletBaseVly
{
    [Setting("Size at the muzzle.")] float _firstScale = 0.4f;
    [Setting("Size at the end.")] float _lastScale = 1.6f;

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // Held at 1, so size stops at _lastScale. Half way, 0.4 and 1.6 give 1.0. A time of 0
        // skips the division and gives full size.
        float share = AutoReleaseTime > 0 ? MathF.Min(1, _selfTimeCount / AutoReleaseTime) : 1;
        Transform.LocalScale = new Vector3(_firstScale + (_lastScale - _firstScale) * share);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // The base handler is not called, so contacts without the Player tag change nothing.
        if (contact.Other.Object.Tag == "Player") HitPlayer(contact.Other);
    }
}
