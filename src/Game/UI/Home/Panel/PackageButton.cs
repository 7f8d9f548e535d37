using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home.Panel;

/// <summary>Leads to the special offers, while there are any.</summary>
public sealed class PackageButton : Component
{
    [Setting] Button _listener;
    [Setting("Hidden while nothing is on offer.")] UIRect _place;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SpecialIAPHandler _offers;

    protected override void OnStarted()
    {
        _listener.OnClick.Add(OnPress);
        _signalBus.Subscribe<RefreshPackage>(Refresh);
        Refresh();
    }

    void Refresh() => _place.Object.SetActive(_offers.GetPacksOnSale().Count > 0);

    void OnPress()
    {
        var button = _listener.Transform;
        button.KillTweens();
        button.LocalScale = Vector3.One;
        button.PunchScale(new Vector3(0.1f), 0.5f, vibrato: 2).On(Clock.Real).WithEase(Ease.Linear);
        _screenManager.OpenScreen<UIPopupPackPresenter>();
    }
}
