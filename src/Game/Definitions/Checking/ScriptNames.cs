/*
 * Answers whether a class name belongs to a ScriptFamily. The sets are built once, when the class
 * is first used, and only looked up afterwards. Buff conditions and effects are found by
 * reflection, while the other families are lists of literal names that must be kept by hand.
 */
using Drellix.Game.Battle.Combat.BuffSystem.Conditions;
using Drellix.Game.Battle.Combat.BuffSystem.Effects;

namespace Drellix.Game.Definitions.Checking;

/// <summary>The classes that cells may name, without their namespaces.</summary>
static class ScriptNames
{
    /// <summary>
    /// Each member of ScriptFamily needs an entry here, or Has throws for it. A new buff class
    /// appears by itself if it is in the assembly of its base class; a new class of another family
    /// is unknown until its name is added to the list.
    /// </summary>
    static readonly Dictionary<ScriptFamily, HashSet<string>> _names = new()
    {
        [ScriptFamily.BuffCondition] = Of<ABuffCondition>(),
        [ScriptFamily.BuffEffect] = Of<ABuffEffect>(),
        [ScriptFamily.ShootStrategy] =
        [
            "WMSingleBulletShootStrategy", "WMShotgunShootStrategy", "WMColumnsShootStrategy", "WMFireNAdditionShootStrategy",
            "WMFireNAdditionSeqShootStrategy", "WMJumeauxShootStrategy", "WML2DefenderShootStrategy", "WMStackToFireProjectileShootStrategy",
            "WMStackToFireProjectileUpgradeShootStrategy", "WMYariLauncherShootStrategy", "WMAddBuffOnFindEnemy", "WMAddBuffOnShoot",
            "MinionSingleBulletShootStrategy", "MinionColumnsShootStrategy", "MinionBezierShootStrategy",
        ],
        [ScriptFamily.RunCondition] = ["SSCAlwayRunCondition", "SSCNoExistStrategyType"],
        [ScriptFamily.Aiming] =
        [
            "RegularAiming", "RegularAimingAllEnemy", "RegularCircleAiming", "LockAiming", "LaserLockAiming", "RailGunLockAiming",
            "LockAndShootRailAiming", "MultiAiming", "ShoulderRocketAiming",
        ],
        [ScriptFamily.Rotation] = ["WMLerpRotateStrategy", "WMSnapRotateStrategy", "SnapCameraProjectRotateStrategy"],
        [ScriptFamily.BulletSpawner] = ["PoolBulletSpawner", "CachedPoolBulletSpawner"],
        [ScriptFamily.BulletStat] =
        [
            "WMDefaultStatModifier", "WMDamageModifier", "WMCustomDamageModifier", "WMDamageByDistanceModifier", "WMSpeedValueModifier",
            "WMBulletLifeTimeValueModifier",
        ],
        [ScriptFamily.BulletTrajectory] =
        [
            "WMLinearTrajectory", "WMLinearExplodeTrajectory", "WMHomingTrajectory", "WMHomingToPointTrajectory", "WMBezierTrajectory",
            "WMSinTrajectory", "WMApparitionTrajectory", "WMNoMoveTrajectory", "WMContinuousRayUpdateTrajectory",
        ],
        [ScriptFamily.BulletContact] =
        [
            "WMDefaultContactDamage", "WMDespawnOnContact", "WMPiercingOnContact", "WMRicochetOnContact", "WMBounceOnContact",
            "WMExplodeOnContact", "WMSplitOnContact", "WMInstantKillOnContact", "WMAddBuffOnContact", "WMMarkOnHitEffectTrigger",
            "WMOrbitalStrikeOnContact", "WMDefaultSplitClusterRocket", "WMRayPiercingOnContact", "WMRayRicochetOnContact",
            "WMRayBounceOnContact", "WMSplitRayOnContact",
        ],
        [ScriptFamily.ContactCondition] = ["WMAlwaysTrueCondition", "WMNotHaveContactTypes", "WMOnlyFirstNHit"],
    };

    /// <summary>
    /// The comparison is exact, including case: "PoolBulletSpawner" is found among the bullet
    /// spawners, "poolbulletspawner" is not.
    /// </summary>
    public static bool Has(ScriptFamily family, string name) => _names[family].Contains(name);

    /// <summary>
    /// Abstract classes are left out, since no object can be made of them, and so the abstract base
    /// of a family is no valid name either. Type.Name drops the namespace, so two classes with the
    /// same short name count as one.
    /// </summary>
    static HashSet<string> Of<T>() => [.. typeof(T).Assembly.GetTypes().Where(type => !type.IsAbstract && typeof(T).IsAssignableFrom(type)).Select(type => type.Name)];
}
