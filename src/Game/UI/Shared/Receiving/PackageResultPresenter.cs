/*
 * Opens with the records that ReceiveResourceManager hands over, shows them as rows of
 * PackageResultCellView, and closes by its button or a tap outside. A model without a title gets
 * the general one for rewards.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Lists what the player got, people by their names.</summary>
[PopupInfo("PackageResult", isCloseWhenTapOutside: true)]
public sealed class PackageResultPresenter(SignalBus signalBus) : BasePopupPresenter<PackageResultView, GachaResultModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ConfirmBtn.OnClick.Add(CloseView);
    }

    protected override void BindData(GachaResultModel model)
    {
        View.LabelTMP.Text = string.IsNullOrEmpty(model.title) ? ScriptLocalization.rewards : model.title;
        // Each record is wrapped because PackageResultCellView casts its row to GachaDetail.
        View.ListScrollView.LoadData([.. model.resourceRecords.Select(record => GachaDetail.Of(record))]);
        AudioManager.Play2DSfx("ui_claim_coin");
    }
}

public sealed class PackageResultView : BaseView
{
    [Setting] public TextWidget LabelTMP { get; private set; }
    [Setting] public AdvanceListScrollView ListScrollView { get; private set; }
    [Setting] public Button ConfirmBtn { get; private set; }
}
