/*
 * Moves as its base does, then casts a ray ahead and turns off a wall before touching it. A touch
 * still runs the trigger of the base, which ends the bullet.
 */
namespace Drellix.Game.Battle.Projectiles;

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
        // The count begins at 0 and only grows, so it does not meet a limit of -1; a limit of 0
        // forbids the first leap.
        if (!_shooting || _selfTimeCount < _delayBounce || _countBounce == _bounceTimes) return;
        var heading = Transform.Up.Flat();
        if (!World.Physics.Ray(Transform.Position.Flat(), heading, _raycastLenght, _layerAllowBounce, out var wall)) return;
        // Mirrors the heading at the wall: (0.6, -0.8) on a floor with normal (0, 1) becomes (0.6,
        // 0.8).
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(heading, wall.Normal).At(0));
        _countBounce++;
        _onBounceEvent.Run();
    }
}
