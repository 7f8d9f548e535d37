namespace Drellix.Game.Battle.Projectiles;

/// <summary>What a gun hands to each bullet of a shot.</summary>
public struct TrajectoryParam
{
    public Vector3 startPosition;

    /// <summary>Its upward axis is the heading, its forward axis points to the camera.</summary>
    public Quaternion shootDirection;

    public Transform? target;

    /// <summary>Tells two bullets of one shot apart.</summary>
    public bool boolParam;

    /// <summary>For those that fly to a place.</summary>
    public Vector3 targetPosition;

    public PlayerShooterInfo? playerShooterInfo;
    public Transform? barrel;
}

/// <summary>What a bullet tells its trajectories once.</summary>
public readonly record struct TrajectoryInputParam(Transform moveTransform, AWMPlayerBullet owner, BulletStat bulletStat);

/// <summary>What may change during a flight.</summary>
public readonly record struct RuntimeParam(Transform? target);

/// <param name="TriggerCollider">Null where a ray hit nothing or a lob came down.</param>
/// <param name="PointStart">Where a ray began.</param>
public readonly record struct ContactSolveInfo(Collider? TriggerCollider, Vector3 PointContact, Vector3 PointStart = default, Vector2 Direction = default);

/// <param name="ContactCombat">What can be hurt, if anything. Obstacles cannot.</param>
public readonly record struct BulletContactParam(
    Collider? TriggerCollider, ICombat? ContactCombat, Vector3 PointContact, Vector3 PointStart = default, Vector2 ShootDirection = default);
