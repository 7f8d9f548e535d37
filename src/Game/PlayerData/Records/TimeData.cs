namespace Drellix.Game.PlayerData.Records;

/// <summary>When things last happened, in Unix seconds of the game clock.</summary>
public sealed class TimeData : IData
{
    public ResourceTimestamp Resource { get; set; }

    /// <summary>Start of the run before this one.</summary>
    [Lenient] public long LastLoginTimestamp { get; set; }

    public void Init()
    {
        LastLoginTimestamp = 1;
        Resource = new();
    }

    public void Validate()
    {
        if (Resource is null) Init();
    }
}

public sealed class ResourceTimestamp
{
    [Lenient] public long LastUpdateEnergyTimestamp { get; set; }

    [Lenient] public long LastBoughtEnergyTimestamp { get; set; }
}
