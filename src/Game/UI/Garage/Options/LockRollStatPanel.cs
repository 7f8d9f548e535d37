/*
 * Prices and saves the locks that keep chosen options out of the next roll. BindData hands over
 * the item and its options, and RefreshLockOption then draws the rows, whose taps come back as
 * LockOptionSignal. Pending choices live in _lockedStats and are compared by position with
 * _options.CachedStats, so both lists need the same order and length. A new lock only raises the
 * price until SaveLockOption has been confirmed and paid for, while lifting a saved lock asks
 * first and is written at once.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// Locks options, so that the next roll leaves them alone. New locks are paid for when they are saved; unlocking is free and
/// counts at once. Its button in the options does not lead here yet.
/// </summary>
public sealed class LockRollStatPanel : Component, IEnhancePanel
{
    [Setting("Saves.")] Button _confirmLockBtn;
    [Setting] Button _cancelLockBtn;
    [Setting] LockOptionView _mainLockOptionView;
    [Setting] LockOptionView _subLockOptionView;
    [Setting] TextWidget _costLockTMP;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly StaticConfigsBlueprint _staticConfigsBlueprint;

    EnhanceEquipmentPanelPresenter _presenter = null!;
    EquipmentChangeOption _options = null!;
    /// <summary>
    /// SetLockCost works out _changeLockCost again after each change; Fee and the price label only
    /// read it.
    /// </summary>
    int _currentMapID, _changeLockCost;
    ItemType _currentType;

    /// <summary>With the choices that are not saved yet.</summary>
    List<DataRollStat> _lockedStats = [];

    /// <summary>
    /// The whole sum is charged in the resource of the first table entry, so the table must hold at
    /// least one.
    /// </summary>
    ResourceRecord Fee => new() { Type = _staticConfigsBlueprint.OptionLockCost[0].Type, Amount = _changeLockCost };

    /// <summary>
    /// Must run before the other methods, since _presenter and _options are null until then.
    /// </summary>
    public void BindData(EnhanceModel enhanceModel, EnhanceEquipmentPanelPresenter presenter, EquipmentChangeOption equipmentChangeOption)
    {
        (_presenter, _options) = (presenter, equipmentChangeOption);
        (_currentMapID, _currentType) = (enhanceModel.mapId, enhanceModel.itemType);
        _lockedStats = _options.CachedStats;
    }

    public void AddListeners()
    {
        _signalBus.Subscribe<LockOptionSignal>(LockOption);
        _confirmLockBtn.OnClick.Add(SaveLockOption);
        _cancelLockBtn.OnClick.Add(CancelLockOption);
    }

    public void RemoveListeners()
    {
        _signalBus.Unsubscribe<LockOptionSignal>(LockOption);
        // RemoveAll drops every handler of the button, not just the one added in AddListeners.
        _confirmLockBtn.OnClick.RemoveAll();
        _cancelLockBtn.OnClick.RemoveAll();
    }

    public void Refresh()
    {
    }

    /// <summary>Opens the panel on the saved locks.</summary>
    public void RefreshLockOption()
    {
        Object.Show();
        _lockedStats = _options.CachedStats;
        _options.ResetRollStatView();
        SetLockCost();
        _mainLockOptionView.SetInfo(_options.MainStatInfos);
        _subLockOptionView.SetInfo(_options.SubStatInfos);
    }

    void LockOption(LockOptionSignal signal)
    {
        for (int i = 0; i < _lockedStats.Count; i++)
        {
            var option = _lockedStats[i];
            if (option.index != signal.index) continue;
            // Only a lock that is already saved needs the question. A pending one was never paid
            // for and is simply taken back below.
            if (_options.CachedStats[i].isLock && !signal.isLock)
            {
                // The row has already drawn itself as unlocked, so its cancelAction goes along to
                // put the lock back if the player refuses.
                AskToUnlock(option, signal.cancelAction);
                break;
            }
            option.isLock = signal.isLock;
        }
        // Also runs while the question is still open; the price stays as it was then, because
        // option.isLock has not been touched.
        SetLockCost();
    }

    void AskToUnlock(DataRollStat option, Action? cancel) => _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
    {
        title = ScriptLocalization.want_unlock_option,
        hideButtons = false,
        callback = isYes =>
        {
            if (!isYes)
            {
                cancel?.Invoke();
                return;
            }
            // The pending list must drop the lock as well, or SetLockCost could take it for a new
            // one and charge for it.
            option.isLock = false;
            _userRecordManager.SetLockRollStatOf(_currentType, _currentMapID, (PerkStatType)option.index, false);
            _options.ResetRollStatView();
            SetLockCost();
            TellSaved();
        },
    });

    /// <summary>Each lock beyond the saved ones costs the next entry of the table; the last one serves all further.</summary>
    void SetLockCost()
    {
        var fees = _staticConfigsBlueprint.OptionLockCost;
        int saved = _options.CachedStats.Count(option => option.isLock), added = 0;
        _changeLockCost = 0;
        // With two locks saved and two added, the indexes are 1 and 2, so the second and third
        // entries are summed. In a table of three, a third new lock would reach index 3 and is
        // held at 2. The counter added grows only for locks that are new.
        for (int i = 0; i < _lockedStats.Count; i++)
            if (_lockedStats[i].isLock && !_options.CachedStats[i].isLock) _changeLockCost += fees[Math.Clamp(saved - 1 + added++, 0, fees.Length - 1)].Amount;
        int owned = _userRecordManager.GetResourceWithType(Fee.Type, 0);
        _costLockTMP.Text = $"{UIServices.ToIconResource(Fee)} {UIServices.ToTextCompare(owned, _changeLockCost)}";
    }

    void SaveLockOption() => _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
    {
        title = ScriptLocalization.want_save_lock_option_x,
        hideButtons = false,
        callback = isYes =>
        {
            // Fee is read after the player agrees, and Save is handed over as the action to run
            // once the resources have been checked.
            if (isYes) _presenter.CheckResourceToActive([Fee], Save, null, "save_lock_option");
        },
    });

    void Save()
    {
        // Writes locked and unlocked options alike. A negative index stands for no perk and has
        // nothing to be stored under.
        foreach (var option in _lockedStats)
            if (option.index >= 0) _userRecordManager.SetLockRollStatOf(_currentType, _currentMapID, (PerkStatType)option.index, option.isLock);
        _options.ResetRollStatView();
        // Takes the saved options as the new starting point, so that the locks just paid for count
        // as saved in the next price.
        RefreshLockOption();
        TellSaved();
    }

    /// <summary>What was not saved is forgotten.</summary>
    void CancelLockOption() => _options.CloseLockOption();

    static void TellSaved() => ToastManager.Say(ScriptLocalization.saved);
}
