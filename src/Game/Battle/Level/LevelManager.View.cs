/*
 * Decides which units are awake and which count as on screen. Every 30 played frames WatchView
 * first wakes enemies or puts them to sleep, then brings the two on-screen lists up to date. Both
 * passes test positions against the camera's rectangle, by default widened by 5 world units for
 * waking and by 2 for the screen, so that a unit is normally awake before it is listed.
 */
namespace Drellix.Game.Battle.Level;

// What the picture shows. Units far from it sleep.

public sealed partial class LevelManager
{
    const int FramesBetweenChecks = 30;

    [Setting("World units around the picture that still count as on screen.")] float _cameraExtendRange = 2;
    [Setting("Further world units in which units are awake.")] float _activatedAreaRange = 3;

    public List<BaseEnemy> OnScreenEnemies { get; } = [];

    public List<ADestroyableConstruct> OnScreenConstructs { get; } = [];

    public int TotalOnScreenEnemy => OnScreenEnemies.Count;

    public int TotalOnScreenConstruction => OnScreenConstructs.Count;

    /// <summary>The part of the map in which units are awake.</summary>
    public Bounds GetActivatedRect => ViewWith(_cameraExtendRange + _activatedAreaRange);

    /// <summary>Only while there is one on screen.</summary>
    public Vector3 GetRandomAliveEnemyPosition() => World.Random.Pick(OnScreenEnemies).Transform.Position;

    IEnumerator<Wait> WatchView()
    {
        while (true)
        {
            yield return Wait.PlayedFrames(FramesBetweenChecks);
            CheckVisibility();
            CheckOnScreen();
        }
    }

    /// <summary>A unit wakes as soon as its edge comes near. One that fights stays awake.</summary>
    void CheckVisibility()
    {
        var awake = GetActivatedRect;
        var middle = awake.Centre.Flat();
        // Backwards by index, because a unit may leave AliveEnemies as it is woken or put to
        // sleep, which would break a foreach.
        for (int i = AliveEnemies.Count - 1; i >= 0; i--)
        {
            var enemy = AliveEnemies[i];
            if (!IsThere(enemy) || enemy.IsBoss || enemy.IsIgnoreVisibility) continue;
            var place = enemy.Transform.Position.Flat();
            // The point of the unit that lies towards the middle: for one at 12 with a size of 2
            // and the middle at 0, the test uses 10.
            var edge = place + (middle - place).Normal() * enemy.EnemySize;
            if (Holds(awake, edge))
            {
                enemy.SetActive(true);
                enemy.StartActions();
            }
            else if (!enemy.EnemyState.IsAggro && !enemy.EnemyState.TargetedPlayer)
            {
                enemy.StopActions();
                enemy.SetActive(false);
            }
        }
    }

    void CheckOnScreen()
    {
        var seen = ViewWith(_cameraExtendRange);
        foreach (var enemy in AliveEnemies)
            if (IsThere(enemy)) Keep(OnScreenEnemies, enemy, Holds(seen, enemy.Transform.Position.Flat()));
        foreach (var construct in AliveConstructs)
        {
            if (!construct.IsAlive() || construct.IsDestroyed()) continue;
            bool isSeen = Holds(seen, construct.Transform.Position.Flat());
            // One in view but inactive is neither added nor removed.
            if (!isSeen || construct.Object.IsActive) Keep(OnScreenConstructs, construct, isSeen);
        }
    }

    Bounds ViewWith(float margin)
    {
        // Without a camera the area is empty, and Holds, being strict, finds nothing in it.
        if (_camera is null) return default;
        var here = _camera.Transform.Position;
        // DeltaX.X is a distance and is subtracted, but DeltaY.X is an offset and is added.
        var min = new Vector3(here.X - _camera.DeltaX.X - margin, here.Y + _camera.DeltaY.X - margin, 0);
        var max = new Vector3(here.X + _camera.DeltaX.Y + margin, here.Y + _camera.DeltaY.Y + margin, 0);
        return new Bounds(min, max);
    }

    static bool Holds(in Bounds area, Vector2 place) => place.X > area.Min.X && place.X < area.Max.X && place.Y > area.Min.Y && place.Y < area.Max.Y;
}
