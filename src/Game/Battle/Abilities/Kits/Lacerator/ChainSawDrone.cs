namespace Drellix.Game.Battle.Abilities;

/// <summary>Cuts whatever it touches, each time anew.</summary>
public sealed class ChainSawDrone() : ADamageOnContact(VehicleConstants.LACERATOR)
{
    protected override float DpsMultiply => _kitValues.Of<ChainSawValues>().DpsMultiply;
}

/// <summary>What the passives make of the saws.</summary>
public sealed class ChainSawValues
{
    /// <summary>Damage of a cut as a share of what the vehicle does in a second.</summary>
    public float DpsMultiply { get; set; }
}
