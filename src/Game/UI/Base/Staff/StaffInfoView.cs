/*
 * Runs one staff card, which is given other people as the list moves. What must outlast that lives
 * outside the card: the choice and open flags in DataStaffItem, the marked person in the shared
 * ChosenStaff. A tap on the card doesn't open its options directly but fires ShowInfoStaffSignal,
 * which the cards listen to, so one opens while the others close. Choosing and locking act on the
 * data or the records first and then redraw; a lock also takes the person out of the choice.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A member of staff in the list: looked at, taken into the choice, locked in place.</summary>
public sealed class StaffInfoView : Component
{
    /// <summary>Seconds, and the size from which the options grow.</summary>
    const float OpenTime = 0.1f, OpenScale = 0.9f;

    [Setting("All of the card; hidden where there is nobody.")] StaffPortrait _container;
    [Setting("Marks the card that was chosen last.")] UIRect _hightLightBG;
    [Setting] Button _selfBtn;
    [Setting("Takes the member into the choice, or out.")] Button _selectBtn;
    [Setting] Widget _selectButtonImg;
    [Setting] UIRect _selectedIcon;
    [Setting("Opens with a tap on the card.")] UIRect _dropDownOptions;
    [Setting] Button _lockBtn;
    [Setting] Button _unlockBtn;
    [Setting] UIRect _lockIcon;
    [Setting("Marks who is away.")] UIRect _noSelectImg;
    [Setting("Marks whom the player has not looked at yet.")] UIRect _isNewTagImg;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly StaffRankCoverSO _rankCover;

    /// <summary>
    /// One object of each signal is reused for every firing, so its fields have to be set just
    /// before.
    /// </summary>
    readonly ShowInfoStaffSignal _showInfo = new();
    readonly SelectStaffToListSignal _select = new();
    readonly RemoveStaffFromListSignal _remove = new();
    readonly ChooseItemInListSignal _choose = new();

    DataStaffItem? _data;
    /// <summary>
    /// Looked up from the id in _data; null for an empty place and also for somebody the base no
    /// longer has.
    /// </summary>
    StaffRecord? _detailRecord;

    ChosenStaff Chosen => World.Part<ChosenStaff>();

    public Button GetSelectBtn() => _selectBtn;

    /// <param name="data">Null for an empty place.</param>
    public void InitInfo(DataStaffItem? data)
    {
        _data = data;
        _detailRecord = data is null ? null : _basementRecordManager.GetStaffWithId(data.id);
        _container.Object.SetActive(_detailRecord is not null);
        // The card may have had its options open for another person.
        _dropDownOptions.Object.Hide();
        // An empty card stops here; it is hidden, and the handlers below check for null
        // themselves.
        if (data is null || _detailRecord is not { } staff) return;
        _container.Show(staff);
        _selectButtonImg.Style = _rankCover.GetButtonSprite(staff.Rank);
        _selectedIcon.Object.SetActive(data.isSelectIntoList);
        _isNewTagImg.Object.SetActive(staff.IsNew);
        _noSelectImg.Object.SetActive(staff.State == StaffState.ON_MISSION);
        // Restores the mark when the chosen person scrolls back into view, perhaps on another
        // card.
        _hightLightBG.Object.SetActive(Chosen.Row == data);
        // The options were just closed, so the next tap must count as the first.
        data.isChoose = false;
        // Comes after the selected icon, because it may undo the choice and hide that icon.
        ShowLock(staff.State is not (StaffState.AVAILABLE or StaffState.DEATH));
    }

    protected override void OnCreated()
    {
        _selfBtn.OnClick.Add(OnSelect);
        _selectBtn.OnClick.Add(OnSelectToList);
        _lockBtn.OnClick.Add(LockStaff);
        _unlockBtn.OnClick.Add(UnLockStaff);
        ListenWhileOn<ShowInfoStaffSignal>(OnSelectToShowInfo);
    }

    void OnSelect()
    {
        if (_detailRecord is not { } staff) return;
        if (staff.IsNew)
        {
            // Tells the records, not just the card, so the tag stays away when the card is filled
            // again.
            _basementRecordManager.SetNewStaffInspected(staff.ID);
            _isNewTagImg.Object.Hide();
        }
        _showInfo.data = _data;
        _signalBus.Fire(_showInfo);
        _choose.itemTransform = Transform;
        _signalBus.Fire(_choose);
    }

    /// <summary>The first tap opens the options, the next one closes them; the mark stays until another card is chosen.</summary>
    void OnSelectToShowInfo(ShowInfoStaffSignal signal)
    {
        if (_data is null) return;
        // A signal without data, from a tap beside the cards, belongs to no card: nothing opens,
        // and open options close.
        bool isMine = signal.data?.id == _data.id, opens = isMine && !_data.isChoose;
        // Other cards are reset to false here, so returning to one later opens it with a single
        // tap.
        _data.isChoose = opens;
        // Without data the mark is left as it is; it moves only when a card is tapped.
        if (signal.data is not null) _hightLightBG.Object.SetActive(isMine);
        if (isMine) Chosen.Row = _data;
        // The three states apply together with opens. Somebody away, ill or injured is marked but
        // gets no options.
        if (opens && _detailRecord?.State is StaffState.AVAILABLE or StaffState.LOCK or StaffState.DEATH) ShowDropDown();
        else _dropDownOptions.Object.Hide();
    }

    void ShowDropDown()
    {
        _dropDownOptions.Object.Show();
        // Stops a growth still running from a quick earlier tap, which would fight with the new
        // one over the scale.
        _dropDownOptions.KillTweens();
        _dropDownOptions.LocalScale = new Vector3(OpenScale);
        _dropDownOptions.ScaleTo(1, OpenTime).WithEase(Ease.OutBack).On(Clock.Real);
    }

    void OnSelectToList()
    {
        if (_data is { } data) SetSelected(!data.isSelectIntoList);
    }

    void SetSelected(bool isSelected)
    {
        _data!.isSelectIntoList = isSelected;
        _selectedIcon.Object.SetActive(isSelected);
        // Both signals get the id, though only one of them is fired.
        _select.staffId = _remove.staffId = _data.id;
        if (isSelected) _signalBus.Fire(_select);
        else _signalBus.Fire(_remove);
    }

    void LockStaff() => SetLock(StaffState.LOCK);

    void UnLockStaff() => SetLock(StaffState.AVAILABLE);

    void SetLock(StaffState state)
    {
        // Only these two states may be swapped; otherwise a tap could overwrite a state such as
        // being on a mission.
        if (_detailRecord is not { State: StaffState.AVAILABLE or StaffState.LOCK } staff) return;
        _basementRecordManager.UpdateStaffState(staff.ID, state);
        ShowLock(state == StaffState.LOCK);
    }

    /// <summary>Who is locked, away or ill cannot be chosen.</summary>
    void ShowLock(bool isLocked)
    {
        // Goes through SetSelected, so the list hears of the removal too. It needs _data, which
        // both callers have made sure of.
        if (isLocked && _data!.isSelectIntoList) SetSelected(false);
        _lockIcon.Object.SetActive(isLocked);
        _unlockBtn.Object.SetActive(isLocked);
        _lockBtn.Object.SetActive(!isLocked);
        // The button is disabled as well as its image hidden, so a locked person can't be chosen
        // by a tap on the empty spot.
        _selectBtn.Interactable = !isLocked;
        _selectButtonImg.Object.SetActive(!isLocked);
    }
}
