namespace Drellix.Game.UI.Battle;

/// <summary>Gives the player the first drone. Then comes the result of the battle.</summary>
[PopupInfo("UIPopupPickupDrone", isCloseWhenTapOutside: false)]
public sealed class UIPopupPickupDronePresenter(
    SignalBus signalBus, IScreenManager screenManager, UserRecordManager userRecord, CampaignPayout payout)
    : BasePopupPresenter<UIPopupPickupDrone>(signalBus)
{
    const int FirstDrone = 0;

    bool _isTaken;

    public override void BindData()
    {
        VibrationManager.VibrateLight();
        Listen<ApplicationPauseSignal>(OnProgramPaused);
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnClaim.OnClick.Add(OnClaim);
    }

    void OnClaim()
    {
        CloseView();
        Take();
        AudioManager.TemporaryStopAll();
        screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }

    /// <summary>Who ends the program here has beaten the boss, and found what it left.</summary>
    void OnProgramPaused(ApplicationPauseSignal signal)
    {
        if (!signal.PauseStatus) return;
        Take();
        payout.Settle();
    }

    void Take()
    {
        if (_isTaken) return;
        _isTaken = true;
        userRecord.AddDroneToInventory(FirstDrone, 0, "level_claimed");
    }
}

public sealed class UIPopupPickupDrone : BaseView
{
    [Setting] Button _btnClaim;

    public Button BtnClaim => _btnClaim;
}
