namespace Drellix.Game.Battle.Combat;

// Draws by weight and by percent.

public static partial class GameServices
{
    /// <summary>Draws an index by weight; the first one when nothing else holds the draw.</summary>
    public static int RandomIndexFromRates(IReadOnlyList<float> rates)
    {
        if (rates.Count < 2) return 0;
        float draw = World.Current.Random.Range(0, rates.Sum()), before = rates[0];
        for (int i = 1; i < rates.Count; i++)
        {
            if (before <= draw && draw < before + rates[i]) return i;
            before += rates[i];
        }
        return 0;
    }

    /// <summary>Draws an index by weight; -1 when there is no weight.</summary>
    public static int GetIndexFromWeightRandom(IReadOnlyList<float> weights) => World.Current.Random.Weighted(weights, -1);

    /// <summary>0 when there is none.</summary>
    public static float RandomFromRatioValues(RatioValueFloat[] values) =>
        values.Length == 0 ? 0 : values[RandomIndexFromRates(Array.ConvertAll(values, static each => each.Ratio))].Value;

    /// <summary>0 when there is none.</summary>
    public static int RandomFromRatioValues(RatioValueInt[] values) =>
        values.Length == 0 ? 0 : values[RandomIndexFromRates(Array.ConvertAll(values, static each => each.Ratio))].Value;

    /// <summary>0 when there is none.</summary>
    public static int RandomFromArrayValues(int[] values) => values.Length == 0 ? 0 : World.Current.Random.Pick(values);

    /// <param name="rate">Percent.</param>
    public static bool GetResultByRate(int rate) => World.Current.Random.Range(0, 100) < rate;

    /// <param name="rate">Percent.</param>
    public static bool GetResultByRate(float rate) => World.Current.Random.Range(0f, 100f) < rate;
}
