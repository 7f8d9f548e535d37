/*
 * Compares the collider's box, turn and enabled state with what was last noted for the grid, and
 * asks World.Paths for an update once they differ enough. OnFrame does so at intervals through
 * IsOutOfDate and DoUpdateGraphs, which notes the new state for the next comparison. A finished
 * scan renews only the enabled state, and disabling the component has the last noted box looked at
 * again.
 */
namespace Drellix.Game.App.Field.PathFinding;

/// <summary>An obstacle that moves, turns, comes or goes: it has the path grid look again at where it was and where it is.</summary>
public sealed class Dynamic2DGridOstacle : Component
{
    /// <summary>Added on both sides of the box, so that it reaches through the grid from any height.</summary>
    static readonly Vector3 _depth = new(0, 0, 10000);

    [Setting("The obstacle's shape.")] Collider _coll2D;

    [Setting("World units of change that call for another look.")] float _updateError = 1;

    [Setting("Least seconds between two checks.")] float _checkTime = 0.2f;

    // What the grid last knew.
    Bounds _prevBounds;
    Quaternion _prevRotation;
    bool _prevEnabled;
    float _lastCheckTime = float.NegativeInfinity;

    Bounds Bounds
    {
        get
        {
            var box = _coll2D.Bounds;
            return new Bounds(box.Min - _depth, box.Max + _depth);
        }
    }

    bool ColliderEnabled => _coll2D.Enabled;

    bool IsOutOfDate
    {
        get
        {
            // While the collider is off, or was when last noted, only a switch counts: moving a
            // disabled obstacle asks for nothing.
            if (!ColliderEnabled || !_prevEnabled) return ColliderEnabled != _prevEnabled;
            var now = Bounds;
            float most = _updateError * _updateError, turn = Rotations.Angle(_prevRotation, Transform.Rotation) * (MathF.PI / 180);
            return Vector3.DistanceSquared(_prevBounds.Min, now.Min) > most || Vector3.DistanceSquared(_prevBounds.Max, now.Max) > most
                || now.Size.Length() / 2 * turn > _updateError;
        }
    }

    /// <summary>
    /// Noted as not enabled, so that an enabled collider is out of date at its first check even if
    /// it never moves, unless a scan comes before.
    /// </summary>
    protected override void OnEnabled()
    {
        (_prevBounds, _prevRotation, _prevEnabled) = (Bounds, Transform.Rotation, false);
        World.Paths.Scanned += OnScanned;
    }

    protected override void OnDisabled()
    {
        World.Paths.Scanned -= OnScanned;
        World.Paths.Update(_prevBounds);
    }

    protected override void OnFrame()
    {
        if (!_coll2D.IsAlive())
        {
            Log.Error($"{this} has lost its collider.");
            Enabled = false;
            return;
        }
        if (World.Paths.Grid is null || World.Paths.IsScanning || World.Time.Now - _lastCheckTime < _checkTime) return;
        _lastCheckTime = World.Time.Now;
        if (IsOutOfDate) DoUpdateGraphs();
    }

    public void DoUpdateGraphs()
    {
        if (!_coll2D.IsAlive()) return;
        if (ColliderEnabled)
        {
            var (now, both) = (Bounds, Bounds.With(_prevBounds));
            // One box around both places is used only if it covers less than the two apart. Seen
            // from above, a 2 by 2 box that moved by 1 gives 6 against 8, so one update; moved by
            // 3 it gives 10, so two.
            if (both.Volume < now.Volume + _prevBounds.Volume) World.Paths.Update(both);
            else
            {
                World.Paths.Update(_prevBounds);
                World.Paths.Update(now);
            }
            _prevBounds = now;
        }
        else World.Paths.Update(_prevBounds);
        (_prevEnabled, _prevRotation, _lastCheckTime) = (ColliderEnabled, Transform.Rotation, World.Time.Now);
    }

    void OnScanned() => _prevEnabled = _coll2D.IsAlive() && ColliderEnabled;
}
