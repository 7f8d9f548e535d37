namespace Drellix.Game.Battle.Squad;

/// <summary>Something that lies on the field for the squad.</summary>
public interface IItem
{
    void TakeEffect();
}

/// <summary>Lets pickups take effect while the level runs, and counts coins.</summary>
[Coming]
public sealed class PlayerItemReceiver(SignalBus bus)
{
    /// <summary>World units within which pickups come to the squad.</summary>
    public const float Range = 9;

    readonly PlayerReceiveCoinSignal _coinSignal = new();

    public int TotalCoin { get; private set; }

    public void ReceiveItem(IItem item) => item.TakeEffect();

    public void AddCoin(int value)
    {
        if (value is < 1 or > GameServices.MAX_COIN_VALUE) return;
        TotalCoin += value;
        _coinSignal.coinValue = value;
        _coinSignal.totalCollected = TotalCoin;
        bus.Fire(_coinSignal);
    }
}

public sealed class PlayerReceiveCoinSignal
{
    public int coinValue;
    public int totalCollected;
}
