/*
 * Lets a mixed wave bring several kinds of carriers side by side. The wave sums the groups'
 * TotalEnemy to know how many arrivals to expect, and calls StartSpawn on each group. Each then
 * runs its own routine over its carriers, built by the static helpers of ASurvivalWave.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>A group of carriers in a mixed wave.</summary>
public abstract class AWrappedWaveUnitsSpawner : Component
{
    public abstract int TotalEnemy { get; }

    public abstract void StartSpawn();
}

public sealed class WrappedUnitSpawner : AWrappedWaveUnitsSpawner
{
    [Setting(Required = true)] UnitSpawner[] _unitsToSpawn = [];
    /// <summary>
    /// With [2, 5] and three units they start after 2, 7 and 12 seconds, as the last entry repeats;
    /// an empty array means no wait.
    /// </summary>
    [Setting("Seconds before each.")] float[] _delaySpawer = [0];

    public override int TotalEnemy => _unitsToSpawn.Length;

    public override void StartSpawn() => StartRoutine(ASurvivalWave.InTurns(_unitsToSpawn, _delaySpawer, ASurvivalWave.Start));
}

public sealed class WrappedShelterUnits : AWrappedWaveUnitsSpawner
{
    [Setting(Required = true)] Shelter[] _shelters = [];
    [Setting("Seconds before each.")] float[] _delayShelters = [0];

    public override int TotalEnemy => _shelters.Sum(static shelter => shelter.TotalEnemy);

    public override void StartSpawn() => StartRoutine(ASurvivalWave.InTurns(_shelters, _delayShelters, ASurvivalWave.Start));
}

public sealed class WrappedParachuteUnits : AWrappedWaveUnitsSpawner
{
    [Setting(Required = true)] DropPlane[] _parachutePlane = [];
    [Setting("Seconds before each.")] float[] _delayPlane = [0];

    public override int TotalEnemy => _parachutePlane.Sum(static plane => plane.TotalEnemy);

    public override void StartSpawn() => StartRoutine(ASurvivalWave.InTurns(_parachutePlane, _delayPlane, ASurvivalWave.Start));
}

public sealed class WrappedBombUnits : AWrappedWaveUnitsSpawner
{
    [Setting(Required = true)] BombDropPlane[] _bombDropPlanes = [];
    /// <summary>
    /// Needs at least one entry: Bomb reads a delay before each bomber without checking for an
    /// empty array, as InTurns does.
    /// </summary>
    [Setting("Seconds before each.", Required = true)] float[] _delayTime = [1];

    /// <summary>
    /// Bombers bring nobody to beat, so they add nothing to the arrivals the wave waits for.
    /// </summary>
    public override int TotalEnemy => 0;

    public override void StartSpawn() => StartRoutine(ASurvivalWave.Bomb(_bombDropPlanes, _delayTime));
}
