namespace Drellix.Game.Battle.Missions.Defence;

public enum WaveType { Assault = 0, Airship = 1 }

/// <summary>Each second, also between two waves.</summary>
public sealed class WaveTimerSignal
{
    /// <summary>Seconds.</summary>
    public int timeLeftOver;

    /// <summary>They lead to the next wave.</summary>
    public bool isCooldownWave;
}

/// <summary>What will come, wave by wave.</summary>
public sealed class InitWaveSignal
{
    public WaveType[] waveType = [];
}

public sealed class DefenseNewWaveSignal
{
    public WaveType waveType;
    public int waveIndex;
}

/// <summary>Enemies of a wave that are still to be beaten.</summary>
public sealed class WaveEnemyCountSignal
{
    public int totalEnemy;
}
