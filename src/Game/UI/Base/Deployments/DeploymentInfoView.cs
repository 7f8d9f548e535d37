/*
 * Draws one deployment row and keeps it in step with its record while the staff are away. UpdateUI
 * writes the fixed facts and starts the timer, and RefreshLook then lays the current state over
 * them. When the timer ends, OnBack completes the record, redraws the row and signals
 * BarrackPresenter to update its buttons. The row stores no state itself but looks the record up
 * by id.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A deployment in the list of the day. A tap chooses it, and fetches the staff who are back.</summary>
public sealed class DeploymentInfoView : ChoiceItemView<DataDeployment>
{
    const string ClockIcon = "clock", BackIcon = "arrow-right";

    [Setting] TextWidget _nameText;
    [Setting] RankPlate _difficultyText;
    [Setting] Image _placeImage;
    [Setting("How long it lasts, or that it is over.")] TextWidget _timeText;
    [Setting("Beside that text.")] Image _timeIcon;
    [Setting("Holds both; hidden while the time runs.")] UIRect _time;
    [Setting("Runs while the staff are away.")] TimeFiller _timeFiller;
    [Setting("Marks staff who are back.")] UIRect _redDot;
    [Setting("How the row looks while it is on offer, under way and over.", Names = "Style")] string[] _stateSprites = [];

    [Setting("How one on offer looks once nobody can be sent today any more.", Names = "Style")] string? _spentSprite;

    [Setting("Pictures of the places, in the order of the table.", Names = "Icon")] string[] _placePictures = [];

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly IScreenManager _screenManager;

    /// <summary>
    /// One object is reused for each firing, so a listener must not keep it.
    /// </summary>
    readonly DeploymentChangeStateSignal _stateSignal = new();

    DeploymentRecord? Record => _basementRecordManager.GetBarrackRecord().GetListDeployment().Find(record => record.ID == _data.id);

    public override void UpdateUI()
    {
        var row = _basementRecordManager.GetDetailDeploymentData(_data.typeId);
        _nameText.Text = LocalizationManager.GetTranslation(row.MissionName);
        // Types beyond the last picture share it: with 5 pictures, type 7 shows index 4. At least
        // one picture is needed.
        _placeImage.Icon = _placePictures[Math.Min(_data.typeId, _placePictures.Length - 1)];
        _difficultyText.Show((RankType)row.Rank);
        _timeText.Text = TimeFiller.TextOf(row.TimeReq);
        _timeFiller.Setup(row.TimeReq, OnBack);
        _timeFiller.UpdateFill(-1);
        // The end is the start time plus the duration, so a row drawn midway shows the time that
        // is really left.
        if (Record is { State: DeploymentState.PROCESSING } record) _timeFiller.StartCountDown(record.StartTime + row.TimeReq);
        // Must come last, as it replaces the duration text with the word for complete when the
        // staff are back.
        RefreshLook();
    }

    protected override void Choose()
    {
        // Selects first, so the details behind the report already belong to this deployment.
        _signalBus.Fire(new SelectDeploymentSignal { data = _data });
        if (Record is { State: DeploymentState.COMPLETE } record)
            _screenManager.OpenScreen<DeploymentReportPresenter, ReportModel>(new ReportModel { Record = [record] });
    }

    void OnBack()
    {
        // The state must change before RefreshLook reads it, or the row would still look under
        // way.
        _basementRecordManager.CompleteFinishedDeployments();
        RefreshLook();
        _stateSignal.deploymentID = _data.id;
        _signalBus.Fire(_stateSignal);
    }

    void RefreshLook()
    {
        // A record that has left the list keeps the row's last look.
        if (Record is not { } record) return;
        bool isBack = record.State == DeploymentState.COMPLETE;
        bool isSpent = record.State == DeploymentState.PENDING && !_basementRecordManager.IsEnoughDeploymentCanDoLeft();
        // Styles are picked by the number of the state, so _stateSprites needs an entry for each
        // state in the order of the enum. The spent style replaces only the pending one, and only
        // if it is set.
        Button.Style = isSpent && _spentSprite is not null ? _spentSprite : _stateSprites[(int)record.State];
        _time.Object.SetActive(record.State != DeploymentState.PROCESSING);
        _timeIcon.Icon = isBack ? BackIcon : ClockIcon;
        if (isBack) _timeText.Text = ScriptLocalization.complete;
        _redDot.Object.SetActive(isBack);
    }
}

/// <summary>A row of them.</summary>
public sealed class DeploymentCellView : GenericEnhanceCellView<DataDeployment>;
