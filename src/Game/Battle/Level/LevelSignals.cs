namespace Drellix.Game.Battle.Level;

/// <summary>Guns may aim at the construct, or no longer.</summary>
public sealed class ConstructionUntargetableSignal
{
    public ADestroyableConstruct construct = null!;
    public bool targetable;
}

/// <summary>Changes how far the squad sees.</summary>
public sealed class PlayerDetectRangeChangedSignal
{
    public bool isPercent;

    /// <summary>A factor of the usual range, or a distance.</summary>
    public float value;
}

public sealed class PlayerObjectiveAlertSignal
{
    public bool on;
}

public sealed class PlayerComboSignal;

/// <summary>The player wants the skill on the other side.</summary>
public sealed class ChangeSideButtonSignal
{
    public bool isLeft;
}

public sealed class SpawnCoinSignal
{
    public int CoinAmount;
    public int ValuePerCoin;

    /// <summary>The value of one more coin; 0 for none.</summary>
    public int LeftOver;

    public Vector3 SpawnPosition;
}

public sealed class TriggerPowerUpSignal
{
    public Vector3 TriggerPosition;
    public float PickupRange;
}

/// <summary>A harmful state of the squad has changed.</summary>
public sealed class UpdateDeBuffSignal
{
    public ADeBuffStat stat = null!;
}

public abstract class ADeBuffStat
{
    public bool isOn;

    /// <summary>How far it has come, 0 to 1.</summary>
    public float fillAmount;
}
