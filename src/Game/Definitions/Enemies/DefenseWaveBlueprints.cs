namespace Drellix.Game.Definitions.Enemies;

/// <summary>The waves of each defense level: every wave draws one group of each range.</summary>
[BlueprintReader("DefenseWave")]
public sealed class DefenseWaveBlueprints : GenericBlueprintByRow<int, DefenseWaveRecord>;

public sealed class DefenseWaveRecord
{
    public int LevelID { get; init; }
    public bool HasAirShipWave { get; init; }

    [RowOf<DefenseGroupBlueprints>]
    public int[] RangeGroup1 { get; init; }

    public float GroupDelay1 { get; init; }
    public int PositionID1 { get; init; }

    [RowOf<DefenseGroupBlueprints>]
    public int[] RangeGroup2 { get; init; }

    public int PositionID2 { get; init; }

    /// <summary>Seconds after the first group.</summary>
    public float GroupDelay2 { get; init; }

    [RowOf<DefenseGroupBlueprints>]
    public int[] RangeGroup3 { get; init; }

    public int PositionID3 { get; init; }

    /// <summary>Seconds after the second group.</summary>
    public float GroupDelay3 { get; init; }

    /// <summary>Seconds.</summary>
    public int WaveTime { get; init; }

    /// <summary>Seconds before a wave.</summary>
    public int NextWaveTime { get; init; }
}
