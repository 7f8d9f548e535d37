using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// What tuning costs this player. Kits for a stat pay for nodes that raise it, the weakest first; kits for everything pay for
/// the rest.
/// </summary>
public sealed class TuningPrices(UserRecordManager player, VehicleTuningBlueprint tuning, TuningKitSO kits)
{
    /// <summary>Unlocking all these nodes, summed by kind.</summary>
    public ResourceRecord[] GetResourceUnlock(int vehicleID, IEnumerable<int> nodes) =>
        Of(nodes.Select(node => tuning.GetTuningLevel(vehicleID, node, 0)));

    /// <summary>The next level of an unlocked node.</summary>
    public ResourceRecord[] GetResourceUpgrade(int vehicleID, TuningNodeItem node) => Of([tuning.GetTuningLevel(vehicleID, node.ID, node.Level)]);

    ResourceRecord[] Of(IEnumerable<NodeLevelRecord?> levels)
    {
        var given = new Dictionary<int, int>();
        var costs = levels.OfType<NodeLevelRecord>().SelectMany(level => level.ResourceRecord.SelectMany(cost => WithKitsOfStat(cost, level, given)));
        return UIServices.Combine(costs, showAmount: true, forceStaffFirst: false);
    }

    /// <param name="given">Kits that earlier nodes take, by their numbers.</param>
    IEnumerable<ResourceRecord> WithKitsOfStat(ResourceRecord cost, NodeLevelRecord level, Dictionary<int, int> given)
    {
        int open = cost.Amount;
        if (cost is { Type: ResourceType.TuningKit, ItemID: 0 })
        {
            foreach (var kit in kits.Items.Where(kit => kit.Id > 0 && Array.Exists(level.NodeData, bonus => bonus.NodeType == kit.BuffType)))
            {
                int before = given.GetValueOrDefault(kit.Id), taken = Math.Min(open, player.GetTuningKit(kit.Id) - before);
                if (taken <= 0) continue;
                given[kit.Id] = before + taken;
                open -= taken;
                yield return cost with { ItemID = kit.Id, Amount = taken };
            }
        }
        if (open > 0) yield return cost with { Amount = open };
    }
}
