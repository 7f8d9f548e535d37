/*
 * Draws one node of the tech lab's map from its record and carries out the taps on it. Setup hands
 * over the node, its lines and their look and finds the record; Refresh then redraws what depends
 * on the state. The states go from LOCK to PENDING, CRAFTING and CRAFTED, and fetching the item
 * leads back to PENDING. The popup that OpenInfo shows begins the building, while this class ends
 * it and hands the item over; the two meet in the shared record and in CraftItemSignal.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A thing on the map of the tech lab: locked, to be built, being built, or ready to be fetched.</summary>
public sealed class CraftNodeUI : NodeBaseUI
{
    const string Where = "craft_item";

    [Setting] CraftIconInfo _craftIconInfo;
    [Setting] TextWidget _nameTMP;
    [Setting("What an attachment adds, since its ranks share a name.")] TextWidget _valueTMP;
    [Setting("Shown until the nodes before it were built.")] UIRect _lockIcon;
    [Setting("Runs while it is built.")] TimeFiller _timeFiller;
    [Setting("Shown when it is ready.")] UIRect _completeNotice;
    [Setting("Shown while it can be built for the first time.")] UIRect _pendingFX;
    [Setting] UIRect _notifyObject;
    [Setting("How it looks while it is locked.", Names = "Style")] string _lockedStyle = "";
    [Setting("While it can be built for the first time.", Names = "Style")] string _newStyle = "";
    [Setting("While it is built, and when it was built before.", Names = "Style")] string _knownStyle = "";
    [Setting("When it is ready.", Names = "Style")] string _readyStyle = "";
    [Setting("Opacity of its picture while it is locked.")] float _lockedAlpha = 0.25f;
    [Setting("Opacity of its picture while it is built.")] float _craftingAlpha = 0.5f;

    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;
    [Inject] readonly ReceiveResourceManager _receiver;

    CraftItemNodeData? _data;
    CraftItemRecord _record = null!;
    LineBaseConnection[] _connections = [];
    NodeItemSO _look = null!;

    ItemType Type => (ItemType)_data!.TypeID;

    /// <summary>
    /// Has to run before Refresh can draw anything. The fields are assigned first because Type
    /// reads _data. Only name, picture and perk are drawn here; what depends on the state waits for
    /// Refresh.
    /// </summary>
    public void Setup(CraftItemNodeData data, LineBaseConnection[] lines, NodeItemSO look)
    {
        (_data, _connections, _look) = (data, lines, look);
        _nameTMP.Text = _craftIconInfo.Init(Type, data.ItemID);
        if (Type == ItemType.Attachment) _valueTMP.Text = _attachments[data.ItemID].GetPerkText(0);
        _record = _basementRecordManager.GetCraftItemRecord(data);
        // Lets the red dot appear again after each setup, until the player opens the node's popup.
        _record.IsReveal = false;
    }

    public void Refresh()
    {
        if (_data is null) return;
        var state = _record.State;
        // A fetched item returns its node to PENDING, so the state alone cannot tell a first build
        // from a repeated one.
        bool isNew = state == CraftItemState.PENDING && !_record.IsCraftedBefore;
        SelfBtn.Style = state switch
        {
            CraftItemState.LOCK => _lockedStyle,
            CraftItemState.CRAFTED => _readyStyle,
            _ => isNew ? _newStyle : _knownStyle,
        };
        ((UIRect)_craftIconInfo.Transform).Alpha = state switch
        {
            CraftItemState.LOCK => _lockedAlpha,
            CraftItemState.CRAFTING => _craftingAlpha,
            _ => 1,
        };
        _lockIcon.Object.SetActive(state == CraftItemState.LOCK);
        _completeNotice.Object.SetActive(state == CraftItemState.CRAFTED);
        bool isNamed = state is CraftItemState.LOCK or CraftItemState.PENDING;
        _nameTMP.Object.SetActive(isNamed);
        _valueTMP.Object.SetActive(isNamed && Type == ItemType.Attachment);
        _pendingFX.Object.SetActive(isNew);
        // A finished item shows the dot in any case. A node that can be built shows it only for
        // the first build, while it was not looked at and its requirements are met.
        _notifyObject.Object.SetActive(state == CraftItemState.CRAFTED
            || (isNew && !_record.IsReveal && Requirement.Of(_data).IsMet(_userRecordManager, _basementRecordManager)));
        // The lines depend on whether the item was ever built, not on the present state, so a
        // repeated build does not by itself lock them again.
        foreach (var line in _connections) line.SetState(_record.IsCraftedBefore ? _look.LineVisitedImage : _look.LineLockedImage);
        _timeFiller.Object.Hide();
        if (state != CraftItemState.CRAFTING) return;
        // At last, since a time that is over changes the state at once.
        _timeFiller.Setup(_data.TimeRequired, SetComplete);
        // Counts to a fixed end, not from now: a start at 1000 with 300 required ends at 1300,
        // however late the map is opened.
        _timeFiller.StartCountDown(_record.StartTime + _data.TimeRequired);
    }

    protected override void OnCreated()
    {
        SelfBtn.OnClick.Add(OnClick);
        // The first comes when a popup has begun a build, the second when a node is finished,
        // which can change the nodes after it as well.
        ListenWhileOn<CraftItemSignal>(Refresh);
        ListenWhileOn<RefreshCraftItemUI>(Refresh);
    }

    void OnClick()
    {
        if (_data is null) return;
        // Every other state opens the popup, a locked node too, as the popup lists what must be
        // built first.
        if (_record.State == CraftItemState.CRAFTED) ReceiveCraftItem();
        else OpenInfo();
    }

    void OpenInfo()
    {
        var model = new AbstractInfoCraftItemModel { CraftItemNodeData = _data! };
        // Drones and weapons share the last popup, which tells them apart by the item type.
        var popup = Type switch
        {
            ItemType.Attachment => typeof(InfoAttachmentCraftItemPresenter),
            ItemType.Car => typeof(InfoVehicleCraftItemPresenter),
            _ => typeof(InfoCraftItemPresenter),
        };
        _screenManager.OpenScreen<IScreenPresenter>(popup, model);
        // Whoever looks at it before he can build it is called once he can.
        if (!_notifyObject.Object.IsActive) return;
        // A finished node never gets here, since OnClick fetches it instead; so the dot that is
        // put out is the one of things that can be built.
        _record.IsReveal = true;
        Tell(CraftKind.Of(Type).Ready);
        _notifyObject.Object.Hide();
    }

    void SetComplete()
    {
        // A countdown that ends after the state has moved on must not finish the item once more.
        if (_record.State != CraftItemState.CRAFTING) return;
        using var passage = Meanwhile.Begin();
        _basementRecordManager.SetStateToCraftItem(_record.ID, CraftItemState.CRAFTED);
        // Comes before the signal, because the nodes that redraw on it read these records.
        _basementRecordManager.UpdateOutgoingNodeRecords(_data!);
        _signalBus.Fire<RefreshCraftItemUI>();
    }

    /// <summary>The state changes first, so that a second tap finds nothing to fetch.</summary>
    void ReceiveCraftItem()
    {
        _basementRecordManager.SetStateToCraftItem(_record.ID, CraftItemState.PENDING);
        var built = new ResourceRecord(CraftKind.Of(Type).Resource, _data!.ItemID, 1);
        // It may have come from elsewhere while the lab was at work.
        bool isOwned = Type == ItemType.Car && _userRecordManager.IsVehicleInInventory(built.ItemID);
        // The check for ownership must stay above this call: afterwards the new car itself would
        // be found in the inventory.
        _userRecordManager.AddResource(built, Where);
        AudioManager.Play2DSfx("ui_claim_equip");
        Tell(CraftKind.Of(Type).Completed);
        Refresh();
        // A car that the player had already leads to the compensation; anything else leads to the
        // success popup.
        if (isOwned) _receiver.ShowCompensation(built.ItemID);
        else _screenManager.OpenScreen<CraftSuccessCWPresenter, CraftSuccessModel>(new CraftSuccessModel { Record = built });
    }

    void Tell(Notify dot) => _signalBus.Fire(new RevealItemSignal { itemType = dot });
}
