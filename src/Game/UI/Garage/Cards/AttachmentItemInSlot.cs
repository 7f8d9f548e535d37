/*
 * One cell of the rack, which the list fills again and again with different records. SetData moves
 * the cell's subscription from the old record to the new one and draws either the attachment or
 * the free place. A tap only fires a signal with the MapID; the chosen look comes back through the
 * record's selectedChanged.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A fitted attachment in its rack, or a free place.</summary>
public sealed class AttachmentItemInSlot : ListCell
{
    /// <summary>Seconds, and the size from which it drops into its place.</summary>
    const float DropTime = 0.2f, DropScale = 1.25f, FrameWidth = 6;

    [Setting] Button _button;
    [Setting] Image _itemImg;
    [Setting("The sign of what it adds.")] Image _sign;
    [Setting("What it adds.")] TextWidget _nameTMP;
    [Setting("Marks a free place.")] UIRect _emptyObj;

    [Inject] readonly SignalBus _signal;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;
    [Inject] readonly AttachmentSO _attachmentSo;
    [Inject] readonly IconRollStatSO _rollStatSo;
    [Inject] readonly ItemBGSO _itemBgso;

    /// <summary>Null for a free place.</summary>
    public ItemData? Data { get; private set; }

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // Must come before Data is replaced, or the old record would go on marking a cell that now
        // shows something else.
        Data?.selectedChanged -= ShowChosen;
        // A record with a negative id counts as a free place too, so Data stays null for it.
        Data = data[firstIndex] is ItemData { id: >= 0 } fitted ? fitted : null;
        _button.Object.SetActive(Data is not null);
        _emptyObj.Object.SetActive(Data is null);
        if (Data is null || _userRecordManager.GetAttachmentItemByMapID(Data.MapID) is not { } attachment) return;
        Data.selectedChanged += ShowChosen;
        ShowChosen(Data.isChoose);
        var row = _playerAttachmentBlueprint[attachment.ID];
        var level = row.GetLevelRecord(attachment.Level);
        _itemImg.Icon = _attachmentSo.GetItemWithID(attachment.ID);
        _sign.Icon = _rollStatSo.GetItemWithID((int)level.GetPerkStatType());
        _nameTMP.Text = row.GetPerkText(attachment.Level);
        _button.Border = new Rim(_itemBgso.GetColorAttachmentWithStar(level.Rank), FrameWidth);
        _button.Fill = _itemBgso.GetAttachmentGroundWithStar(level.Rank);
    }

    public void Celebrate()
    {
        Transform.KillTweens();
        // Starts at 1.25 and settles at 1 within 0.2 seconds; OutBack carries it slightly below 1
        // before it comes to rest.
        Transform.LocalScale = new Vector3(DropScale);
        Transform.ScaleTo(1, DropTime).On(Clock.Real).WithEase(Ease.OutBack);
    }

    protected override void OnCreated() => _button.OnClick.Add(OnClick_ChooseItem);

    void ShowChosen(bool isChosen) => _button.Chosen = isChosen;

    void OnClick_ChooseItem()
    {
        if (Data is { } data) _signal.Fire(new ChooseEquipmentSignal { mapID = data.MapID });
    }
}
