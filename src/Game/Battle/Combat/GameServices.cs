namespace Drellix.Game.Battle.Combat;

/// <summary>Formulas and draws that battles and screens share.</summary>
[Coming]
public static class GameServices
{
    /// <summary>Stands effects up on the map.</summary>
    public static readonly Quaternion RotIdentity = Rotations.OnMapUp;

    /// <summary>The number of members, which is the length of arrays that have a value for each.</summary>
    public static int GetEnumCount<T>() where T : struct, Enum => EnumCount<T>.Value;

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

    /// <summary>0 when there is none.</summary>
    public static int RandomFromArrayValues(int[] values) => values.Length == 0 ? 0 : World.Current.Random.Pick(values);

    /// <param name="rate">Percent.</param>
    public static bool GetResultByRate(float rate) => World.Current.Random.Range(0f, 100f) < rate;

    /// <param name="critRate">Percent.</param>
    public static float CalculateDPS(float atk, float fireRate, int numShots, float critMult, float critRate, float dpsMult) =>
        atk * fireRate * numShots * (critMult - 1) * (1 + critRate / 100) * dpsMult;

    public static int ConvertLevelToRank(int level) => level / 10;

    static class EnumCount<T> where T : struct, Enum
    {
        public static readonly int Value = Enum.GetNames<T>().Length;
    }
}
