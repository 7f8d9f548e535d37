namespace Drellix.Game.UI.Base;

/// <summary>A map with the nodes and lines that stand below it.</summary>
public abstract class NodeBaseUIManager : Component
{
    /// <summary>Seconds.</summary>
    const float FocusTime = 0.2f;

    [Inject] protected readonly BasementRecordManager _basementRecordManager;

    public IReadOnlyList<NodeBaseUI> NodesBaseUI => field ??= Object.GetAllBelow<NodeBaseUI>(withInactive: true);

    public IReadOnlyList<LineBaseConnection> Lines => field ??= Object.GetAllBelow<LineBaseConnection>(withInactive: true);

    public NodeBaseUI? GetNodeWithID(int id) => NodesBaseUI.FirstOrDefault(node => node.NodeID == id);

    /// <summary>The lines that begin at a node.</summary>
    public LineBaseConnection[] GetOutgoingLines(int nodeID) => [.. Lines.Where(line => line.From.NodeID == nodeID)];

    /// <summary>Scrolls to a node and taps it.</summary>
    public void FocusNode(int nodeID)
    {
        if (GetNodeWithID(nodeID) is not { } node) return;
        // The pages around a map are no way to a node of it.
        if (Object.GetAbove<Scroll>() is { } scroll and not Pages)
            scroll.MoveToNormal(scroll.NormalPositionOf(node.RectTrans), FocusTime).OnComplete(node.SelfBtn.Click);
        else node.SelfBtn.Click();
    }

    /// <summary>The same with the first improvement of a kind that is still to be had.</summary>
    public void FocusNode(SupplementItemType type)
    {
        var next = _basementRecordManager.GetAllSupplementItemDatas().FirstOrDefault(row => row.TypeID == (int)type && !IsUnlocked(row));
        if (next is not null) FocusNode(next.NodeID);
    }

    /// <summary>A node that was never shown has no record yet.</summary>
    bool IsUnlocked(SupplementItemData row) =>
        _basementRecordManager.GetSupplementItemRecord(row.NodeID, (FacilityType)row.FacilityID) is { State: SupplementItemState.UNLOCKED };
}
