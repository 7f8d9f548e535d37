using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A screen on which an item is enhanced. It shows one of its tabs; they pay through it and tell it what they did.</summary>
/// <param name="firstTab">The one that the view holds.</param>
public abstract class EnhancePanelPresenter<TView, TTab>(
    SignalBus signalBus, IScreenManager screenManager, Till till, TTab firstTab) : BaseScreenPresenter<TView, EnhanceModel>(signalBus)
    where TView : EnhancePanelView where TTab : struct, Enum
{
    readonly Dictionary<TTab, IEnhancePanel> _tabs = [];
    readonly TTab _firstTab = firstTab;

    TTab _tab = firstTab;
    bool _isUpgrade;

    /// <summary>Set by a tab after it enhanced the item.</summary>
    public bool IsUpgrade { set => _isUpgrade = value; }

    protected IScreenManager ScreenManager { get; } = screenManager;

    /// <summary>Names the item in payments.</summary>
    public abstract string Detail { get; }

    public override void CloseView()
    {
        if (_isUpgrade)
        {
            _isUpgrade = false;
            TellUpgrade();
        }
        base.CloseView();
    }

    /// <summary>Hosts one more tab until <see cref="RemoveTab"/>.</summary>
    public void AddTab(TTab tab, IEnhancePanel panel)
    {
        _tabs[tab] = panel;
        panel.AddListeners();
    }

    public void RemoveTab(TTab tab)
    {
        if (_tabs.Remove(tab, out var panel)) panel.RemoveListeners();
        if (_tab.Equals(tab)) Show(_firstTab);
    }

    /// <summary>Shows a tab in place of the others.</summary>
    public void ChooseTab(TTab tab)
    {
        Show(tab);
        Refresh();
    }

    /// <summary>The other tabs look at the player's record when they are chosen.</summary>
    public void Refresh() => _tabs[_tab].Refresh();

    /// <summary>Pays and then acts, or does neither.</summary>
    /// <param name="notEnoughAction">In place of the window that tells what is missing.</param>
    /// <param name="where">The reason of the payment.</param>
    /// <param name="first">Must succeed before anything is paid.</param>
    public void CheckResourceToActive(ResourceRecord[] item, Action? action, Action? notEnoughAction, string where, Func<bool>? first = null)
    {
        if (till.Buy(item, where, Detail, first, notEnoughAction)) action?.Invoke();
    }

    public void ShowInfoResource(ResourceRecord item) =>
        ScreenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = item.Type, ID = item.ItemID });

    protected override void BindData(EnhanceModel screenModel)
    {
        if (!screenModel.resetTab) Refresh();
        else ChooseTab(_firstTab);
        screenModel.resetTab = false;
    }

    /// <summary>The item was enhanced, and the screen closes.</summary>
    protected abstract void TellUpgrade();

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Listen<ChangeTabSignal>(CloseView);
        View.BackBtn.OnClick.Add(CloseView);
        AddTab(_firstTab, View.FirstTab);
    }

    protected override void OnViewDestroyed()
    {
        foreach (var panel in _tabs.Values) panel.RemoveListeners();
        _tabs.Clear();
        base.OnViewDestroyed();
    }

    void Show(TTab tab)
    {
        _tab = tab;
        foreach (var (other, panel) in _tabs) panel.Object.SetActive(other.Equals(tab));
    }
}
