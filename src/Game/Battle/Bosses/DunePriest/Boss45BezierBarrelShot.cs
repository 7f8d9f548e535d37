/*
 * Lays shells along the line from an anchor point to the target, each on a curve from the barrel
 * through a bow point to its landing place. Init must supply barrel and target before Shoot, which
 * reads the positions once and leaves the work to a routine. StopShoot ends that routine, so
 * shells not yet launched stay out.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Lays a row of shells on the line to the target. They come in arcs that are bowed to one side.</summary>
public sealed class Boss45BezierBarrelShot : AEnemyShootStrategy, IChecked
{
    [Setting("The line begins there.", Required = true)] Transform _anchorPoint;
    [Setting("Template of the shells, which fly a curve.", Required = true)] SceneObject bulletPrefab;
    [Setting("Bowed to the other side.")] bool _reverse;
    [Setting("The share of the way at which the bow is widest; it is so wide, too.")] float _turnPoint = 0.5f;
    [Setting("Seconds of the flight, for those that heed it.")] float _bulletFlyTime = 2;
    [Setting("Shells of a row.")] int _amountBullet = 4;
    [Setting("Seconds from one to the next; 0 for all at once.")] float _delayBetween;
    [Setting("World units to where the first one lands.")] float _firstPos = 5;
    [Setting("World units from one to the next.")] float _distanceBetween = 1;
    [Setting("With each shell, or with all at once.")] Calls _shootingEvent = new();

    Transform _barrel;
    Transform? _target;
    bool _isShooting;

    public override bool IsShooting => _isShooting;

    public IEnumerable<string> Check()
    {
        if (bulletPrefab.Get<IBezierBullet>() is null) yield return $"\"{bulletPrefab.Name}\" is no bullet that flies a curve.";
    }

    public override void Init(Transform barrel, Transform? target) => (_barrel, _target) = (barrel, target);

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    public override void Shoot()
    {
        if (!_target.IsAlive()) return;
        StartRoutine(Row(_barrel.Position, _anchorPoint.Position, _target.Position));
    }

    public override void StopShoot()
    {
        StopRoutines();
        _isShooting = false;
    }

    IEnumerator<Wait> Row(Vector3 from, Vector3 anchor, Vector3 target)
    {
        _isShooting = true;
        var way = (target - anchor).Normal();
        // The heights are compared first: with _reverse off, a target at or above the anchor's Y
        // gives -90 and a lower one 90; _reverse swaps the two.
        float side = _reverse == target.Y >= anchor.Y ? 90 : -90;
        var aside = way.Flat().Turned(side).At(way.Z);
        for (int i = 0; i < _amountBullet; i++)
        {
            float distance = _firstPos + _distanceBetween * i;
            // On a level line with the defaults, the first shell lands 5 units out, and its bow
            // point lies 2.5 along and 2.5 aside.
            var bow = anchor + (way + aside) * (distance * _turnPoint);
            PoolServices.SpawnBezierBullet(bulletPrefab, from)?.Shoot(GameTime.StepLength / _bulletFlyTime, [from, bow, anchor + way * distance]);
            // Without a delay the loop never yields, so the whole row leaves in one step and the
            // event runs once, after it.
            if (_delayBetween <= 0) continue;
            _shootingEvent.Run();
            yield return Wait.StepSeconds(_delayBetween);
        }
        if (_delayBetween <= 0) _shootingEvent.Run();
        _isShooting = false;
    }
}
