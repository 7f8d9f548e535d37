/*
 * Shows received staff as cards that appear one after another, or as one large portrait when a
 * single person has come, with the progress towards opening the base. BindData fills the view
 * first and then starts the cards. Closing leads on to the next window: the notice about the base
 * while it is locked and enough staff are there, or the news of a rank when the base is open.
 */
using System.Globalization;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Base;

/// <summary>Presents people whom a battle has freed, card by card, and how many are missing until the base opens.</summary>
[PopupInfo("PopupStaffReceive", isCloseWhenTapOutside: false)]
public sealed class PopupStaffReceiveCWPresenter(
    SignalBus signalBus, BasementRecordManager basement, UserRecordManager player, GameClientTracker tracker, SceneDirector director,
    IScreenManager screenManager)
    : ConfirmWindowBasePresenter<PopupStaffReceiveCWView, StaffNoticeModel>(signalBus)
{
    /// <summary>
    /// Set on the first closing, not on opening. From then on the cards stand at once when bound
    /// again, and the rank is not announced any more.
    /// </summary>
    bool _isOpened;

    bool IsBaseOpen => player.IsOpen(Feature.Base);

    public override void CloseView()
    {
        base.CloseView();
        bool isFirstLook = !_isOpened;
        _isOpened = true;
        if (!IsBaseOpen) AnnounceBase();
        else if (isFirstLook && !CanvasTutorials.IsBusy && RankUpNotify.IsNews(player, tracker)) AnnounceRank();
    }

    protected override void BindData(StaffNoticeModel model)
    {
        base.BindData(model);
        View.TmpTitle?.Object.Show();
        View.TmpTitle?.Text = ScriptLocalization.staff_received;
        StaffReportData[] rows = [.. StaffReports.InThrees(basement, model.staffs)];
        // Matches exactly one row with exactly one person. Two people in a row, or a second row,
        // give null, which hides the welcome and shows the list.
        View.Welcome(rows is [{ Staffs: [var onlyOne] }] ? onlyOne : null);
        View.FitRows(rows.Length);
        View.StaffScrollView.LoadData([.. rows]);
        View.ShowProgress(!IsBaseOpen, basement.GetAllStaff().Count, BaseLock.StaffNeeded);
        if (_isOpened) View.ForceAppear();
        else View.ShowCardAppear();
    }

    void AnnounceBase()
    {
        int count = basement.GetAllStaff().Count;
        if (count < BaseLock.StaffNeeded) return;
        screenManager.OpenScreen<NotifyConfirmPresenter, NotifyModel>(new NotifyModel
        {
            content = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.unlocked_base, count, BaseLock.StaffNeeded),
            confirmText = ScriptLocalization.confirm,
            confirmAction = GoHome,
            isTut = true,
        });
    }

    void AnnounceRank() =>
        screenManager.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(RankUpNotify.Of(player.GetPlayerLevel(), GoHome));

    void GoHome()
    {
        // The model can bring its own way home; without one the Home scene is loaded.
        if (Model?.goHome is { } go) go();
        else director.LoadInnerLoadingScene(SceneNames.Home);
    }
}

public sealed class PopupStaffReceiveCWView : StaffReportsCWView
{
    /// <summary>Seconds before the first card and after each.</summary>
    const float CardTime = 0.1f;

    /// <summary>Canvas units, and how many the window has room for.</summary>
    const float RowHeight = 354;
    const int MostRows = 2;

    [Setting("In place of the cards when only one has come.")] StaffWelcome _welcome;
    [Setting("Holds the way to the open base.")] UIRect _progress;
    [Setting] Bar _progressBar;
    [Setting] TextWidget _countStaffTMP;

    /// <summary>
    /// The number of rows the window is sized for now, from which FitRows works out the difference.
    /// </summary>
    int _rows = MostRows;

    IReadOnlyList<StaffReportInfoView> Cards => Object.GetAllBelow<StaffReportInfoView>();

    public void Welcome(StaffRecord? onlyOne)
    {
        _welcome.Show(onlyOne);
        StaffScrollView.Object.SetActive(onlyOne is null);
    }

    /// <summary>A few people do not stand in an empty hall.</summary>
    public void FitRows(int rows)
    {
        // No rows count as one, and five count as two. Going from two rows to one adds (1 - 2) *
        // 354 = -354 to both heights; a second call with one row adds 0, so binding again does not
        // shrink the window further.
        rows = Math.Clamp(rows, 1, MostRows);
        var more = new Vector2(0, (rows - _rows) * RowHeight);
        _rows = rows;
        RectTransform.Size += more;
        ((UIRect)StaffScrollView.Transform).Size += more;
    }

    public void ShowProgress(bool isShown, int count, int needed)
    {
        _progress.Object.SetActive(isShown);
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0.
        _progressBar.Value = (float)count / needed;
        _countStaffTMP.Text = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.base_unlock_progress, count, needed);
    }

    public void ShowCardAppear() => StartRoutine(Appear());

    public void ForceAppear()
    {
        foreach (var card in Cards) card.ForceAppearCard();
    }

    IEnumerator<Wait> Appear()
    {
        yield return Wait.RealSeconds(CardTime);
        // Cards searches anew at each use, so the result is kept and both loops go over the same
        // set. The cards are hidden together before the first one drops in.
        var cards = Cards;
        foreach (var card in cards) card.HideCard();
        foreach (var card in cards)
        {
            card.AppearCard();
            AudioManager.Play2DSfx("ui_open_card");
            yield return Wait.RealSeconds(CardTime);
        }
    }
}
