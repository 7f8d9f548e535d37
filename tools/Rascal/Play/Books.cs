namespace Drellix.Rascal.Play;

/// <summary>All that came and went in one run of the game, with the reason that the game gives.</summary>
sealed class Books
{
    readonly Dictionary<(ResourceType Type, string Why), double> _came = [];

    public Books(Device device)
    {
        var signals = device.World.Project.Signals;
        signals.Subscribe<CoinChangedSignal>(change => Note(ResourceType.Coin, change.ValueChange, change.Where));
        signals.Subscribe<CashChangedSignal>(change => Note(ResourceType.Cash, change.ValueChange, change.Where));
        signals.Subscribe<EnergyChangedSignal>(change => Note(ResourceType.Energy, change.ValueChange, change.Where));
        signals.Subscribe<SpecialResourceChangedSignal>(change => Note(change.type, change.ValueChange, change.Where));
    }

    /// <summary>All gains for one reason so far.</summary>
    public double CameFor(ResourceType type, string why) => _came.GetValueOrDefault((type, why));

    void Note(ResourceType type, double change, string? why)
    {
        if (change <= 0) return;
        var entry = (type, why ?? "");
        _came[entry] = _came.GetValueOrDefault(entry) + change;
    }
}
