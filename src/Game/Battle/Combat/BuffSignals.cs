namespace Drellix.Game.Battle.Combat;

/// <summary>Icons on the battle screen that stand for no buff of the tables; negative, so that no buff id meets them.</summary>
public enum BuffHUDType { WMAoEClear = -1000000, PaladinPassive3 = -999999, ApparitionAbility = -999998 }

public sealed class ActiveBuffSignal
{
    public int ID;
    public bool FromBuffSystem;
    public BuffSystem.BuffType BuffType;
    public BuffHUDType BuffHUDType;
}

public sealed class BuffCountDownSignal
{
    public int ID;

    /// <summary>-1 when the buff ended.</summary>
    public float timeRemaining;

    public int stackCount;
}

public sealed class DeActiveBuffSignal
{
    public int ID;
}
