namespace Drellix.Game.UI.Garage.Equipment;

/// <summary>What the garage's screens ask of one kind of equipment. Items are named by their map ids.</summary>
[Coming]
public interface IItemInfo
{
    void SetUserRecord(UserRecordManager userRecordManager);

    void SetStatBlueprint(StatsBlueprint statsBlueprint);

    /// <summary>The table of this kind.</summary>
    void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new();

    int GetCurrentLevel(int mapId);

    int GetMaxLevel(int mapId);

    /// <summary>An option can still be woken.</summary>
    bool AvailableHiddenData(int currentMapID);

    void LimitBreak(int currentMapID);

    bool CheckMaxLimitBreak(int currentMapID);

    bool Strengthening(int currentMapID, bool hasInsurance);

    /// <summary>A term.</summary>
    /// <param name="id">Of drones and guns the key in their table.</param>
    string GetName(int id);

    /// <summary>Its stars, from 0.</summary>
    int GetRank(int id) => 0;

    float GetDPS(int mapID);

    /// <summary>From the worst roll to the best.</summary>
    (float Min, float Max) CalculateDPSRange(int id, int level) => default;

    /// <param name="isDefault">The options that every item of its kind has; else the others.</param>
    List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData);

    /// <summary>The free items of the same kind.</summary>
    List<Data> LoadDataWithID(int mapID, int choosingID);
}
