namespace Drellix.Game.UI.Base.Crafting.Items;

/// <summary>Answers from the tables for an item that nobody has built yet. It is asked only what a preview shows.</summary>
public abstract class CraftPreview : IItemInfo
{
    protected StatsBlueprint Stats { get; private set; } = null!;

    public void SetUserRecord(UserRecordManager userRecordManager)
    {
    }

    public void SetStatBlueprint(StatsBlueprint statsBlueprint) => Stats = statsBlueprint;

    public abstract void SetBlueprint<T>(GenericBlueprintByRow<int, T> blueprint) where T : class, new();

    public int GetCurrentLevel(int mapId) => 1;

    public abstract int GetMaxLevel(int mapId);

    public abstract string GetName(int id);

    public virtual int GetRank(int id) => 0;

    public float GetDPS(int mapID) => 0;

    public virtual (float Min, float Max) CalculateDPSRange(int id, int level) => default;

    public virtual List<DataRollStat> GetRollStatData(int currentMapID, bool isDefault, bool getAllData) => [];

    public bool AvailableHiddenData(int currentMapID) => false;

    public bool Strengthening(int currentMapID, bool hasInsurance) => false;

    public void LimitBreak(int currentMapID) => throw new NotSupportedException();

    public bool CheckMaxLimitBreak(int currentMapID) => throw new NotSupportedException();

    public List<Data> LoadDataWithID(int mapID, int choosingID) => throw new NotSupportedException();
}
