/*
 * Pairs, for each kind of wave, the carriers it starts with the number of enemies they bring.
 * Begin in the base class shows the wave and calls Execute; from then on the base counts arrivals
 * and deaths, and reads TotalEnemy again at each death. The wave ends at a death that leaves
 * nobody alive once that many have arrived. A total above what really arrives would therefore keep
 * the yard shut, and one below it could end the wave early.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Any mix of carriers, all groups at once.</summary>
public sealed class GenericSurvivalWave : ASurvivalWave
{
    [Setting(Required = true)] AWrappedWaveUnitsSpawner[] _aWrappedWaveUnitsSpawners = [];
    [Setting("Further enemies that have to be beaten, such as those of a barracks.")] int _totalEnemy;

    /// <summary>
    /// With groups of 4 and 3 and 2 further enemies the wave cannot end before the ninth arrival.
    /// </summary>
    protected override int TotalEnemy => _totalEnemy + _aWrappedWaveUnitsSpawners.Sum(static group => group.TotalEnemy);

    protected override void Execute()
    {
        // Each group runs its own routine, so a long delay in one holds back none of the others.
        foreach (var group in _aWrappedWaveUnitsSpawners) group.StartSpawn();
    }
}

/// <summary>Shelters, and a helicopter.</summary>
public sealed class ShelterWave : ASurvivalWave
{
    [Setting(Required = true)] Shelter[] _shelters = [];
    [Setting] DropHelicopter? _dropHelicopter;

    /// <summary>
    /// A missing helicopter counts as 0 here and is skipped in Execute; the two must agree, or the
    /// wave would wait for enemies that never come.
    /// </summary>
    protected override int TotalEnemy => (_dropHelicopter?.TotalEnemy ?? 0) + _shelters.Sum(static shelter => shelter.TotalEnemy);

    protected override void Execute()
    {
        foreach (var shelter in _shelters) Start(shelter);
        if (_dropHelicopter is not null) Free(_dropHelicopter).DropEnemy();
    }
}

/// <summary>Units that come by themselves.</summary>
public sealed class HelicopterWave : ASurvivalWave
{
    [Setting(Required = true)] UnitSpawner[] _unitsToSpawn = [];

    /// <summary>
    /// Each spawner counts as one enemy.
    /// </summary>
    protected override int TotalEnemy => _unitsToSpawn.Length;

    protected override void Execute()
    {
        foreach (var unit in _unitsToSpawn) Start(unit);
    }
}

/// <summary>
/// Starts shelters and units in the same call, without delays, and counts one enemy for each
/// spawner on top of what the shelters bring.
/// </summary>
public sealed class ShelterAndUnitSpawnerWave : ASurvivalWave
{
    [Setting(Required = true)] Shelter[] _shelters = [];
    [Setting(Required = true)] UnitSpawner[] _unitsToSpawn = [];

    protected override int TotalEnemy => _unitsToSpawn.Length + _shelters.Sum(static shelter => shelter.TotalEnemy);

    protected override void Execute()
    {
        foreach (var shelter in _shelters) Start(shelter);
        foreach (var unit in _unitsToSpawn) Start(unit);
    }
}

public sealed class ShelterAndParachutePlaneWave : ASurvivalWave
{
    [Setting(Required = true)] Shelter[] _shelters = [];
    [Setting("Seconds before each shelter.")] float[] _delayShelters = [0];
    [Setting(Required = true)] DropPlane[] _parachutePlanes = [];
    [Setting("Seconds before each plane.")] float[] _delayPlane = [0];

    protected override int TotalEnemy => _parachutePlanes.Sum(static plane => plane.TotalEnemy) + _shelters.Sum(static shelter => shelter.TotalEnemy);

    protected override void Execute()
    {
        // Two routines let both delays run from the start of the wave: with [0, 4] for shelters
        // and [3] for planes, the first plane sets out between the two shelters. The type of the
        // array picks the overload of Start.
        StartRoutine(InTurns(_shelters, _delayShelters, Start));
        StartRoutine(InTurns(_parachutePlanes, _delayPlane, Start));
    }
}

/// <summary>Soldiers under parachutes, and units that come by themselves.</summary>
public sealed class ParachutesAndPlanesWave : ASurvivalWave
{
    [Setting(Required = true)] DropPlane[] _parachutePlane = [];
    [Setting("Seconds before each plane.")] float[] _delayPlane = [0];
    /// <summary>
    /// May stay empty: it then adds 0 to the total, and its routine ends without starting anything.
    /// </summary>
    [Setting] UnitSpawner[] _unitsToSpawn = [];
    [Setting("Seconds before each unit.")] float[] _delaySpawer = [0];

    protected override int TotalEnemy => _unitsToSpawn.Length + _parachutePlane.Sum(static plane => plane.TotalEnemy);

    protected override void Execute()
    {
        StartRoutine(InTurns(_unitsToSpawn, _delaySpawer, Start));
        StartRoutine(InTurns(_parachutePlane, _delayPlane, Start));
    }
}

/// <summary>Soldiers under parachutes from a single plane, and units that come by themselves.</summary>
public sealed class UnitSpawnAndParachutePlaneWave : ASurvivalWave
{
    [Setting] DropPlane _parachutePlane;
    [Setting("Seconds before the plane.")] float _delayPlane;
    [Setting(Required = true)] UnitSpawner[] _unitsToSpawn = [];
    [Setting("Seconds before each unit.")] float[] _delaySpawer = [0];

    protected override int TotalEnemy => _parachutePlane.TotalEnemy + _unitsToSpawn.Length;

    protected override void Execute()
    {
        StartRoutine(InTurns(_unitsToSpawn, _delaySpawer, Start));
        // Wrapped into arrays of one so that the single plane takes the same path as many; a delay
        // of 0 skips the wait.
        StartRoutine(InTurns([_parachutePlane], [_delayPlane], Start));
    }
}

/// <summary>Soldiers under parachutes while a bomber comes over.</summary>
public sealed class BombParachuteWave : ASurvivalWave
{
    [Setting(Required = true)] DropPlane[] _parachutePlane = [];
    [Setting("Seconds before each plane.")] float[] _delayParachutePlanes = [0];
    [Setting] BombDropPlane? _bombDropPlanes;
    [Setting("Seconds before the bomber.")] float _delayDropBombPlane;

    /// <summary>
    /// The bomber is left out, so it plays no part in when the wave counts as beaten.
    /// </summary>
    protected override int TotalEnemy => _parachutePlane.Sum(static plane => plane.TotalEnemy);

    protected override void Execute()
    {
        if (_bombDropPlanes is not null) StartRoutine(InTurns([_bombDropPlanes], [_delayDropBombPlane], static bomber => Free(bomber).DropBomb()));
        StartRoutine(InTurns(_parachutePlane, _delayParachutePlanes, Start));
    }
}

/// <summary>Bombers first, then a helicopter with units.</summary>
public sealed class BombWave : ASurvivalWave
{
    [Setting] DropHelicopter _dropHelicopter;
    [Setting(Required = true)] BombDropPlane[] _bombDropPlanes = [];
    [Setting("Seconds before each bomber.", Required = true)] float[] _delayTime = [1];

    protected override int TotalEnemy => _dropHelicopter.TotalEnemy;

    protected override void Execute()
    {
        _dropHelicopter.SetVisualHelicopter(false);
        // The helicopter is freed and started only after a last wait that follows the bombers. Two
        // bombers with [2, 3] set out at 2 and 5 seconds, and the helicopter follows at 8; with
        // [1] they set out at 1 and 2, and it follows at 7, after AfterBombs.
        StartRoutine(Bomb(_bombDropPlanes, _delayTime, then: () => Free(_dropHelicopter).DropEnemy()));
    }
}

/// <summary>Over when the last bomber is through.</summary>
public sealed class OnlyBombWave : ASurvivalWave
{
    /// <summary>
    /// Needs at least one bomber, as only the last one carries the call that ends the wave.
    /// </summary>
    [Setting(Required = true)] BombDropPlane[] _bombDropPlanes = [];
    [Setting("Seconds before each bomber.", Required = true)] float[] _delayTime = [1];

    /// <summary>
    /// A total of 0 switches off the ending by deaths in the base class, so enemies that die
    /// meanwhile cannot end this wave.
    /// </summary>
    protected override int TotalEnemy => 0;

    protected override void Execute() => StartRoutine(Bomb(_bombDropPlanes, _delayTime, lastIsThrough: EndWave));
}
