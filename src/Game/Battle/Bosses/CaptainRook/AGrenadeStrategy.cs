/*
 * Holds what grenade throwers share: the barrel, the target and the curve from one to the other.
 * Init must run before the first throw; subclasses then decide in Shoot how many grenades leave
 * and when, and call Throw for each.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws grenades in an arc at places around the target.</summary>
public abstract class AGrenadeStrategy : AEnemyShootStrategy, IChecked
{
    [Setting("World units of the arc's control point above the ground.")] float height = 10;
    [Setting("World units a second, for grenades that heed it.")] float bulletSpeed = 2;
    [Setting("World units around the target.")] float randomRange = 2;
    [Setting] protected Calls onFireEvent = new();

    readonly Vector3[] _points = new Vector3[3];
    Transform _barrel;
    Transform? _target;

    protected abstract IEnumerable<SceneObject> Grenades { get; }

    public IEnumerable<string> Check() => Grenades.Where(static grenade => grenade.Get<IBezierBullet>() is null)
        .Select(static grenade => $"\"{grenade.Name}\" is no bullet that flies a curve.");

    public override void Init(Transform barrel, Transform? target) => (_barrel, _target) = (barrel, target);

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    protected void Throw(SceneObject grenade)
    {
        // Without a living target the throw is dropped silently.
        if (!_target.IsAlive()) return;
        var (from, to) = (_barrel.Position, _target.Position + (World.Random.InDisc() * randomRange).At(0));
        _points[0] = from;
        // Up is negative z: between a hand at -2 and ground at 0 the middle is -1, so a height of
        // 10 puts the control point at -11.
        _points[1] = (from + to) / 2 - Vector3.UnitZ * height;
        _points[2] = to;
        // At least one step, so the share flown per step stays at 1 or below.
        float flyTime = MathF.Max(GameTime.StepLength, Vector3.Distance(from, to) / bulletSpeed);
        PoolServices.SpawnBezierBullet(grenade, from)?.Shoot(GameTime.StepLength / flyTime, _points);
    }
}
