namespace Drellix.Game.UI.Base.Valley;

/// <summary>Lies over the base until enough people have come to fill it, and says so.</summary>
public sealed class BaseLock : Component
{
    /// <summary>People who open the base.</summary>
    public const int StaffNeeded = 20;

    /// <summary>Seconds for which the good news is read.</summary>
    const float OpeningTime = 2.2f;

    [Setting] TextWidget _message = null!;
    [Setting] Bar _progress = null!;
    [Setting] TextWidget _count = null!;
    [Setting] Image _lock = null!;
    [Setting("The lock once it is open.", Names = "Icon")] string _openIcon = "unlock";
    [Setting] Sparks _sparks = null!;
    [Setting("Tells where people come from.")] Button _findBtn = null!;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    bool _isOpening;

    protected override void OnCreated()
    {
        Listen<ChangeTabSignal>(OnChangeTab);
        _findBtn.OnClick.Add(() => _screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = ResourceType.Staff }));
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        if (signal.targetTab != NavigateBtnEnum.Base || _isOpening) return;
        int count = _basementRecordManager.GetAllStaff().Count;
        _progress.Max = StaffNeeded;
        _progress.Value = count;
        _count.Text = string.Format(ScriptLocalization.base_unlock_progress, count, StaffNeeded);
        _message.Text = string.Format(ScriptLocalization.locked_base, count, StaffNeeded);
        _signalBus.Fire(new ChangeStateBasementArea { isHide = true });
        if (count >= StaffNeeded) StartRoutine(Unlock(count));
    }

    /// <summary>Whoever has the people needs no lesson to come in.</summary>
    IEnumerator<Wait> Unlock(int count)
    {
        _isOpening = true;
        _userRecordManager.SetCompleteStep((int)TutorialIndex.StaffManagement);
        _message.Text = string.Format(ScriptLocalization.unlocked_base, count, StaffNeeded);
        _lock.Icon = _openIcon;
        _findBtn.Object.Hide();
        _sparks.Play();
        AudioManager.Play2DSfx("ui_item_unlock");
        yield return Wait.RealSeconds(OpeningTime);
        _signalBus.Fire(new ChangeStateBasementArea { isHide = false });
        NotifyManager.Instance.StartNotify();
        Object.Destroy();
    }
}
