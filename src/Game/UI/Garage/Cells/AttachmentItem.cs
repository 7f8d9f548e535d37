/*
 * Draws one owned attachment in the list, with its rank, the sign of its perk and the perk's text,
 * all looked up by the map ID in the data. Choosing it only fires a signal with that ID; the cell
 * changes nothing in the squad itself. Inspecting it clears its mark as new in the player's
 * record.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>An attachment. It has no menu: the card above the list fits it.</summary>
public sealed class AttachmentItem : BaseItem
{
    const int MostRanks = 5;

    [Setting("The sign of what it adds.")] Image _sign;
    [Setting("What it adds.")] TextWidget _valueTMP;

    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;
    [Inject] readonly AttachmentSO _attachmentSo;
    [Inject] readonly IconRollStatSO _rollStatSo;
    [Inject] readonly ItemBGSO _itemBG;

    protected override void Show(ItemData data)
    {
        if (_userRecordManager.GetAttachmentItemByMapID(data.MapID) is not { } attachment) return;
        var row = _playerAttachmentBlueprint[attachment.ID];
        var level = row.GetLevelRecord(attachment.Level);
        ShowItem(_attachmentSo.GetItemWithID(attachment.ID), attachment.Level, attachment.IsNew, isLocked: false);
        // The rank of the record counts from 1 and ShowRank counts from 0, so rank 3 is passed as
        // 2. The colours take the rank as it is.
        ShowRank(level.Rank - 1, MostRanks, _itemBG.GetColorAttachmentWithStar(level.Rank), _itemBG.GetAttachmentGroundWithStar(level.Rank));
        _sign.Icon = _rollStatSo.GetItemWithID((int)level.GetPerkStatType());
        _valueTMP.Text = row.GetPerkText(attachment.Level);
    }

    protected override void OnChosen(ItemData data) => _signal.Fire(new ChooseEquipmentSignal { mapID = data.MapID });

    protected override void Inspect(ItemData data)
    {
        // The record is written only while the mark is set.
        if (_userRecordManager.GetAttachmentItemByMapID(data.MapID) is { IsNew: true }) _userRecordManager.SetNewAttachmentInspectedByMapID(data.MapID);
    }

    protected override bool IsKeptByVehicle(ItemData data) => _userRecordManager.GetVehicleItemByConstrainAttachmentMapID(data.MapID) is not null;
}
