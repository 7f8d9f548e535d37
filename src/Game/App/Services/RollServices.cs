namespace Drellix.Game.App.Services;

/// <summary>Rolled options and the values that follow from them.</summary>
public static class RollServices
{
    /// <summary>Percent.</summary>
    public const int MIN_ROLL = 90, MAX_ROLL = 110;

    public static RollStat CreateRollStat(int id, int[] values, bool available) =>
        new() { ID = id, Value = GameServices.RandomFromArrayValues(values), Available = available };

    /// <summary>A value spread at random, rounded up.</summary>
    /// <param name="minRoll">Percent, like the other.</param>
    public static int RandomValueFromRoll(float rollValue, float minRoll = MIN_ROLL, float maxRoll = MAX_ROLL) =>
        (int)MathF.Ceiling(World.Current.Random.Range(rollValue * minRoll / 100, rollValue * maxRoll / 100));

    /// <param name="rollValue">Percent; below 1 the value stays as it is.</param>
    public static float GetRolledValue(float baseValue, int rollValue) => rollValue < 1 ? baseValue : rollValue / 100f * baseValue;
}
