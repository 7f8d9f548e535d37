namespace Drellix.Game.Battle.Squad;

/// <summary>Something that lies on the field for the squad.</summary>
public interface IItem
{
    void TakeEffect();
}

/// <summary>Lets pickups take effect while the level runs, and counts coins.</summary>
public sealed class PlayerItemReceiver(SignalBus bus) : IInitializable
{
    /// <summary>World units within which pickups come to the squad.</summary>
    public const float Range = 9;

    readonly PlayerReceiveCoinSignal _coinSignal = new();
    bool _receivable, _override;

    public int TotalCoin { get; private set; }

    /// <summary>The squad is lost but may be revived, so what lies on the field stays there.</summary>
    public bool IsAwaited { get; private set; }

    public void Initialize()
    {
        bus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        bus.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        bus.Subscribe<PlayerReviveSignal>(OnRevive);
    }

    public void ReceiveItem(IItem item)
    {
        if (_receivable) item.TakeEffect();
    }

    public void AddCoin(int value)
    {
        if (value is < 1 or > GameServices.MAX_COIN_VALUE) return;
        TotalCoin += value;
        _coinSignal.coinValue = value;
        _coinSignal.totalCollected = TotalCoin;
        bus.Fire(_coinSignal);
    }

    /// <summary>What a boss drops is still collected after the end, also by a squad that is lost with the boss.</summary>
    public void Override() => _override = true;

    public void OnEndLevel()
    {
        _receivable = _override;
        IsAwaited = false;
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) _receivable = true;
        else if (signal.State is LevelState.Victory or LevelState.Defeat) OnEndLevel();
    }

    void OnNoMore()
    {
        _receivable &= _override;
        IsAwaited = !_receivable;
    }

    void OnRevive()
    {
        _receivable = true;
        IsAwaited = false;
    }
}

public sealed class PlayerReceiveCoinSignal
{
    public int coinValue;
    public int totalCollected;
}
