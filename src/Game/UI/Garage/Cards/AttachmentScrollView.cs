using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The rack of a vehicle. A fitted attachment is as long as the room that it takes.</summary>
public sealed class AttachmentScrollView : DataScrollView
{
    /// <summary>Seconds.</summary>
    const float MoveTime = 0.2f;

    [Setting] ListCell cellViewPrefab;
    [Setting("Least length of a place in canvas units; few places share the whole rack.")] float _placeSize = 196;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerAttachmentBlueprint _playerAttachmentBlueprint;

    /// <summary>Marks an attachment as chosen. If it is fitted here, it comes into view.</summary>
    /// <param name="mapID">-1 for none.</param>
    public void Choose(int mapID)
    {
        Data.Choose(mapID);
        int place = PlaceOf(mapID);
        if (place < 0) return;
        float view = scroller.Offset.X;
        if (scroller.StartOf(place) < view) scroller.JumpToDataIndex(place, seconds: MoveTime);
        else if (scroller.StartOf(place + 1) > view + scroller.Viewport.Width) scroller.JumpToDataIndex(place, 1, 1, seconds: MoveTime);
    }

    float PlaceSize => MathF.Max(_placeSize, scroller.Viewport.Width / Math.Max(1, Data.Count(static item => item is ItemData)));

    /// <summary>Lets an attachment drop into its place.</summary>
    public void Celebrate(int mapID)
    {
        scroller.JumpToDataIndex(PlaceOf(mapID), 1, 1);
        foreach (var cell in scroller.Cells)
            if (cell is AttachmentItemInSlot { Data: { } data } place && data.MapID == mapID) place.Celebrate();
    }

    /// <summary>The first of its places stands for all that an attachment takes.</summary>
    protected override float SizeOf(Data item)
    {
        if (item is not ItemData place) return 0;
        if (place.id < 0) return place.MapID < 0 ? PlaceSize : 0;
        int level = _userRecordManager.GetAttachmentItemByMapID(place.MapID)?.Level ?? 0;
        return _playerAttachmentBlueprint[place.id].GetLevelRecord(level).Slot * PlaceSize;
    }

    protected override ListCell? TemplateOf(Data item) => SizeOf(item) > 0 ? cellViewPrefab : null;

    int PlaceOf(int mapID) => Data.FindIndex(item => item is ItemData { id: >= 0 } fitted && fitted.MapID == mapID);
}
