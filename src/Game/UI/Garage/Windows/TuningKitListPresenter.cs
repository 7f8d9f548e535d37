/*
 * Lists the tuning kits on buttons that are already in the view, and closes by its button or on a
 * ChangeTabSignal.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>All tuning kits, and how many the player has.</summary>
[PopupInfo("TuningKitList", isCloseWhenTapOutside: true)]
public sealed class TuningKitListPresenter(SignalBus signalBus) : BasePopupPresenter<TuningKitListView>(signalBus)
{
    public override void BindData()
    {
        // The place of a button is the number of its kit, from 0, so reordering the buttons in the
        // view would change which kit each one shows.
        for (int kit = 0; kit < View.ButtonTuningKits.Count; kit++) View.ButtonTuningKits[kit].InitInfo(kit);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Listen<ChangeTabSignal>(CloseView);
        View.CloseButton?.OnClick.Add(CloseView);
    }
}

public sealed class TuningKitListView : BaseView
{
    [Setting] Button? closeButton;

    public Button? CloseButton => closeButton;

    /// <summary>In the order of the kits.</summary>
    public IReadOnlyList<ButtonTuningKit> ButtonTuningKits => field ??= [.. Object.GetAllBelow<ButtonTuningKit>(withInactive: true)];
}
