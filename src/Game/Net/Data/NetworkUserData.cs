using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Data;

/// <summary>Everything that the player owns and has done.</summary>
public sealed class NetworkUserData
{
    [JsonPropertyName("r1")] public NetworkResourceData? Resrc;
    [JsonPropertyName("p")] public NetworkPlayerData? Player;
    [JsonPropertyName("i")] public NetworkInventoryData? Inv;
    [JsonPropertyName("l")] public NetworkLevelData? Lvl;
    [JsonPropertyName("t1")] public NetworkTutorialData? Tut;
    [JsonPropertyName("s")] public NetworkShopData? Shop;
    [JsonPropertyName("t2")] public NetworkTimeData? Time;
    [JsonPropertyName("r2")] public NetworkRewardData? Rw;
    [JsonPropertyName("m")] public NetworkMixData? Mix;
    [JsonPropertyName("m2")] public NetworkMissionData? Mission;
    [JsonPropertyName("g")] public NetworkGachaData? Gacha;
    [JsonPropertyName("t3")] public NetworkTasksData? TasksData;
    [JsonPropertyName("b")] public NetworkBattlePassData? BattlePass;

    public static NetworkUserData From(UserData local) => new()
    {
        Resrc = NetworkResourceData.From(local.Resource),
        Player = NetworkPlayerData.From(local.Player),
        Inv = NetworkInventoryData.From(local.Inventory),
        Lvl = NetworkLevelData.From(local.Level),
        Tut = NetworkTutorialData.From(local.Tutorial),
        Shop = NetworkShopData.From(local.Shop),
        Time = NetworkTimeData.From(local.Time),
        Rw = NetworkRewardData.From(local.Reward),
        Mix = NetworkMixData.From(local.Mix),
        Mission = NetworkMissionData.From(local.Mission),
        Gacha = NetworkGachaData.From(local.Gacha),
        TasksData = NetworkTasksData.From(local.TasksData),
        BattlePass = NetworkBattlePassData.From(local.BattlePass),
    };

    /// <summary>Missing blocks are left to the validation, but for those that a new player does not begin with empty.</summary>
    public UserData ToLocal() => new()
    {
        Resource = Resrc?.ToLocal() ?? New<ResourceData>(),
        Player = Player?.ToLocal()!,
        Inventory = Inv?.ToLocal()!,
        Level = Lvl?.ToLocal()!,
        Tutorial = Tut?.ToLocal()!,
        Shop = Shop?.ToLocal()!,
        Time = Time?.ToLocal()!,
        Reward = Rw?.ToLocal()!,
        Mix = Mix?.ToLocal()!,
        Mission = Mission?.ToLocal()!,
        Gacha = Gacha?.ToLocal() ?? New<GachaData>(),
        TasksData = TasksData?.ToLocal()!,
        BattlePass = BattlePass?.ToLocal()!,
    };

    static T New<T>() where T : IData, new()
    {
        var data = new T();
        data.Init();
        return data;
    }
}

public sealed class NetworkPlayerData
{
    [JsonPropertyName("g")] public NetworkVehicleSlot?[]? Garage;

    public static NetworkPlayerData From(PlayerData.Records.PlayerData local) => new() { Garage = Array.ConvertAll(local.Garage, NetworkVehicleSlot.From) };

    public PlayerData.Records.PlayerData ToLocal() => new() { Garage = Garage is null ? null! : Array.ConvertAll(Garage, slot => slot?.ToLocal()!) };
}

/// <summary>A place in the squad. The numbers are map ids, -1 for none.</summary>
public sealed class NetworkVehicleSlot
{
    [JsonPropertyName("v")] public int VhcMID;
    [JsonPropertyName("w")] public int WpMID;
    [JsonPropertyName("d")] public int DrnMID;
    [JsonPropertyName("m")] public List<int>? ModMapIDs;
    [JsonPropertyName("a")] public List<int>? AtchMIDs;
    [JsonPropertyName("s")] public int SkinID;
    [JsonPropertyName("u")] public bool Unlock;

    public static NetworkVehicleSlot From(VehicleSlot local) => new()
    {
        VhcMID = local.VehicleMapID,
        WpMID = local.WeaponMapID,
        DrnMID = local.DroneMapID,
        ModMapIDs = local.ModMapIDs.Copy(),
        AtchMIDs = local.AttachmentMapIDs.Copy(),
        SkinID = local.SkinID,
        Unlock = local.IsUnlock,
    };

    public VehicleSlot ToLocal() => new()
    {
        VehicleMapID = VhcMID,
        WeaponMapID = WpMID,
        DroneMapID = DrnMID,
        ModMapIDs = ModMapIDs.Copy() ?? [],
        AttachmentMapIDs = AtchMIDs.Copy() ?? [],
        SkinID = SkinID,
        IsUnlock = Unlock,
    };
}
