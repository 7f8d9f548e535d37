/*
 * Lets a bomb send out more shots as it bursts: SpawnableBomb calls Spawn with the place of its
 * blast just before it explodes. The spread shoots its bullets from that place, at equal steps
 * from a random first angle.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>What a bomb leaves behind.</summary>
[Partner]
public abstract class ABombSpawnStrategy : Component
{
    public abstract void Spawn(Vector3 parentPosition);
}

/// <summary>A fan of bullets that begins anywhere.</summary>
public sealed class SpreadSpawnStrategy : ABombSpawnStrategy, IChecked
{
    /// <summary>World units a second, for bullets that heed it.</summary>
    const float Speed = 10;

    [Setting("Template of the bullets.")] SceneObject _vlyBulletPrefab;
    [Setting("How many bullets there are.")] int _numbersOfBomb = 5;
    [Setting("Degrees.")] float _totalSpreadAngle = 360;

    public IEnumerable<string> Check()
    {
        if (_vlyBulletPrefab.Get<VlyBullet>() is null) yield return $"\"{_vlyBulletPrefab.Name}\" is no bullet that an emitter can shoot.";
        if (_numbersOfBomb < 1) yield return $"numbersOfBomb is {_numbersOfBomb}; it is 1 at least.";
    }

    public override void Spawn(Vector3 parentPosition)
    {
        // The spread is divided by the count, not by the gaps, so a full circle does not put the
        // last bullet on the first: 360 / 5 is 72, and from 30 they go to 30, 102, 174, 246 and
        // 318.
        float first = World.Random.Range(0, 180), between = _totalSpreadAngle / _numbersOfBomb;
        for (int i = 0; i < _numbersOfBomb; i++)
            PoolServices.SpawnBullet(_vlyBulletPrefab, parentPosition)?.Shot(null, new VlyFlight { speed = Speed, angle = first + between * i });
    }
}
