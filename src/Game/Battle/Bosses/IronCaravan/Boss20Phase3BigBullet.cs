/*
 * Counts the pairs it has left and compares its own time with the next multiple of the interval,
 * so that one UpdateMove spawns one pair at most.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaves pairs to both sides on its way, again and again. They slow down.</summary>
public sealed class Boss20Phase3BigBullet : EnemyBulletBaseVly
{
    const float Opposite = 180;

    [Setting("Seconds from one pair to the next.")] float _deltaSpawnTime = 0.5f;
    [Setting("Change of their speed in a second.")] float _accelerationSubBullet = -8;
    [Setting("Template of the children.", Required = true)] SceneObject _subBullet;

    int _pairs;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // A bullet used again would otherwise keep its old count: after six pairs the next one
        // would be due only at 3.5 seconds.
        _pairs = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        if (!_shooting || _selfTimeCount < _deltaSpawnTime * (_pairs + 1)) return;
        _pairs++;
        var slowing = new VlyFlight { speed = 1, accelSpeed = _accelerationSubBullet, useMinSpeed = true };
        BulletServices.SpawnFan(_subBullet, Transform.Position, 2, MAngle, Opposite, slowing);
    }
}
