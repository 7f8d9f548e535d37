/*
 * Turns a start, a control point and an end into a pooled bullet that flies a curve. Init must
 * come before any shot, since it sets the muzzle and the target that subclasses read through
 * Barrel and Goal. The shorter Throw derives the control point and the flight time from the
 * distance, and passes them to the longer one, which spawns the bullet.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Throws bullets in an arc over whatever stands between.</summary>
public abstract class ALobStrategy : AEnemyShootStrategy, IChecked
{
    [Setting("Template of the bullet, which flies a curve.")] SceneObject bulletPrefab;
    [Setting("World units a second on the straight way.")] float bulletSpeed = 2;
    [Setting("Throws where the unit aims, not where its target is.")] bool shootFollowAimStrategy;
    [Setting] Calls onFire = new();

    /// <summary>
    /// Each Throw overwrites these points, so they hold only until the next one.
    /// </summary>
    readonly Vector3[] _points = new Vector3[3];
    Transform? _target;

    public override bool IsShooting => false;

    protected Transform Barrel { get; private set; }

    /// <summary>
    /// Without a living target the shot goes to _targetPosition, so there is a goal in either case.
    /// </summary>
    protected Vector3 Goal => shootFollowAimStrategy || !_target.IsAlive() ? _targetPosition : _target.Position;

    public virtual IEnumerable<string> Check()
    {
        if (bulletPrefab.Get<IBezierBullet>() is null) yield return $"\"{bulletPrefab.Name}\" is no bullet that flies a curve.";
        if (bulletSpeed <= 0) yield return $"bulletSpeed is {bulletSpeed}; it is above 0.";
    }

    public override void Init(Transform barrel, Transform? target)
    {
        Barrel = barrel;
        _target = target;
    }

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    public override void StopShoot()
    {
    }

    /// <summary>The arc rises half as high as its control point.</summary>
    protected void Throw(Vector3 from, Vector3 to, float controlHeight) =>
        Throw(from, (from + to) / 2 - Vector3.UnitZ * controlHeight, to, Vector3.Distance(from, to) / bulletSpeed);

    /// <param name="flyTime">Seconds.</param>
    protected void Throw(Vector3 from, Vector3 control, Vector3 to, float flyTime)
    {
        onFire.Run();
        _points[0] = from;
        _points[1] = control;
        _points[2] = to;
        // The bullet gets the share of its flight that one step covers: 6 units at speed 2 take 3
        // seconds, so a step of 0.03 seconds covers 0.01. A flight time of 0 would divide by zero,
        // and is flown in one step.
        PoolServices.SpawnBezierBullet(bulletPrefab, from)?.Shoot(flyTime > 0 ? GameTime.StepLength / flyTime : 1, _points);
    }
}
