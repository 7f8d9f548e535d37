namespace Drellix.Game.Definitions.Checking;

/// <summary>The classes that cells may name, without their namespaces.</summary>
static class ScriptNames
{
    static readonly Dictionary<ScriptFamily, HashSet<string>> _names = new()
    {
        [ScriptFamily.BuffCondition] =
        [
            "AlwaysSatisfy", "ChanceCondition", "EnemyIsAlive", "EnemyIsNotBoss", "TargetHasBuffWithStack", "TargetNotHasActiveBuffs",
            "VulnerablyAboveHPCondition", "VulnerablyBelowHPCondition",
        ],
        [ScriptFamily.BuffEffect] =
        [
            "StatChangeEffect", "StatChangeStackEffect", "IncrementalStatChangeEffect", "VehicleStatChangeEffect", "IncreaseDamageOnKillEffect",
            "ApparitionBuffDamageEffect", "EnemyDefendChangeEffect", "ReduceDefEnemyEffect", "DOTEffect", "DOTWithDPSEffect", "BurnStackEffect",
            "BurnOverflowEffect", "BurnPlayerHpEffect", "HealingEffect", "HealingEffectByDPS", "PaladinReceiveDamage", "ObserveHealthEffect",
            "DecreaseCooldownSkill", "UnharmedEffect", "CastBuffEffect", "EmptyEffect", "ExposedEffect", "DisarmEffect", "RootEffect",
            "StunEnemyEffect", "IceStunEnemyEffect", "KnockBackEffect", "KnockEnemyBack", "KnockPlayerBackEffect", "PullPlayerBack",
            "YankingPlayerBack", "SlowPlayerOnDistanceEffect", "CastLightningEffect", "CastMultiLightningEffect", "OrbitalStrikeEffect",
        ],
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

    public static bool Has(ScriptFamily family, string name) => _names[family].Contains(name);
}
