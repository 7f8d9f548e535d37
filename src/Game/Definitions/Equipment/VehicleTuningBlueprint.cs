namespace Drellix.Game.Definitions.Equipment;

/// <summary>
/// The tuning map of each vehicle: nodes that the player unlocks along their links and then levels up, from level 0. What
/// asks for a vehicle that does not exist gets an empty answer.
/// </summary>
[BlueprintReader("VehicleTuning"), KeysFromZero]
public sealed class VehicleTuningBlueprint : GenericBlueprintByRow<int, VehicleTuningRecord>
{
    public Node[] GetNodes(int vehicleID) =>
        TryGetValue(vehicleID, out var vehicle)
            ? [.. vehicle.TuningCollection.Select(node => new Node(vehicleID, node.NodeID, node.OutgoingNode, node.Rank))]
            : [];

    public bool CheckValidateNodeID(int vehicleID, int nodeID) => TryGetValue(vehicleID, out var vehicle) && vehicle.TuningCollection.ContainsKey(nodeID);

    /// <summary>A level of a node; null when the node does not have so many.</summary>
    public NodeLevelRecord? GetTuningLevel(int vehicleID, int nodeID, int level) =>
        TryGetValue(vehicleID, out var vehicle) && vehicle.TuningCollection[nodeID].Collection.TryGetValue(level, out var record) ? record : null;

    /// <summary>What unlocking these nodes adds, one value for each stat kind.</summary>
    public float[] GetBuffList(int ID, IEnumerable<int> listNode)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        foreach (int node in listNode) AddBuffs(buffs, GetTuningLevel(ID, node, 0), 1);
        return buffs;
    }

    /// <summary>What the nodes of a vehicle give at their levels, one value for each stat kind.</summary>
    public float[] GetBuffList(int ID, IEnumerable<TuningNodeItem> listNode)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        foreach (var node in listNode) AddBuffs(buffs, GetTuningLevel(ID, node.ID, node.Level), 1);
        return buffs;
    }

    /// <summary>What the next level of a node adds, one value for each stat kind.</summary>
    public float[] GetNextBuff(int vehicleID, int nodeID, int level)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        AddBuffs(buffs, GetTuningLevel(vehicleID, nodeID, level + 1), 1);
        AddBuffs(buffs, GetTuningLevel(vehicleID, nodeID, level), -1);
        return buffs;
    }

    /// <summary>What unlocking these nodes adds, one value for each perk kind.</summary>
    public float[] GetPerkStatList(int ID, IEnumerable<int> listNode)
    {
        var perks = new float[GameServices.GetEnumCount<PerkStatType>()];
        foreach (int node in listNode) AddPerks(perks, GetTuningLevel(ID, node, 0));
        return perks;
    }

    /// <summary>What unlocking these nodes adds, as rows to show: stats first, then passives.</summary>
    public List<Data> GetBuffListData(int ID, IEnumerable<int> listNode)
    {
        var passives = new OrderedDictionary<int, SkillNodeData>();
        foreach (int node in listNode) AddPassive(passives, ID, GetTuningLevel(ID, node, 0));
        return [.. RowsOf(GetPerkStatList(ID, listNode)), .. passives.Values];
    }

    /// <summary>What an unlocked node gives now and at its next level, as rows to show: stats first, then passives.</summary>
    public List<Data> GetNextBuff(int ID, TuningNodeItem node)
    {
        var next = GetTuningLevel(ID, node.ID, node.Level + 1);
        var now = PerksOf(GetTuningLevel(ID, node.ID, node.Level));
        var stats = RowsOf(next is null ? now : PerksOf(next));
        var passives = new OrderedDictionary<int, SkillNodeData>();
        for (int level = 0; level <= node.Level; level++) AddPassive(passives, ID, GetTuningLevel(ID, node.ID, level));
        if (next is not null)
        {
            foreach (var row in stats) row.value = $"{Format(now[row.index])} >> <color=#{GameServices.INCREASE_COLOR_CODE}>{row.value}</color>";
            if (next.PassiveID >= 0)
            {
                var passive = FindPassive(passives, ID, next.PassiveID);
                passive.nextLv = passive.currentLv + 1;
            }
        }
        return [.. stats, .. passives.Values];
    }

    static void AddBuffs(float[] buffs, NodeLevelRecord? level, int sign)
    {
        if (level is null) return;
        foreach (var bonus in level.NodeData) buffs[(int)bonus.NodeType] += sign * bonus.Value;
    }

    static float[] PerksOf(NodeLevelRecord? level)
    {
        var perks = new float[GameServices.GetEnumCount<PerkStatType>()];
        AddPerks(perks, level);
        return perks;
    }

    static void AddPerks(float[] perks, NodeLevelRecord? level)
    {
        if (level is null) return;
        foreach (var bonus in level.NodeData)
            if (PerkOf(bonus.NodeType) is { } perk) perks[(int)perk] += bonus.Value;
    }

    static PerkStatType? PerkOf(BuffType buff) => buff switch
    {
        BuffType.Health => PerkStatType.HPPercent,
        BuffType.CritRate => PerkStatType.CritRatePercent,
        BuffType.Attack => PerkStatType.DMGPercent,
        BuffType.Def => PerkStatType.DefPercent,
        BuffType.CritMult => PerkStatType.CritHitMultiPercent,
        BuffType.DefPenetration => PerkStatType.DefPenetrationPercent,
        BuffType.DefPenetrationPower => PerkStatType.DefPenetrationPowerPercent,
        BuffType.VirtualHPIncreaseOnKill => PerkStatType.VirtualHPIncreaseOnKillPercent,
        BuffType.HPRecoveryOnKill => PerkStatType.HPRecoveryOnKillPercent,
        BuffType.CDReduction => PerkStatType.AbilityCDReductionPercent,
        BuffType.AtkIncreaseOnKill => PerkStatType.DMGIncreaseOnKillPercent,
        _ => null,
    };

    static List<DataRollStat> RowsOf(float[] perks) =>
        [.. perks.Select((value, index) => (value, index)).Where(each => each.value != 0)
            .Select(each => new DataRollStat { index = each.index, value = Format(each.value) })];

    static void AddPassive(OrderedDictionary<int, SkillNodeData> passives, int vehicleID, NodeLevelRecord? level)
    {
        if (level is { PassiveID: >= 0 }) FindPassive(passives, vehicleID, level.PassiveID).currentLv++;
    }

    static SkillNodeData FindPassive(OrderedDictionary<int, SkillNodeData> passives, int vehicleID, int passiveID)
    {
        if (!passives.TryGetValue(passiveID, out var passive))
            passives.Add(passiveID, passive = new SkillNodeData { vehicleID = vehicleID, passiveID = passiveID });
        return passive;
    }

    static string Format(float value) => Figures.Number(value, "F1");
}

