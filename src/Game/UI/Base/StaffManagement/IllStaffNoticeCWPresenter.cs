namespace Drellix.Game.UI.Base;

/// <summary>Tells who was taken to the medical bay since the last look, place by place.</summary>
[PopupInfo("IllStaffNotice", isCloseWhenTapOutside: true)]
public sealed class IllStaffNoticeCWPresenter(SignalBus signalBus, BasementRecordManager basement)
    : ConfirmWindowBasePresenter<StaffReportsCWView, IllStaffNoticeModel>(signalBus)
{
    protected override void BindData(IllStaffNoticeModel model)
    {
        base.BindData(model);
        View.TmpTitle?.Object.Show();
        View.TmpTitle?.Text = ScriptLocalization.sick_staff_report;
        // The list is emptied once it was told; the rows still stand when another window has covered this one.
        if (model.staffs.Count == 0) return;
        View.StaffScrollView.LoadData(GetRows(basement, model.staffs));
        basement.ClearListSickStaffNeedToShow();
    }

    /// <summary>For each place a heading and its people, three in a row.</summary>
    public static List<Data> GetRows(BasementRecordManager basement, IEnumerable<(FacilityType From, int StaffID)> staffs)
    {
        var rows = new List<Data>();
        foreach (var place in staffs.GroupBy(each => each.From).OrderBy(place => place.Key))
        {
            rows.Add(new FacilityReportData { type = place.Key });
            rows.AddRange(StaffReports.InThrees(basement, place.Select(each => each.StaffID)));
        }
        return rows;
    }
}

/// <summary>A window with cards of people.</summary>
public class StaffReportsCWView : ConfirmWindowBaseView
{
    [Setting] public DataScrollView StaffScrollView { get; private set; }
}
