/*
 * Pauses the battle to offer one reward for an ad and tells the caller how it ended. BindData
 * takes the reward from the model, Watch starts the ad, and Claim books the reward and lets icons
 * fly. Claim, Decline and a failed ad all end in Finish, which closes the popup and calls back.
 * _isFlyingAnimating blocks the buttons during the flight.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

public sealed class AdsInGameModel
{
    public InGameAdsRecord AdsRewardRecord { get; init; } = null!;

    /// <summary>Which reward of the row.</summary>
    public int IndexRewardRecord { get; init; }

    /// <summary>Hears whether the reward was given.</summary>
    public Action<bool>? CallbackOnClose { get; init; }
}

/// <summary>Offers a reward for an ad in the middle of a battle.</summary>
[PopupInfo("UIPopupAdsInGame", isCloseWhenTapOutside: false)]
public sealed class UIPopupAdsInGame(
    SignalBus signalBus, GameClientTracker tracker, TimeWrapper time, UserRecordManager userRecord, PopUpResourceIconSO largeIcons, ResourceIconSO icons)
    : BasePopupPresenter<UIPopupAdsInGameView, AdsInGameModel>(signalBus)
{
    /// <summary>Seconds.</summary>
    const float FlightTime = 0.8f;

    ResourceRecord _reward;

    /// <summary>The battle rests as long as the offer stands, also below an ad.</summary>
    bool _isOpen, _isFlyingAnimating;

    /// <summary>The battle may end while the view is still loading.</summary>
    public override void OpenView()
    {
        if (!LevelManager.Instance.IsOver) base.OpenView();
    }

    public override bool EscapeAction() => false;

    public override void Dispose()
    {
        // Finish clears _isOpen before it closes the view, so the pause ends only with the offer
        // and not when an ad covers it.
        if (!_isOpen) time.UnpauseFor(this);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnAds.OnClick.Add(Watch);
        View.BtnCancel.OnClick.Add(Decline);
        View.BtnClose.OnClick.Add(Decline);
    }

    protected override void BindData(AdsInGameModel model)
    {
        time.PauseFor(this);
        _isOpen = true;
        _isFlyingAnimating = false;
        // The index must lie within RewardList.
        _reward = model.AdsRewardRecord.RewardList[model.IndexRewardRecord];
        View.AmountText.Text = $"+{_reward.Amount}";
        // The small icon steps in when there is no large entry or it has no image.
        View.ItemIcon.Icon = largeIcons.GetPopUpResourceIconInfo(_reward)?.Image ?? icons.GetResourceIcon(_reward);
    }

    void Watch()
    {
        if (_isFlyingAnimating) return;
        if (AdsManager.Instance.IsAdReady)
            AdsManager.Instance.ShowRewardedAd(Claim, () => Finish(false), tracker.CurrentLevel, tracker.CurrentLevelDifficulty, "powerup_ad");
        else ToastManager.Warn(ScriptLocalization.no_ads_available);
    }

    void Decline()
    {
        if (_isFlyingAnimating) return;
        UIServices.PlaySoundClick();
        Finish(false);
    }

    void Claim()
    {
        // Booked before the flight, so the reward doesn't depend on the animation reaching its
        // end.
        userRecord.AddResource(_reward, "ad_ingame_bonus");
        AudioManager.Play2DSfx("coin_pickup");
        _isFlyingAnimating = true;
        // One icon for each unit, up to the icons at hand: with 5 icons, an amount of 3 sends 3
        // and an amount of 50 sends 5.
        for (int i = 0; i < View.FlyIcons.Length && i < _reward.Amount; i++)
        {
            var icon = View.FlyIcons[i];
            icon.Show(icons.GetResourceIcon(_reward), i);
            icon.SetStartPos(View.ItemIcon.Rect.Centre.At(0));
            icon.SetTarget(View.FlyTarget);
            icon.StartTween();
        }
        // Real time, since the battle is still paused.
        View.Later(Wait.RealSeconds(FlightTime), () => Finish(true));
    }

    void Finish(bool isGiven)
    {
        _isOpen = false;
        _isFlyingAnimating = false;
        CloseView();
        // Called after the popup is closed; a missing model or callback is skipped.
        Model?.CallbackOnClose?.Invoke(isGiven);
    }
}
