using Drellix.Game.UI.Base.NodeMaps;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Base.Supplements;

/// <summary>A map of supplements. A node opens once those that lead to it are bought.</summary>
public sealed class MapSupplementNodeView : NodeBaseUIManager
{
    [Setting("Looks of the lines.", Required = true)] NodeItemSO _nodeItemSo = null!;

    public void ShowMap(FacilityType facility)
    {
        foreach (var node in NodesBaseUI.OfType<SupplementNodeUI>())
            if (_basementRecordManager.GetSupplementData(node.NodeID) is { } row) node.Setup(facility, row, GetOutgoingLines(node.NodeID), _nodeItemSo);
        _basementRecordManager.ScanUnlockableSupplementItem(facility);
        foreach (var node in NodesBaseUI.OfType<SupplementNodeUI>()) node.Refresh();
    }
}
