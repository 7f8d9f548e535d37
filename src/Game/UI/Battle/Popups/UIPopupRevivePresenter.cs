using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>Offers to bring a vehicle back when the squad is lost, for an ad or for cash. Who waits too long has lost the battle.</summary>
[PopupInfo("UIPopupRevive", isCloseWhenTapOutside: false)]
public sealed class UIPopupRevivePresenter(
    SignalBus signalBus, UserRecordManager record, PlayerVehicleBlueprint vehicles,
    StaticConfigsBlueprint staticConfigs, GameClientTracker tracker, TimeWrapper time,
    VehicleSO vehicleSo, ClassIconSO classIconSo, IndexDriver indexDriver, Till till)
    : BasePopupPresenter<UIPopupRevive>(signalBus)
{
    const int MostTimes = 3;

    /// <summary>Seconds that it takes to see the offer.</summary>
    const float Glance = 0.4f;

    int _times, _selectedSlot, _cash;

    /// <summary>Seconds left to decide; an ad stops them.</summary>
    int _currentCounter;

    /// <summary>An ad was asked for. It may load for a moment, in which nothing else can be chosen.</summary>
    bool _isWatching;

    /// <summary>Real time from which the player has seen the offer.</summary>
    double _seen;

    /// <summary>The offer comes to lie under fingers that are about to pause or to use a skill.</summary>
    bool IsMeant => !_isWatching && View.World.Input.Taps is { IsAstray: false } taps && taps.Began >= _seen;

    /// <summary>The first slot that was not brought back yet, or -1.</summary>
    public int GetNextSelected => Array.FindIndex(View.Items, static item => !item.IsUsed);

    /// <summary>Also when an ad that lay above it has closed; the choice and its time still stand then.</summary>
    public override void BindData()
    {
        time.PauseFor(this);
        OnSelect(View.Items[_selectedSlot].IsUsed ? GetNextSelected : _selectedSlot);
        _cash = staticConfigs.ReviveCost[Math.Min(_times, staticConfigs.ReviveCost.Length - 1)];
        int options = DrellixConfig.RemoteConfig.GetReviveOptions();
        View.BtnAds.Object.SetActive(options != 1);
        View.BtnCash.Object.SetActive(options != 2 && _cash > 0);
        View.BtnCash.Rect.Grey = record.GetCash() < _cash ? 1 : 0;
        View.TxtCash.Write(_cash);
        VibrationManager.VibrateHeavy();
        _seen = View.World.Time.RealNow + Glance;
        if (_currentCounter <= 0) _currentCounter = View.Duration;
        StartCountdown();
    }

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        View.StopRoutines();
        time.UnpauseFor(this);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnAds.OnClick.Add(OnClickAds);
        View.BtnCash.OnClick.Add(OnClickCash);
        View.BtnGiveUp.OnClick.Add(GiveUp);
        View.Listen<LevelStateChangedSignal>(LeaveToResult);
        for (int slot = 0; slot < View.Items.Length; slot++)
        {
            int id = indexDriver.TryGetMapIDBySlot(slot, ItemType.Car);
            View.Items[slot].Init(slot, id < 0 ? null : vehicles[id], record.GetVehicleItemByMapID(id)?.Level ?? 0, vehicleSo, classIconSo, OnSelect);
        }
        View.ShowChoice();
    }

    void OnSelect(int slot)
    {
        _selectedSlot = slot;
        View.ShowChosen(slot);
    }

    void StartCountdown()
    {
        View.StopRoutines();
        View.StartRoutine(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        for (; ; _currentCounter--)
        {
            View.TxtCountDown.Write(_currentCounter);
            View.CountDownRing.Shown = (float)_currentCounter / View.Duration;
            View.TxtCountDown.Transform.PunchScale(new Vector3(0.25f), 0.3f, vibrato: 1).On(Clock.Real);
            AudioManager.Play2DSfx("count_down");
            if (_currentCounter <= 0) break;
            yield return Wait.RealSeconds(1);
        }
        Lose();
    }

    /// <summary>What was on its way in the frame of the offer may still win the battle.</summary>
    void LeaveToResult()
    {
        if (LevelManager.Instance.State == LevelState.Victory) CloseView();
    }

    void GiveUp()
    {
        if (IsMeant) Lose();
    }

    void Lose()
    {
        CloseView();
        LevelManager.Instance.State = LevelState.Defeat;
    }

    void OnClickAds()
    {
        if (!AdsManager.Instance.IsAdReady)
        {
            ToastManager.Warn(ScriptLocalization.no_ads_available);
            return;
        }
        View.StopRoutines();
        _isWatching = true;
        string where = tracker.IsInMission ? "revive_ad_ms" : "revive_ad";
        AdsManager.Instance.ShowRewardedAd(Revive, OnAdFailed, tracker.CurrentLevel, tracker.CurrentLevelDifficulty, where);
    }

    void OnAdFailed()
    {
        _isWatching = false;
        if (_currentCounter > 0) StartCountdown();
        else Lose();
    }

    void OnClickCash()
    {
        if (!IsMeant) return;
        UIServices.PlaySoundClick();
        var price = new ResourceRecord(ResourceType.Cash, 0, _cash);
        string where = tracker.IsInMission ? "revive_ms" : "revive";
        if (till.Buy([price], where, notEnough: static () => ToastManager.Warn(ScriptLocalization.not_enough_cash))) Revive();
    }

    void Revive()
    {
        _times = Math.Min(_times + 1, MostTimes);
        _currentCounter = 0;
        _isWatching = false;
        int slot = _selectedSlot;
        View.Items[slot].Used();
        CloseView();
        SignalBus.Fire(new PlayerReviveSignal { Slot = slot });
        AudioManager.Play2DSfx("pow_rescue");
    }
}
