using Drellix.Engine.Tweens;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Shared;

/// <summary>Energy, coins and cash at the top of the home screens. A tap leads to where one gets more.</summary>
public sealed class CurrencyBar : Component
{
    /// <summary>The tab of the shop that sells currencies.</summary>
    const int CurrencyTab = 1;

    /// <summary>Seconds in which a counter rises, and until then: the first icons of a reward are about to arrive.</summary>
    const float CountTime = 0.5f, FlightTime = 0.4f;

    [Setting] Button _btnEnergy;
    [Setting] Button _btnGold;
    [Setting] Button _btnCash;
    [Setting] TextWidget _tmpEnergy;
    [Setting] TextWidget _tmpGold;
    [Setting] TextWidget _tmpCash;

    readonly ChangeTabSignal _changeTabSignal = new() { targetTab = NavigateBtnEnum.Shop, tab = CurrencyTab };
    SignalBus _signal = null!;
    UserRecordManager _userRecordManager = null!;
    IScreenManager _screenManager = null!;
    GameDataManager _gameDataManager = null!;

    /// <summary>Where rewards fly to.</summary>
    public Transform TransformBtnEnergy => _btnEnergy.Transform;

    public Transform TransformBtnGold => _btnGold.Transform;

    public Transform TransformBtnCash => _btnCash.Transform;

    [Inject]
    public void Initialize(SignalBus signalBus, UserRecordManager userRecordManager, IScreenManager screenManager, GameDataManager gameDataManager) =>
        (_signal, _userRecordManager, _screenManager, _gameDataManager) = (signalBus, userRecordManager, screenManager, gameDataManager);

    protected override void OnStarted()
    {
        ShowEnergy();
        Show(_tmpGold, _userRecordManager.GetCoin());
        Show(_tmpCash, _userRecordManager.GetCash());
        Listen(_btnEnergy, () => _screenManager.OpenScreen<RefillGasPresenter>());
        Listen(_btnGold, () => GetMore(Currency.Coin).Forget(this));
        Listen(_btnCash, () => GetMore(Currency.Cash).Forget(this));
        _signal.Subscribe<CoinChangedSignal>(OnCoinChanged);
        _signal.Subscribe<CashChangedSignal>(OnCashChanged);
        _signal.Subscribe<EnergyChangedSignal>(ShowEnergy);
        _signal.Subscribe<VipPointUpdateSignal>(ShowEnergy);
    }

    void ShowEnergy() => _tmpEnergy.Text = $"{_userRecordManager.GetEnergy()}/{_gameDataManager.EnergyCapacity}";

    void OnCoinChanged(CoinChangedSignal signal) => Count(_tmpGold, _userRecordManager.GetCoin(), signal.ValueChange);

    void OnCashChanged(CashChangedSignal signal) => Count(_tmpCash, _userRecordManager.GetCash(), signal.ValueChange);

    /// <summary>Gains are counted, what was spent is gone at once.</summary>
    void Count(TextWidget text, int now, int change)
    {
        World.Tweens.KillAll(text);
        if (change <= 0) Show(text, now);
        else text.CountTo(now - change, now, CountTime, static amount => UIServices.ConvertCurrency(amount, false)).On(Clock.Real).After(FlightTime);
    }

    static void Show(TextWidget text, int amount) => text.Text = UIServices.ConvertCurrency(amount, false);

    static void Listen(Button button, Action act) => button.OnClick.Add(() =>
    {
        button.Transform.KillTweens();
        button.Transform.LocalScale = Vector3.One;
        button.Transform.PunchScale(new Vector3(0.1f), 0.5f, vibrato: 2).On(Clock.Real).WithEase(Ease.Linear);
        act();
    });

    async Task GetMore(Currency currency)
    {
        // Where there are no tabs, the shop opens on top. Only an open one hears what is wanted.
        if (_screenManager.CurrentScreen is SelectLevelPresenter or MissionPanelPresenter
            && await _screenManager.OpenScreen<ScreenShopPresenter>() is null)
            return;
        _signal.Fire(new NotEnoughMoneySignal { currency = currency });
        if (_screenManager.CurrentScreen is not ScreenShopPresenter) _signal.Fire(_changeTabSignal);
    }
}
