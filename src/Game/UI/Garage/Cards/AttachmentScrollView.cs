using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Garage.Cards;

/// <summary>The rack of a vehicle. A fitted attachment is as long as the room that it takes.</summary>
public sealed class AttachmentScrollView : DataScrollView
{
    [Setting(Required = true)] ListCell cellViewPrefab = null!;
    [Setting("Length of a place in canvas units.")] float _placeSize = 196;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;

    /// <summary>Lets an attachment drop into its place.</summary>
    public void Celebrate(int mapID)
    {
        foreach (var cell in scroller.Cells)
            if (cell is AttachmentItemInSlot { Data: { } data } place && data.MapID == mapID) place.Celebrate();
    }

    /// <summary>The first of its places stands for all that an attachment takes.</summary>
    protected override float SizeOf(Data item)
    {
        if (item is not ItemData place) return 0;
        if (place.id < 0) return place.MapID < 0 ? _placeSize : 0;
        int level = _userRecordManager.GetAttachmentItemByMapID(place.MapID)?.Level ?? 0;
        return _playerAttachmentBlueprint[place.id].GetLevelRecord(level).Slot * _placeSize;
    }

    protected override ListCell? TemplateOf(Data item) => SizeOf(item) > 0 ? cellViewPrefab : null;
}
