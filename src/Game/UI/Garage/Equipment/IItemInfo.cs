namespace Drellix.Game.UI.Garage;

/// <summary>What the garage's screens ask of one kind of equipment and do with it. Items are named by their map ids.</summary>
public interface IItemInfo
{
    void SetUserRecord(UserRecordManager userRecordManager);

    void SetStatBlueprint(StatsBlueprint statsBlueprint);

    /// <summary>The table of this kind.</summary>
    void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new();

    /// <summary>Empties the place of this kind in a slot of the squad.</summary>
    void RemoveEquipment(int slot);

    bool CheckSwappable(int mapID, int newSlot);

    void ChangeEquipment(int mapId, int slot);

    /// <summary>From 0.</summary>
    int GetCurrentLevel(int mapId);

    int GetMaxLevel(int mapId);

    /// <summary>The price of the next level.</summary>
    ResourceRecord GetResourceUpgrade(int mapId) => default;

    /// <summary>False when there is no higher level.</summary>
    bool Upgrade(int mapId);

    /// <summary>Adds the record of an item to a list.</summary>
    void AddData(List<Data> list, int mapID, int slot, bool isChoose);

    /// <summary>An option can still be woken.</summary>
    bool AvailableHiddenData(int currentMapID) => false;

    void LimitBreak(int currentMapID)
    {
    }

    bool CheckMaxLimitBreak(int currentMapID) => false;

    bool Strengthening(int currentMapID, bool hasInsurance) => false;

    /// <summary>A term.</summary>
    /// <param name="id">Of drones and guns the key in their table, of others the map id.</param>
    string GetName(int id);

    /// <summary>Its stars, from 0.</summary>
    int GetRank(int mapID) => 0;

    float GetDPS(int mapID) => 0;

    /// <summary>From the worst roll to the best.</summary>
    (float Min, float Max) CalculateDPSRange(int id, int level) => default;

    /// <param name="isDefault">The options that every item of its kind has; else the others.</param>
    List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData) => [];

    /// <summary>For the panel of the chosen slot: what it holds comes first.</summary>
    /// <param name="currentMapID">The chosen one; -1 for the first.</param>
    List<Data> LoadData(int currentMapID);

    List<Data> LoadData(SortType sortType, FilterType filterType);

    /// <summary>The free items of the same kind.</summary>
    List<Data> LoadDataWithID(int mapID, int choosingID);
}
