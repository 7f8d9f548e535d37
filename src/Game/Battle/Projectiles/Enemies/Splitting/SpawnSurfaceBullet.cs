namespace Drellix.Game.Battle.Projectiles;

/// <summary>Splashes off a wall into a fan.</summary>
public sealed class SpawnSurfaceBullet : EnemyBulletBaseVly
{
    /// <summary>World units from which it sees a wall, and the side of the box that looks for it.</summary>
    const float Sight = 3, Size = 0.5f;

    [Setting("Template of the splashes.", Required = true)] SceneObject _spawnBullet;
    [Setting("Degrees from the first to the last.")] float _totalAngle = 120;
    [Setting("How many splashes there are.")] int _bulletNums = 4;
    [Setting("Layers off which it splashes, as a mask.")] int _collideLayer = 1 << Layers.Obstacle;

    protected override void OnTriggerEnter(Contact contact)
    {
        Splash();
        base.OnTriggerEnter(contact);
    }

    void Splash()
    {
        var heading = Transform.Up;
        var before = Transform.Position - heading * (Size + _speed * GameTime.StepLength);
        if (!World.Physics.BoxCast(before.Flat(), new Vector2(Size), 0, heading.Flat(), Sight, _collideLayer, out var wall)) return;
        BulletServices.SpawnFan(_spawnBullet, before, _bulletNums, Angles.FromUp(wall.Normal), _totalAngle / Math.Max(1, _bulletNums - 1));
    }
}
