using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A map of supplements. A node opens once those that lead to it are bought.</summary>
public sealed class MapSupplementNodeView : NodeBaseUIManager
{
    [Setting("Looks of the lines.")] NodeItemSO _nodeItemSo;

    public void ShowMap(FacilityType facility)
    {
        foreach (var node in NodesBaseUI.OfType<SupplementNodeUI>())
            if (_basementRecordManager.GetSupplementData(node.NodeID) is { } row) node.Setup(facility, row, GetOutgoingLines(node.NodeID), _nodeItemSo);
        _basementRecordManager.ScanUnlockableSupplementItem(facility);
        foreach (var node in NodesBaseUI.OfType<SupplementNodeUI>()) node.Refresh();
    }
}
