/*
 * Draws one reward slot of a battle pass level and handles taps on it. SetData picks the picture,
 * amount and name for its track, then UpdateUI shows whether the reward is taken, ready or locked.
 * A tap goes to PassRewards.Claim: if something comes back it is presented and a signal updates
 * the red dot in BattlePassPresenter, and if nothing comes back Explain opens a bubble. The bubble
 * can lead on to the popups that sell the pass or levels.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The reward of a level on one of the two tracks. A tap takes it, or tells what it needs.</summary>
public sealed class RewardBPInfo : Component
{
    /// <summary>From this share of the screen's height on, the explanation opens below.</summary>
    const float TopOfScreen = 0.75f;

    /// <summary>How much larger the picture of a thing is than that of what comes in amounts.</summary>
    const float ThingScale = 1.5f;

    /// <summary>The same for a drone, whose picture has much air around it.</summary>
    const float DroneScale = 1.9f;

    [Setting("Its track.")] BattlePassRewardType _type;
    [Setting] Button _receiveBtn;
    [Setting] Image _itemIcon;
    [Setting("Around the sign of what comes in amounts.")] Rim _signOutline;
    [Setting] TextWidget _quantityTMP;
    [Setting("Of a thing; what comes in amounts shows none.")] TextWidget _nameTMP;
    [Setting] UIRect _doneMarker;
    [Setting] UIRect _lockMarker;
    [Setting("Shown while it can be taken.")] UIRect[] _claimableGroup = [];
    [Setting("Of the button before it can be taken.", Names = "Style")] string _aheadLook = "passSlot";
    [Setting("The same for a thing.", Names = "Style")] string _thingLook = "passSlotThing";
    [Setting("Of the button while it can be taken.", Names = "Style")] string _readyLook = "passReady";
    [Setting("Of the button afterwards.", Names = "Style")] string _takenLook = "passTaken";

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly PlayerBattlePassBlueprint _passes;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly ReceiveResourceManager _receiver;
    [Inject] readonly PassRewards _rewards;
    [Inject] readonly IScreenManager _screens;

    /// <summary>
    /// Handed to the popups opened from this slot, so they work on the pass that SetData last set.
    /// </summary>
    readonly BattlePassModel _model = new();
    ResourceRecord _record;
    int _level;
    bool _isThing;

    int Pass => _model.battlePassID;

    bool IsPremium => _player.IsUpgradeBattlePass(Pass);

    public void SetData(int battlePassID, int level)
    {
        (_model.battlePassID, _level) = (battlePassID, level);
        if (_passes.GetRewardsAtLevel(battlePassID, _type, level) is not [var first, ..] rewards) return;
        // The first record stands for the whole reward in the slot; the others count only for
        // staff.
        _record = first;
        _itemIcon.Icon = _icons.GetResourceIcon(first);
        // Staff come as one record per person, so three records read x3, while other rewards show
        // their own amount.
        _quantityTMP.Write(first.Type == ResourceType.Staff ? rewards.Length : first.Amount, "x");
        _isThing = first.Type is ResourceType.Vehicle or ResourceType.Drone or ResourceType.Attachment or ResourceType.WeaponMod;
        _itemIcon.Rect.LocalScale = new(first.Type == ResourceType.Drone ? DroneScale : _isThing ? ThingScale : 1);
        // The rim belongs to the signs of amounts. A thing has none and shows its name instead.
        _itemIcon.Outline = _isThing ? null : _signOutline;
        _nameTMP.Object.SetActive(_isThing);
        if (_isThing) _nameTMP.Text = _icons.GetResourceName(first.Type, first.ItemID) ?? "";
        UpdateUI();
    }

    public void UpdateUI()
    {
        bool isTaken = _player.IsReceivedReward(_type, Pass, _level), isReady = _player.CanReceiveReward(_type, Pass, _level);
        // The order matters: taken wins over ready, and the look for things applies only while the
        // reward is neither.
        _receiveBtn.Style = isTaken ? _takenLook : isReady ? _readyLook : _isThing ? _thingLook : _aheadLook;
        _itemIcon.Rect.Alpha = isTaken ? 0.45f : 1;
        _doneMarker.Object.SetActive(isTaken);
        // Mark and lock exclude each other, and a reward that can be claimed shows neither.
        _lockMarker.Object.SetActive(!isTaken && !isReady);
        foreach (var node in _claimableGroup) node.Object.SetActive(isReady);
    }

    protected override void OnCreated() => _receiveBtn.OnClick.Add(ClaimReward);

    void ClaimReward()
    {
        // Claim also returns nothing before the season starts, and Explain would then offer
        // reasons that do not fit, so this case is answered first.
        if (!_passes.IsStarted(Pass))
        {
            ToastManager.Warn(ScriptLocalization.battle_pass_not_start);
            return;
        }
        // Must be asked before Claim, which adds the vehicle to the player; afterwards a new one
        // could not be told from one he already had.
        bool isOwned = _record.Type == ResourceType.Vehicle && _player.IsVehicleInInventory(_record.ItemID);
        var claimed = _rewards.Claim(Pass, _type, _level);
        if (claimed.Length == 0)
        {
            Explain();
            return;
        }
        // Staff are shown as a group, while a single reward is shown starting from the place of
        // its icon.
        if (claimed[0].Type == ResourceType.Staff) _receiver.ShowReceive(claimed);
        else _receiver.ShowReceive(claimed[0], new Vector3(_itemIcon.Rect.Centre, 0), isOwned);
        UpdateUI();
        // Fired after the claim is recorded, because BattlePassPresenter asks the record whether
        // anything is left to claim.
        _signalBus.Fire<ClaimBattlePassReward>();
    }

    /// <summary>Why it cannot be taken, with the way to it where there is one.</summary>
    void Explain()
    {
        // Taken comes first, or a claimed reward would offer a purchase. With the pass owned, what
        // remains is a level not yet reached, so levels are offered on both tracks. Without it,
        // the premium track offers the pass, and the common one only names the level: 7 in the
        // data reads 8.
        if (_player.IsReceivedReward(_type, Pass, _level)) Show(null, "", ScriptLocalization.reward_claimed);
        else if (IsPremium) Show(OpenPurchaseLevel, ScriptLocalization.purchase_level, "");
        else if (_type == BattlePassRewardType.Premium) Show(OpenPurchaseBp, ScriptLocalization.get_pass, "");
        else Show(null, "", World.Texts.Format("reach_to_receive_x", _level + 1));
    }

    void Show(Action? purchase, string button, string status)
    {
        if (BubbleTooltip.Exists) BubbleTooltip.Instance.ShowTooltipBattlePassReward(_itemIcon.Rect, _record, purchase, button, status, TopOfScreen);
    }

    void OpenPurchaseLevel() => _screens.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(_model);

    void OpenPurchaseBp() => _screens.OpenScreen<PurchaseBattlePassPresenter, BattlePassModel>(_model);
}
