namespace Drellix.Game.UI.Home.Windows;

/// <summary>Lists the special offers. A tap on one presents it.</summary>
[PopupInfo("UIPopupPack", isCloseWhenTapOutside: true)]
public sealed class UIPopupPackPresenter(SignalBus signalBus, IScreenManager screenManager, SpecialIAPHandler handler, PackageBlueprint packages)
    : BasePopupPresenter<UIPopupPack>(signalBus)
{
    float _lowest;

    public override void BindData()
    {
        Dispose();
        View.BtnBack.OnClick.Add(CloseView);
        var offers = handler.GetPacksOnSale();
        if (_lowest == 0) _lowest = View.Panel.Height;
        View.Panel.Height = _lowest + View.OfferHeight * (Math.Clamp(offers.Count, 1, View.Offers.Count) - 1);
        for (int i = 0; i < View.Offers.Count; i++)
        {
            var button = View.Offers[i];
            button.Object.SetActive(i < offers.Count);
            if (i >= offers.Count) continue;
            var offer = offers[i];
            button.Text = NameOf(offer);
            button.OnClick.Add(() => Present(offer));
        }
    }

    public override void Dispose()
    {
        View.BtnBack.OnClick.RemoveAll();
        foreach (var button in View.Offers) button.OnClick.RemoveAll();
        base.Dispose();
    }

    string NameOf(IAPRecordModel offer) => offer.ID == PackageOffers.ChapterCompletion
        ? View.World.Texts.Format("chapter_reward_x", offer.SubID + 1)
        : packages.TryGetValue(offer.ID, out var package) ? LocalizationManager.GetTranslation(package.Name) : "";

    void Present(IAPRecordModel offer)
    {
        if (PackageOffers.ScreenOf(offer.ID, offer.SubID) is var (screen, model)) screenManager.OpenScreen<IScreenPresenter>(screen, model);
    }
}
