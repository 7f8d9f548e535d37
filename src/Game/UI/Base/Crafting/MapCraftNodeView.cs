using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>The map of one kind of things. A node opens once all that lead to it were built.</summary>
public sealed class MapCraftNodeView : NodeBaseUIManager
{
    [Setting("What is built here.")] public ItemType Type { get; private set; }
    [Setting("Looks of the lines.")] NodeItemSO _nodeItemSo;

    public void ShowMap()
    {
        var rows = _basementRecordManager.GetCraftItemCollectionWithType(Type);
        _basementRecordManager.UpdateAllRequireNodeID();
        foreach (var node in NodesBaseUI.OfType<CraftNodeUI>())
            if (rows.GetCraftItemData(node.NodeID) is { } row) node.Setup(row, GetOutgoingLines(node.NodeID), _nodeItemSo);
        _basementRecordManager.ScanUnlockableCraftItems();
        foreach (var node in NodesBaseUI.OfType<CraftNodeUI>()) node.Refresh();
    }
}
