/*
 * Base of the flight paths: Init ties one to its bullet, UpdateInfo starts a flight, and
 * UpdateMove then drives it step by step. Subclasses supply Move and may change how a flight
 * starts, turns or ends. Init has to come first, because the other calls use the transform and
 * numbers it stores.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Moves a bullet, in physics steps, and ends it when its time is over.</summary>
public abstract class AWMBulletTrajectory(WMTrajectoryModifierRecord record) : IInterChangeModifier
{
    protected readonly WMTrajectoryModifierRecord _record = record;
    protected AWMPlayerBullet _owner;
    protected Transform _moveTransform;

    /// <summary>Of the present shot.</summary>
    protected BulletStat _bulletStat;

    /// <summary>Seconds since the shot.</summary>
    protected float _lifeTimeCounter;

    public int ID => _record.ID;

    public int Priority { get; set; } = record.Priority;

    public virtual void Init(in TrajectoryInputParam inputParam)
    {
        _moveTransform = inputParam.moveTransform;
        _owner = inputParam.owner;
        _bulletStat = inputParam.bulletStat;
    }

    /// <summary>A flight begins.</summary>
    public virtual void UpdateInfo(in TrajectoryParam param)
    {
        _lifeTimeCounter = 0;
        _moveTransform.Place(param.startPosition, param.shootDirection);
    }

    public void UpdateMove(float deltaTime)
    {
        // Time is added before moving, so Move sees the end of the step. With a lifeTime of 1 and
        // steps of 0.25, the fourth step still moves the bullet and then ends it.
        _lifeTimeCounter += deltaTime;
        Move(deltaTime);
        if (_lifeTimeCounter >= _bulletStat.lifeTime) OnLifeEnd();
    }

    /// <summary>A bounce gives it another target.</summary>
    public virtual void RuntimeUpdate(in RuntimeParam param)
    {
    }

    /// <summary>A wall has turned it.</summary>
    public virtual void Redirect(Vector2 heading) => _moveTransform.Rotation = Heading.OfShot(heading.At(0));

    public virtual void OnActive()
    {
    }

    public virtual void OnDeActive()
    {
    }

    protected abstract void Move(float deltaTime);

    protected virtual void OnLifeEnd() => PoolServices.DeSpawnPlayerBullet(_owner);

    /// <summary>
    /// The upward axis is the heading: at speed 8, a step of 0.25 covers 2 units.
    /// </summary>
    protected void FlyOn(float deltaTime) => _moveTransform.Position += _moveTransform.Up * (_bulletStat.bulletSpeed * deltaTime);

    /// <summary>
    /// Goes through Redirect, so paths that restart their wave or refuse to turn keep their own
    /// behaviour.
    /// </summary>
    protected void TurnTo(Transform target) => Redirect((target.Position - _moveTransform.Position).Flat());

    /// <param name="degrees">At most.</param>
    protected void TurnTowards(Quaternion goal, float degrees) => _moveTransform.Rotation = Rotations.Toward(_moveTransform.Rotation, goal, degrees);
}
