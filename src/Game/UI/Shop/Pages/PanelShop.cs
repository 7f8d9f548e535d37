using Drellix.Engine.Tweens;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>
/// The shop with its six pages. A page is made when it is first seen. Whoever lacks something is led to the page that has it.
/// </summary>
public sealed class PanelShop : Component
{
    /// <summary>Seconds.</summary>
    const float SlideTime = 0.2f;

    [Setting("A button for each page.")] ButtonGroupManager _btnManager;
    [Setting("The pages, by tab; all of them hidden at first.")] AShop[] _tab = [];
    [Setting("Slides along, by the width of the screen for each tab.")] UIRect _bgTransform;
    [Setting] TextWidget _tabNameTMP;

    int _currentTab = -1;

    public void ChooseTab(int tab)
    {
        Choose(tab);
        UIServices.PlaySoundClick();
        _bgTransform.SlideTo(Axis.X, -UIRect.Screen.X * tab, SlideTime).On(Clock.Real).WithEase(Ease.OutQuad);
    }

    /// <summary>In silence, below something else that opens.</summary>
    public void ChooseTabImmediately(int tab)
    {
        if (tab == _currentTab) return;
        Choose(tab);
        _bgTransform.AnchoredPosition = _bgTransform.AnchoredPosition with { X = -UIRect.Screen.X * tab };
    }

    protected override void OnCreated()
    {
        _btnManager.SetListener([.. Enumerable.Range(0, _tab.Length).Select(tab => (Action)(() => ChooseTab(tab)))]);
        // Of the two shops that a scene may have, only the one that is open answers.
        ListenWhileOn<BackToBuyPackageSignal>(signal => ChooseTab(signal.tab));
        ListenWhileOn<ChangeTabSignal>(OnChangeTab);
        ListenWhileOn<NotEnoughMoneySignal>(OnNotEnoughMoney);
        ListenWhileOn<NotEnoughResourceSignal>(OnNotEnoughResource);
        Listen<ChangeLanguageSignal>(() => ChangeTabName(_currentTab));
    }

    void Choose(int tab)
    {
        _btnManager.ChooseButton(tab);
        ChangeTabName(tab);
        for (int i = 0; i < _tab.Length; i++) _tab[i].Object.SetActive(i == tab);
        _tab[tab].ResetScroll();
        _bgTransform.KillTweens();
        _currentTab = tab;
    }

    void ChangeTabName(int tab) => _tabNameTMP.Text = (ShopTab)tab switch
    {
        ShopTab.Package => ScriptLocalization.offer,
        ShopTab.Resource => ScriptLocalization.money,
        ShopTab.WeaponMod => ScriptLocalization.shop_mods,
        ShopTab.Drone => ScriptLocalization.shop_drones,
        ShopTab.Attachment => ScriptLocalization.shop_attachments,
        ShopTab.SpecialResource => ScriptLocalization.shop_supplies,
        _ => _tabNameTMP.Text,
    };

    void OnChangeTab(ChangeTabSignal signal)
    {
        if (signal.targetTab == NavigateBtnEnum.Shop) ChooseTab(signal.tab);
    }

    void OnNotEnoughMoney(NotEnoughMoneySignal signal)
    {
        var currency = signal.currency;
        ChooseTab((int)ShopTab.Resource);
        ScrollOnceInView<PanelResourceShop>(ShopTab.Resource, page => page.ScrollViewCurrency(currency));
    }

    void OnNotEnoughResource(NotEnoughResourceSignal signal)
    {
        var type = signal.Type;
        ScrollOnceInView<PanelSpecialResourceShop>(ShopTab.SpecialResource, page => page.ScrollToResource(type));
    }

    /// <summary>At home the shop may still have to slide in, and the player may choose another page meanwhile.</summary>
    void ScrollOnceInView<T>(ShopTab tab, Action<T> scroll) where T : AShop
    {
        var page = (T)_tab[(int)tab];
        void Scroll()
        {
            if (page.IsOn) scroll(page);
        }

        void ScrollSoon() => Later(Wait.Frames(1), Scroll);
        if (Object.GetAbove<SlidablePanelContainer>() is { } tabs) tabs.AddCompleteSlideAction(ScrollSoon);
        else ScrollSoon();
    }
}
