/*
 * Makes a pickup that offers its reward several times. OnStep adds up how long the player stays in
 * range and calls Receive when the time is full; his first step into range also opens the box and
 * scatters coins through a signal. TakeEffect opens the ad screen with the reward drawn in
 * OnEnabled, and DeSpawn uses up one offer and starts a pause.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A box that scatters coins as the squad comes near. Whoever stays beside it is offered more, for an ad.</summary>
public sealed class AdsPowerUpItem : AItem
{
    /// <summary>Coins that it scatters.</summary>
    const int FewestCoins = 8, UsualCoins = 10, MostCoins = 14;

    /// <summary>Seconds from one offer to the next.</summary>
    const float Pause = 3;

    [Setting("Offers that it makes.")] int _threshold = 3;
    [Setting("Seconds that the squad has to stay.")] float _holdTimer = 0.3f;
    [Setting("World units from which the ring is seen.")] float _bubbleShowRange = 10;
    [Setting("The ring in which the squad has to stay, one world unit wide.")] Transform _holdObject;
    [Setting("Fills the ring meanwhile.")] Transform _holdFill;
    [Setting] SceneObject _boxClosedObject, _boxOpenedObject;
    [Inject] readonly InGameAdsBlueprint _inGameAdsBlueprint;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SignalBus _signalBus;

    InGameAdsRecord? _adsRewardRecord;
    int _indexRewardRecord, _counter;
    float _inRangeTimer, _actualRange, _rest;
    bool _isBoxOpened;

    public override void SetCustomCollectible(float newCollectible)
    {
        base.SetCustomCollectible(newCollectible);
        if (newCollectible > 0) _actualRange = newCollectible;
    }

    public override void TakeEffect()
    {
        if (_adsRewardRecord is not { } record) return;
        AudioManager.Play2DSfx("ui_powerup_select");
        _screenManager.OpenScreen<UIPopupAdsInGame, AdsInGameModel>(new AdsInGameModel { AdsRewardRecord = record, IndexRewardRecord = _indexRewardRecord });
    }

    public override void DeSpawn()
    {
        // With a threshold of 3 the first two calls only start the pause, and the third goes on to
        // the base and removes the item.
        _counter--;
        _rest = Pause;
        if (_counter <= 0) base.DeSpawn();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _adsRewardRecord = _inGameAdsBlueprint.GetRewardRecordAtLevelAccount(_userRecordManager.GetPlayerLevel());
        // Drawn once, weighted by RewardRatio, so repeated offers show the same reward until the
        // item is enabled again.
        _indexRewardRecord = _adsRewardRecord is { } record ? World.Random.Weighted(record.RewardRatio) : 0;
        _counter = _threshold;
        _actualRange = PlayerItemReceiver.Range;
        _rest = 1;
        _inRangeTimer = 0;
        _isBoxOpened = false;
        _boxClosedObject.Show();
        _boxOpenedObject.Hide();
    }

    protected override void OnStep()
    {
        if (IsWaiting) return;
        _rest = MathF.Max(0, _rest - GameTime.StepLength);
        float distance = Vector3.Distance(Transform.Position, _player.Transform.Position) - GameServices.PlayerSize;
        ShowRing(distance <= _bubbleShowRange && _rest <= 0);
        if (_rest > 0) return;
        if (!_isBoxOpened && distance <= _actualRange) OpenBox();
        // Stepping out drains the timer as fast as it filled instead of clearing it, so a short
        // slip out of the ring costs little.
        _inRangeTimer = distance <= _actualRange ? _inRangeTimer + GameTime.StepLength : MathF.Max(0, _inRangeTimer - GameTime.StepLength);
        if (_inRangeTimer < _holdTimer) return;
        _inRangeTimer = 0;
        Receive();
    }

    void ShowRing(bool isOn)
    {
        _holdObject.Object.SetActive(isOn);
        // The ring is one unit wide, so its scale is the diameter: a range of 2 and a player size
        // of 0.5 give 5.
        _holdObject.LocalScale = new Vector3(2 * (_actualRange + GameServices.PlayerSize));
        _holdFill.LocalScale = new Vector3(MathF.Max(0.01f, _inRangeTimer / _holdTimer));
    }

    void OpenBox()
    {
        _isBoxOpened = true;
        ScatterCoins();
        _boxClosedObject.Transform.PunchScale(new Vector3(0.2f, 0.4f, 0), 0.2f, vibrato: 1).OnComplete(ShowOpened);
    }

    void ShowOpened()
    {
        _boxClosedObject.Hide();
        _boxOpenedObject.Show();
    }

    void ScatterCoins()
    {
        int worth = (int)(_adsRewardRecord?.PickupReward.Amount ?? 0);
        // The upper bound follows the worth between 10 and 14: a worth of 12 gives 12, one of 50
        // stops at 14.
        int count = World.Random.Range(FewestCoins, Math.Max(UsualCoins, Math.Min(worth, MostCoins)) + 1);
        // A worth of 50 in 12 coins gives 4 each and leaves 2 over, if the coin maximum allows 4.
        // A worth of 5 in 8 coins still gives 1 each, and the Max below keeps the rest at 0
        // instead of -3.
        int value = Math.Clamp(worth / count, 1, GameServices.MAX_COIN_VALUE);
        int rest = Math.Max(0, worth - count * value);
        _signalBus.Fire(new SpawnCoinSignal { CoinAmount = count, ValuePerCoin = value, LeftOver = rest, SpawnPosition = Transform.Position });
    }
}
