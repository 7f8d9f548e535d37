using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The pages of the banners.</summary>
public enum TypeGacha { Staff, Attachment }

/// <summary>The banners, one on each page: people who look for work, and parts.</summary>
[ScreenInfo("GachaPanel")]
public sealed class GachaPanelPresenter(SignalBus signalBus) : BaseScreenPresenter<GachaPanelView>(signalBus)
{
    /// <summary>The draw of the cards must not be left by accident.</summary>
    public override bool EscapeAction() => false;

    public override void BindData()
    {
        View.EGachaPanel.Refresh();
        View.StaffGachaPanel.Refresh();
    }

    public override void FirstLook() => ChooseTab((int)TypeGacha.Staff);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Tabs.ToggleTurnOn = ChooseTab;
        View.Pages.OnPage.Add(() => View.Tabs.TurnToggleOn(View.Pages.Page));
        View.BackBtn.OnClick.Add(CloseView);
        View.Listen<ChangeTabSignal>(CloseView);
    }

    void ChooseTab(int tab)
    {
        View.Tabs.TurnToggleOn(tab);
        if (View.Pages.Page != tab) View.Pages.Turn(tab);
    }
}

public sealed class GachaPanelView : BaseView
{
    [Setting("A page for each banner.")] public Pages Pages { get; private set; }

    [Setting("A tab for each banner.")] public OnlyOneToggleGroup Tabs { get; private set; }

    [Setting] public Button BackBtn { get; private set; }

    [Setting] public StaffGachaPanel StaffGachaPanel { get; private set; }

    [Setting] public EquipmentGachaPanel EGachaPanel { get; private set; }
}
