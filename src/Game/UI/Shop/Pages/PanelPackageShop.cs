namespace Drellix.Game.UI.Shop;

/// <summary>The page for offers: what ads bring, and the packages.</summary>
public sealed class PanelPackageShop : AShop
{
    [Setting] FirstRewardAdsProduct _adsPackage;
    [Setting("The same pack as a large card, for a player who can have no package.")] FirstRewardAdsProduct _adsLead;
    [Setting] DailyAdsProduct _dailyAdsPackage;
    [Setting("Left out, all below it.")] PackageProduct[] _packages = [];
    [Setting("Holds what comes later; hidden when that is nothing.")] UIRect _later;

    [Inject] readonly IAPManager _iapManager;

    LaterOffer[] _laterOffers = [];
    LeadOffer[] _leads = [];

    protected override void OnCreated()
    {
        if (_packages.Length == 0) _packages = [.. Object.GetAllBelow<PackageProduct>(withInactive: true)];
        _laterOffers = [.. _later.Object.GetAllBelow<LaterOffer>(withInactive: true)];
        _leads = [.. Object.GetAllBelow<LeadOffer>(withInactive: true)];
        ListenWhileOn<RefreshPackage>(RefreshShop);
        ListenWhileOn<ChangeLanguageSignal>(RefreshShop);
        ListenWhileOn<DayChangedSignal>(RefreshShop);
        _iapManager.OnPurchaseSuccess += RefreshShop;
    }

    protected override void OnEnabled() => RefreshShop();

    protected override void OnDestroyed() => _iapManager.OnPurchaseSuccess -= RefreshShop;

    void RefreshShop()
    {
        _adsPackage.UpdateView();
        _adsLead.UpdateView();
        _dailyAdsPackage.UpdateView();
        foreach (var package in _packages) package.Init();
        ChooseLead();
        // By their own switches: this also runs while the page is hidden.
        _later.Object.SetActive(Array.Exists(_laterOffers, static offer => offer.Object.IsSwitchedOn));
    }

    /// <summary>One offer is large: the first package that can be had, else the pack of ads.</summary>
    void ChooseLead()
    {
        var leading = Array.Find(_leads, static lead => lead.CanLead);
        foreach (var lead in _leads) lead.Show(lead == leading);
        (leading is null ? _adsPackage : _adsLead).Object.Hide();
    }
}
