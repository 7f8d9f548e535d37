/*
 * Fires a linked pair of bullets that bow out to opposite sides and meet ahead of the muzzles.
 * Shoot spawns both, links them to each other, and only then sends each off through Throw, which
 * works out its curve. Heading and distance decide where they meet; the unit's target and the
 * barrel given to Init are not used.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Two bullets that part and close like pincers ahead of the gun, where the first one bursts.</summary>
public sealed class DualBezierShootStrategy : AEnemyShootStrategy, IChecked
{
    [Setting("Template of the bullets.")] SceneObject _bullet;
    [Setting("Two muzzles, or one for both.")] Transform[] _barrels = [];
    [Setting("World units to where they meet.")] float _distance = 6;
    [Setting("World units by which they part.")] float _curveLenght = 4;
    [Setting] Calls shotFired = new();

    /// <summary>
    /// Both bullets of a pair are handed this one array, which the second Throw overwrites.
    /// </summary>
    readonly Vector3[] _points = new Vector3[3];

    public override bool IsShooting => false;

    public IEnumerable<string> Check()
    {
        if (_barrels.Length == 0) yield return "barrels is empty; it has one muzzle at least.";
        if (_bullet.Get<LinkedBezierSpawnableBullet>() is null) yield return $"\"{_bullet.Name}\" is no bullet that comes in pairs.";
    }

    public override void Init(Transform barrel, Transform? target)
    {
    }

    public override void ChangeTarget(Transform? newTarget)
    {
    }

    public override void Shoot()
    {
        shotFired.Run();
        // With a single muzzle, first and last are the same, and both bullets start there. An
        // empty array would throw here, which is why Check reports it.
        Transform left = _barrels[0], right = _barrels[^1];
        if (Spawn(left) is not { } first || Spawn(right) is not { } second) return;
        first.linkedBullet = second;
        second.linkedBullet = first;
        // Both ends are measured from one muzzle, so that parallel barrels meet.
        Throw(first, left, left.Position, 90);
        Throw(second, right, left.Position, -90);
    }

    public override void StopShoot()
    {
    }

    LinkedBezierSpawnableBullet? Spawn(Transform barrel) => PoolServices.SpawnBullet(_bullet, barrel.Position) as LinkedBezierSpawnableBullet;

    /// <param name="side">Degrees from the barrel's heading, counter-clockwise.</param>
    void Throw(LinkedBezierSpawnableBullet bullet, Transform barrel, Vector3 meetingFrom, float side)
    {
        var ahead = barrel.Forward.Flat().Normal();
        var end = meetingFrom + (ahead * _distance).At(0);
        _points[0] = barrel.Position;
        // With a muzzle at (0, 0) that heads along X, and the default settings, the end is (6, 0)
        // and the control points are (3, 4) and (3, -4). A curve bows half as far as its control
        // point, so each bullet swings out by 2.
        _points[1] = (barrel.Position + end) / 2 + (ahead.Turned(side) * _curveLenght).At(0);
        _points[2] = end;
        bullet.Shoot(0, _points);
    }
}
