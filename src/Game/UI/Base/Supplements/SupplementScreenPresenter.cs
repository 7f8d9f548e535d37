using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Base;

/// <summary>The base of the screens on which a building offers its supplements.</summary>
public abstract class SupplementScreenPresenter<TView, TModel>(SignalBus signalBus, IScreenManager screenManager, FacilityType facility)
    : BaseScreenPresenter<TView, TModel>(signalBus) where TView : SupplementScreenView
{
    readonly ChangeStateBasementArea _changeStateBasementArea = new();

    public override void CloseView()
    {
        base.CloseView();
        _changeStateBasementArea.isHide = !screenManager.PresenterIsShowing<HomeScreenPresenter>();
        SignalBus.Fire(_changeStateBasementArea);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.ParentPanel.OnPage.Add(() => Refresh(View.ParentPanel.Page));
    }

    /// <param name="focus">Goes to a node of the first page, once it has its place.</param>
    protected void Begin(int page, Action<MapSupplementNodeView>? focus)
    {
        Dispose();
        Listen<ChangeTabSignal>(CloseView);
        View.ParentPanel.Page = page;
        Refresh(page);
        View.StartRoutine(FillOthers(page));
        if (focus is not null) View.Later(Wait.NextFrame, () => focus(View.MapList[page]));
    }

    void Refresh(int page) => View.ShowPage(page, facility);

    /// <summary>A finger draws the next map into view before the page has turned.</summary>
    IEnumerator<Wait> FillOthers(int shown)
    {
        for (int page = 0; page < View.MapList.Count; page++)
        {
            if (page == shown) continue;
            yield return Wait.NextFrame;
            View.MapList[page].ShowMap(facility);
        }
    }
}
