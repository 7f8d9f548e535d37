namespace Drellix.Game.UI.Base;

/// <summary>What the tables tell of an item that nobody has built yet.</summary>
public abstract class CraftPreview
{
    public abstract string GetName(int id);

    public abstract int GetMaxLevel(int id);

    /// <summary>From the worst roll to the best.</summary>
    public virtual (float Min, float Max) CalculateDPSRange(int id, int level) => default;

    public virtual List<DataRollStat> GetRollStatData(int id) => [];
}
