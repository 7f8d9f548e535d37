/*
 * Tells the battle what happens to enemies, bosses and destroyable constructs, as plain objects
 * with public fields. The sender fills the fields before firing; nothing here checks them, and a
 * field left alone keeps its default of 0, false or null.
 */
namespace Drellix.Game.App.Signals;

// What enemies and constructs tell the whole battle.

public sealed class EnemyDieSignal
{
    public KilledBy killedBy;
    public BaseEnemy enemy = null!;
}

/// <summary>
/// Carries the id alone, without the BaseEnemy that EnemyDieSignal holds, so a receiver cannot
/// reach the enemy through it.
/// </summary>
public sealed class EnemyDeathRecordedSignal
{
    public int id;
    public KilledBy killedBy;
}

public sealed class EnemySpawnSignal
{
    public BaseEnemy enemy = null!;
}

public sealed class EnemyKnockBackSignal;

public sealed class EnemyUntargetableSignal
{
    public BaseEnemy baseEnemy = null!;
    /// <summary>
    /// One signal serves both directions. It is false unless set, so a sender must write true when
    /// the enemy can be targeted again.
    /// </summary>
    public bool targetable;
}

public sealed class EnemyAggroSignal
{
    public BaseEnemy enemy = null!;
}

public sealed class EnemyDetectPlayerSignal
{
    public BaseEnemy self = null!;
}

public sealed class PatrolEnemyActiveAggroSignal
{
    public BaseEnemy self = null!;
}

public sealed class EnemyDetectRangeChangedSignal
{
    public bool isPercent;
    public float value;
}

public sealed class EnemyFireRangeChangedSignal
{
    public bool isPercent;
    public float value;
}

public sealed class EnemySpeedChangedSignal
{
    public bool isPercent;
    public float value;
}

public sealed class BossDieSignal
{
    public BaseEnemy boss = null!;
}

public sealed class ConstructionExplodeSignal
{
    public ADestroyableConstruct construct = null!;
    public KilledBy killedBy;
}

public sealed class ConstructionUntargetableSignal
{
    public ADestroyableConstruct construct = null!;
    public bool targetable;
}

public sealed class NonTargetDestroyableObjectDestroyedSignal
{
    public NonTargetDestroyableObject theObject = null!;
    public KilledBy killedBy;
    public bool blockDropItems;
}

public sealed class ShipParentDestroyed
{
    public int id;
}

public sealed class BossFragmentExplodeSignal
{
    public int id;
}

public sealed class ChangePhaseSignal;

public sealed class EnemyGotDmgSignal
{
    public float Dmg;
}