public sealed class VehicleTuningRecord
{
    public int ID { get; init; }
    public VehicleTuningCollection TuningCollection { get; init; }
}

[KeysFromZero]
public sealed class VehicleTuningCollection : SubBlueprintByRow<int, VehicleTuningNodeRecord>;

public sealed class VehicleTuningNodeRecord
{
    public int NodeID { get; init; }
    [Term]
    public string Name { get; init; }

    /// <summary>The nodes that this one leads to.</summary>
    public int[] OutgoingNode { get; init; }

    public int Rank { get; init; }
    public NodeLevelCollection Collection { get; init; }

    public int GetMaxLevelTuning() => Collection.Count - 1;

    /// <summary>How often the levels up to this one raise a passive.</summary>
    public int GetAmountUnlockedPassiveID(int passiveID, int level) => Collection.Count(each => each.PassiveID == passiveID && each.Level <= level);

    /// <summary>How often the levels above this one raise a passive.</summary>
    public int GetAmountLockedPassiveID(int passiveID, int level) => Collection.Count(each => each.PassiveID == passiveID && each.Level > level);
}

[KeysFromZero]
public sealed class NodeLevelCollection : SubBlueprintByRow<int, NodeLevelRecord>;

public sealed class NodeLevelRecord
{
    public int Level { get; init; }

    /// <summary>The passive of the vehicle that this level raises; negative for none.</summary>
    public int PassiveID { get; init; }

    public TuningNodeData[] NodeData { get; init; }

    /// <summary>Cost of unlocking the node at level 0, of the next level after that.</summary>
    public ResourceRecord[] ResourceRecord { get; init; }
}

/// <summary>The figures that sum up a tuning map on screen.</summary>
public enum TuningNodeType
{
    DPS = 0,
    HP = 1,
    DEF = 2,
}
