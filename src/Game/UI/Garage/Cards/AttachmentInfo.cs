/*
 * Shows one slot's rack, its summed bonuses and a card for the chosen attachment. ShowInfoWithSlot
 * comes first: it stores the slot, fills the rack and clears the choice, and ShowInfoWithMapID
 * then fills the card for a choice within that slot. CurrentID and _currentSlot together decide
 * whether the button fits or takes off. A tap on it changes the equipment through _attachmentInfo
 * and fires BackToEquipmentPanel to ask for a reload, or shakes the rack when the attachment is
 * refused.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The rack of a vehicle with what its attachments add up to, and the card of the chosen one, which it fits or takes off.</summary>
public sealed class AttachmentInfo : EquipmentInfo
{
    const int MostRanks = 5;

    /// <summary>Seconds and canvas units that the rack shakes when something does not fit.</summary>
    const float ShakeTime = 0.3f, Shake = 8;

    /// <summary>Seconds in which the vehicle makes room.</summary>
    const float StepTime = 0.3f;

    [Setting("Holds all that is told of the chosen one.")] UIRect _nameObj;
    [Setting("Shown while none is chosen of those that there are.")] UIRect _noneObj;
    [Setting("What it adds.")] TextWidget _inforTMP;
    [Setting("The room that it takes.")] TextWidget _dpsTMP;
    [Setting] Button _equipBtn;
    [Setting("On the button.")] TextWidget _strengtheningTMP;
    [Setting] Button _enhanceBtn;
    [Setting("Room taken, of how much there is.")] TextWidget _textSlot;
    [Setting("The sum of all that is fitted.")] RollStatScrollView _rollStatView;
    [Setting("What is fitted, and the free places.")] AttachmentScrollView _attachmentsView;
    [Setting("All that the player owns.")] EquipmentScrollView? _scrollView;
    [Setting("Shows the vehicle, in the middle while there is no sum beside it.")] UIRect? _vehicle;
    [Setting("How far the sums push the vehicle aside.")] float _aside;

    [Inject] readonly SignalBus _signal;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;
    [Inject] readonly AttachmentSO _attachmentSo;
    [Inject] readonly IconRollStatSO _rollStatSo;

    AttachmentUpgradableItem _attachmentInfo;
    int _currentSlot = -1;

    /// <summary>
    /// Asked anew at each read, from the chosen attachment and the current slot, so its answer
    /// turns around as soon as the equipment changes.
    /// </summary>
    bool IsFitted => _attachmentInfo.CheckAttachmentInSlot(CurrentID, _currentSlot);

    [Inject]
    void Init(EquipmentInfos infos) => _attachmentInfo = infos.MakeAttachments();

    public override void ShowInfoWithSlot(int slot)
    {
        // Stored before the card is filled, because IsFitted reads it to label the button.
        _currentSlot = slot;
        ShowAttachmentsAtSlot(slot);
        // No attachment has the number -1, so this clears the choice left from the slot before.
        ShowInfoWithMapID(-1);
    }

    public override void ShowInfoWithMapID(int mapID)
    {
        CurrentID = mapID;
        _scrollView?.Choose(mapID);
        _attachmentsView.Choose(mapID);
        var owned = _userRecordManager.GetAttachmentItemByMapID(mapID);
        _nameObj.Object.SetActive(owned is not null);
        // The hint needs something to choose from: a player who owns no attachments sees neither
        // the card nor the hint.
        _noneObj.Object.SetActive(owned is null && _userRecordManager.GetAttachments().Count > 0);
        if (owned is null) return;
        var row = _playerAttachmentBlueprint[owned.ID];
        var level = row.GetLevelRecord(owned.Level);
        ShowItem(LocalizationManager.GetTranslation(row.Name), _attachmentSo.GetItemWithID(owned.ID), owned.Level);
        ShowRank(level.Rank, MostRanks);
        _inforTMP.Text = string.Join('\n', row.GetGains(owned.Level).Select(each => $"{each.Gain} <color=mist>{_rollStatSo.NameOf(each.Perk)}</color>"));
        _dpsTMP.Text = World.Texts.Format("slot_x", level.Slot);
        _strengtheningTMP.Text = IsFitted ? ScriptLocalization.unequip : ScriptLocalization.equip;
        _equipBtn.Style = IsFitted ? "danger" : "main";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _equipBtn.OnClick.Add(OnClickEquipBtn);
        _enhanceBtn.OnClick.Add(static () => ToastManager.Say(ScriptLocalization._feature_coming_soon));
    }

    void ShowAttachmentsAtSlot(int slot)
    {
        _textSlot.Text = _attachmentInfo.GetTextSlot(slot);
        var sums = _attachmentInfo.GetRollStatData(slot);
        _rollStatView.LoadData(sums);
        // A slide still under way from the slot before would go on pulling the vehicle towards its
        // old goal.
        _vehicle?.KillTweens();
        _vehicle?.SlideTo(Axis.X, sums.Count > 0 ? _aside : 0, StepTime);
        _attachmentsView.LoadData(_attachmentInfo.GetDataAttachmentsAtSlot(slot));
    }

    void OnClickEquipBtn()
    {
        // Held in a local because listeners of the signal below may change CurrentID before the
        // drop is played.
        int mapID = CurrentID;
        if (mapID < 0) return;
        // Read before the change, since IsFitted gives the opposite answer after it. The branch
        // and the drop at the end both need the old state.
        bool fits = !IsFitted;
        if (fits)
        {
            if (Refusal(mapID) is { } refusal)
            {
                Refuse(refusal);
                return;
            }
            _attachmentInfo.ChangeEquipment(mapID, _currentSlot);
        }
        else _attachmentInfo.RemoveEquipment(mapID, _currentSlot);
        AudioManager.Play2DSfx("ui_equip_attachment");
        _signal.Fire(new BackToEquipmentPanel { mapID = -1, reloadData = true });
        // Follows the signal that asks for a reload, because the rack looks for this mapID among
        // the places it holds at that moment. Taking off leaves nothing to drop.
        if (fits) _attachmentsView.Celebrate(mapID);
    }

    /// <summary>Why the attachment can't be fitted; null when it can.</summary>
    string? Refusal(int mapID)
    {
        // True from this check means that the attachment may go in. The type is tested before the
        // room, so an attachment that fails both is refused for its type.
        if (!_userRecordManager.CheckSameTypeAttachmentAtSlot(mapID, _currentSlot)) return "same_perk_type";
        return _userRecordManager.CheckCapacityToAddAttachmentAtSlot(mapID, _currentSlot) ? null : "not_enough_capacity";
    }

    void Refuse(string term)
    {
        const float Rise = 0.8f, Stay = 0.3f;
        ToastManager.Instance.ShowToast(LocalizationManager.GetTranslation(term), ToastManager.Instance.WarningColor, Rise, Stay);
        // Completing the running shake puts the rack back at rest. Quick taps would otherwise
        // start each new shake from a shifted position and let the rack drift.
        _attachmentsView.Transform.KillTweens(complete: true);
        _attachmentsView.Transform.ShakePosition(ShakeTime, new Vector3(Shake, 0, 0)).On(Clock.Real);
    }
}
