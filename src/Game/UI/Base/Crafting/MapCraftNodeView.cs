using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>The map of one kind of things. A node opens once all that lead to it were built.</summary>
public sealed class MapCraftNodeView : NodeBaseUIManager
{
    [Setting("What is built here.")] ItemType _type;
    [Setting("Looks of the lines.")] NodeItemSO _nodeItemSo;

    public ItemType Type => _type;

    public void ShowMap()
    {
        var rows = _basementRecordManager.GetCraftItemCollectionWithType(_type);
        _basementRecordManager.UpdateAllRequireNodeID();
        foreach (var node in NodesBaseUI.OfType<CraftNodeUI>())
            if (rows.GetCraftItemData(node.NodeID) is { } row) node.Setup(row, GetOutgoingLines(node.NodeID), _nodeItemSo);
        _basementRecordManager.ScanUnlockableCraftItems();
        foreach (var node in NodesBaseUI.OfType<CraftNodeUI>()) node.Refresh();
    }
}
