namespace Drellix.Game.UI.Shared;

/// <summary>
/// Takes all that the player pays: the whole price for all of the goods, or nothing, and he learns why. One tap buys once. The
/// next one counts when the finger went down after the player had seen what the last one brought, and when it was meant for
/// what it pays: nothing that has come to lie under a hasty finger is sold, and nothing at a price that a new day has changed there.
/// </summary>
public sealed class Till
{
    /// <summary>Seconds that it takes to see a new price or result; the second half of a double tap comes sooner.</summary>
    const float Glance = 0.15f;

    const string GoodsDetail = "shop";

    readonly World _world;
    readonly UserRecordManager _player;
    readonly SignalBus _signalBus;
    readonly NotEnoughPopupManager _notEnoughPopupManager;

    /// <summary>Nothing is sold any more while the next scene is on its way.</summary>
    readonly string _scene = SceneDirector.CurrentSceneName;

    /// <summary>Real time from which the player has seen the last purchase, and the prices of the day.</summary>
    double _seen = double.NegativeInfinity;

    public Till(World world, UserRecordManager player, SignalBus signalBus, NotEnoughPopupManager notEnoughPopupManager)
    {
        (_world, _player, _signalBus, _notEnoughPopupManager) = (world, player, signalBus, notEnoughPopupManager);
        signalBus.Subscribe<DayChangedSignal>(() => LetSee().Forget(this));
    }

    bool IsMeant => _world.Input.Taps is { IsAstray: false } taps && taps.Began >= _seen && SceneDirector.CurrentSceneName == _scene;

    /// <summary>Does what a tap asks and pays for, of whatever kind. What is paid with an amount has a shorter way in Buy.</summary>
    /// <param name="deal">Takes the price and gives the goods; false when it has done neither.</param>
    /// <returns>False when nothing has changed.</returns>
    public bool Close(Func<bool> deal)
    {
        if (!IsMeant || !deal()) return false;
        LetSee().Forget(this);
        return true;
    }

    /// <param name="where">The reason of the payment.</param>
    /// <param name="receive">Gives the goods; when it fails, nothing is paid. Without it the caller gives them afterwards.</param>
    /// <param name="notEnough">In place of the window that tells what is missing.</param>
    public bool Buy(ResourceRecord[] price, string where, string? detail = null, Func<bool>? receive = null, Action? notEnough = null) => Close(() =>
    {
        if (!_player.IsEnoughResource(price, out var missing))
        {
            if (notEnough is null) ShowNotEnough(missing);
            else notEnough();
            return false;
        }
        if (receive?.Invoke() == false) return false;
        _player.MinusResources(price, where, detail);
        return true;
    });

    /// <summary>Sells something that the player may have no room for.</summary>
    /// <param name="leave">Makes way when the player goes to get what is missing.</param>
    public bool Buy(ResourceRecord price, ResourceRecord goods, string where, Action? leave = null)
    {
        if (price.Amount <= 0 || !Buy([price], where, GoodsDetail, HasRoom, () => ShowNotEnough(price, leave))) return false;
        _player.AddResource(goods, where, GoodsDetail);
        return true;

        bool HasRoom()
        {
            if (_player.HasRoomFor(goods)) return true;
            ToastManager.Warn(ScriptLocalization.full);
            return false;
        }
    }

    /// <param name="leave">Makes way when the player goes to the shop.</param>
    public void ShowNotEnough(ResourceRecord missing, Action? leave = null) => _notEnoughPopupManager.ShowPopup(missing, () =>
    {
        leave?.Invoke();
        GoToShop(missing.Type);
    });

    public void GoToShop(ResourceType missing)
    {
        _signalBus.Fire(new NotEnoughMoneySignal { currency = UIServices.ChangeResourceTypeToCurrency(missing) });
        if (_notEnoughPopupManager.IsInShop) return;
        _signalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = (int)ShopTab.Resource });
    }

    async Task LetSee()
    {
        _seen = double.PositiveInfinity;
        await Delay.NextFrame();
        _seen = _world.Time.RealNow + Glance;
    }
}
