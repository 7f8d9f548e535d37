namespace Drellix.Game.Battle.Units;

// What a unit tells itself, and what units tell a battle that have no one sender.

public enum EnemyVisualType { Normal, Freeze }

public sealed class EnemyHitVisualSignal
{
    public EnemyVisualType enemyVisualType;
}

public sealed class EnemySpawnSignal
{
    public BaseEnemy enemy = null!;
}

public sealed class EnemyKnockBackSignal;

/// <summary>Guns may aim at the unit, or no longer.</summary>
public sealed class EnemyUntargetableSignal
{
    public BaseEnemy baseEnemy = null!;
    public bool targetable;
}

public sealed class EnemyDetectPlayerSignal
{
    public BaseEnemy self = null!;
}

/// <summary>Changes how far units see.</summary>
public sealed class EnemyDetectRangeChangedSignal
{
    public bool isPercent;

    /// <summary>A factor of the usual range, or a distance.</summary>
    public float value;
}

public sealed class EnemyFireRangeChangedSignal
{
    public bool isPercent;

    /// <summary>A factor of the usual range, or a distance.</summary>
    public float value;
}

public sealed class EnemySpeedChangedSignal
{
    public bool isPercent;
    public float value;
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
