/*
 * Moves a helicopter from start to end in physics steps and starts one UnitSpawner at each set
 * time. DropEnemy starts the routine Fly, which walks through spawners and times with one shared
 * index. SetDown frees each spawner from the helicopter before it spawns, and the whole object is
 * hidden after the flight.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Flies across the field and sets its units down at set times.</summary>
public sealed class DropHelicopter : Component, IChecked
{
    const string FlightSound = "helicopter_idle";

    [Setting("What flies.")] Transform _heliCopter;
    [Setting("In the order in which they are set down.", Required = true)] UnitSpawner[] _unitsToSpawn = [];
    [Setting("Seconds of the flight at which each unit is set down, rising.", Required = true)] float[] _triggertimes = [];
    [Setting("Seconds from the start to the end.")] float _flyTime = 2;
    [Setting] Transform _startPoint;
    [Setting] Transform _endPoint;

    public int TotalEnemy => _unitsToSpawn.Length;

    public IEnumerable<string> Check()
    {
        // One index serves both lists, so a time without a unit would reach past the end of the
        // spawners.
        if (_unitsToSpawn.Length != _triggertimes.Length) yield return $"{_unitsToSpawn.Length} units have {_triggertimes.Length} times; each needs one.";
        if (_triggertimes.Any(time => time >= _flyTime)) yield return $"the flight is over after {_flyTime} seconds; whoever is set down later never comes.";
    }

    public void SetVisualHelicopter(bool isOn) => _heliCopter.Object.SetActive(isOn);

    /// <summary>Takes off.</summary>
    public void DropEnemy() => StartRoutine(Fly());

    protected override void OnCreated() => SetVisualHelicopter(false);

    IEnumerator<Wait> Fly()
    {
        SetVisualHelicopter(true);
        AudioManager.Play2DSfx(FlightSound);
        Vector3 from = _startPoint.Position, to = _endPoint.Position;
        Heading.SnapTo(_heliCopter, to);
        int next = 0;
        for (float timer = 0; timer < _flyTime; timer += GameTime.StepLength)
        {
            _heliCopter.Position = Vector3.Lerp(from, to, timer / _flyTime);
            // At most one unit is set down in a step. Two equal times therefore put their units
            // down one step apart.
            if (next < _triggertimes.Length && timer >= _triggertimes[next])
            {
                SetDown(_unitsToSpawn[next]);
                next++;
            }
            yield return Wait.Step;
        }
        // Hides this whole object and not just the model, with whatever is still its child.
        Object.Hide();
    }

    /// <summary>The unit is still on its way down when the helicopter has gone.</summary>
    void SetDown(UnitSpawner unit)
    {
        // As a child of this object the spawner would be hidden with it while its unit is still
        // coming down.
        unit.Transform.SetParent(PoolServices.EnemyPoolTransform, keepWorld: true);
        // Must come before Spawn, since a spawn strategy may start from the spawner's own
        // position.
        unit.Transform.Position = _heliCopter.Position;
        unit.Spawn();
    }
}
