/*
 * Shows the question under a notice title and, on yes, dismisses the model's staff by ID,
 * recalculates the facility levels once and then runs the completion action.
 */
namespace Drellix.Game.UI.Base;

/// <summary>Asks before people leave the base for good.</summary>
[PopupInfo("DismissStaff", isCloseWhenTapOutside: false)]
public sealed class DismissStaffCWPresenter(SignalBus signalBus, BasementRecordManager basement)
    : ConfirmWindowBasePresenter<ConfirmWindowBaseView, DissmissStaffCWModel>(signalBus)
{
    protected override void BindData(DissmissStaffCWModel model)
    {
        base.BindData(model);
        View.TmpTitle?.Object.Show();
        View.TmpTitle?.Text = ScriptLocalization.notice;
    }

    protected override void OnClick_Yes()
    {
        // Held in a local before the base handler runs, so the steps after it do not depend on
        // Model.
        var model = Model!;
        base.OnClick_Yes();
        foreach (var staff in model.staffs) basement.DismissStaffById(staff.ID);
        basement.CalculateAllFacilityLevel();
        model.completeAction?.Invoke();
    }
}
