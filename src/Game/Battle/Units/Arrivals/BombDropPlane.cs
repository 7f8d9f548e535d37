/*
 * Moves a plane from start to end in physics steps and releases a row of bombs at each set time.
 * DropBomb starts the routine Fly, which shows the plane, walks through the times with one index,
 * hides the plane and then calls back. Release spreads a single row across the line of flight.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Flies a straight line and lets rows of bombs go at set times.</summary>
public sealed class BombDropPlane : Component, IChecked
{
    /// <summary>Seconds by which the plane is ahead of its bombs.</summary>
    const float Ahead = 0.5f;

    [Setting("What flies.")] Transform _plane;
    [Setting("Template of the bombs.")] BombardmentBomb _bombPrefab;
    [Setting("Seconds of the flight at which bombs leave, rising.", Required = true)] float[] _triggertimes = [];
    [Setting("Bombs beside each other.")] int _row = 1;
    [Setting("World units between them.")] float _rowDistance = 3;
    [Setting("Seconds from the start to the end.")] float _flyTime = 2;
    [Setting] Transform _startPoint;
    [Setting] Transform _endPoint;

    public IEnumerable<string> Check()
    {
        if (_triggertimes.Any(time => time >= _flyTime)) yield return $"the flight is over after {_flyTime} seconds; bombs that leave later never fall.";
    }

    /// <summary>One flight.</summary>
    public void DropBomb() => DropBomb(null);

    public void DropBomb(Action? completed) => StartRoutine(Fly(completed));

    protected override void OnCreated() => _plane.Object.Hide();

    IEnumerator<Wait> Fly(Action? completed)
    {
        _plane.Object.Show();
        Vector3 from = _startPoint.Position, to = _endPoint.Position;
        var way = to - from;
        var heading = Heading.OfUnit(way);
        _plane.Rotation = heading;
        // The way turned by a quarter and cut to length 1: (4, 0) gives (0, 1).
        var side = new Vector3(-way.Y, way.X, 0).Normal();
        int next = 0;
        for (float timer = 0; timer < _flyTime; timer += GameTime.StepLength)
        {
            // In a flight of 2 seconds the plane begins a quarter of the way along and ends about
            // a quarter beyond the end point.
            _plane.Position = from + way * ((timer + Ahead) / _flyTime);
            // Only the next time is looked at, and one row at most leaves in a step. An earlier
            // time listed after a later one has to wait for it.
            if (next < _triggertimes.Length && timer >= _triggertimes[next])
            {
                // Uses the set time and not the timer, so the length of a step does not shift the
                // row.
                Release(from + way * (_triggertimes[next] / _flyTime), side, heading);
                next++;
            }
            yield return Wait.Step;
        }
        _plane.Object.Hide();
        completed?.Invoke();
    }

    void Release(Vector3 place, Vector3 side, Quaternion heading)
    {
        for (int i = 0; i < _row; i++)
        {
            // Centres the row on the line: three bombs 3 apart lie at 3, 0 and -3, two at 1.5 and
            // -1.5.
            float aside = _rowDistance * ((_row - 1) * 0.5f - i);
            ((BombardmentBomb)PoolServices.SpawnBullet(_bombPrefab, (place + side * aside).WithZ(0))).FallDown(heading);
        }
    }
}
