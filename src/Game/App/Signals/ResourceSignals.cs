namespace Drellix.Game.App.Signals;

// Every change of what the player owns, with its reason.

/// <summary>What all changes of a whole amount tell.</summary>
public abstract class AmountChangedSignal
{
    public int ValueChange;
    public string? Where;
    public string? Details;
}

/// <summary>What all changes of a fractional amount tell.</summary>
public abstract class FractionChangedSignal
{
    public float ValueChange;
    public string? Where;
    public string? Details;
}

public sealed class CoinChangedSignal : AmountChangedSignal;

public sealed class CashChangedSignal : AmountChangedSignal;

public sealed class EnergyChangedSignal : AmountChangedSignal;

/// <summary>All other resources that come in whole numbers.</summary>
public sealed class SpecialResourceChangedSignal : AmountChangedSignal
{
    public ResourceType type;

    /// <summary>-1 for kinds without an id.</summary>
    public int ItemID = -1;
}

public sealed class FuelChangedSignal : FractionChangedSignal;

public sealed class CMetalChangedSignal : FractionChangedSignal;

public sealed class PMetalChangedSignal : FractionChangedSignal;

public sealed class RawFuelChangedSignal : FractionChangedSignal;

public sealed class RawCMetalChangedSignal : FractionChangedSignal;

public sealed class RawPMetalChangedSignal : FractionChangedSignal;

public sealed class VipPointUpdateSignal;
