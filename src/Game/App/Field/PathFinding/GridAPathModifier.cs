namespace Drellix.Game.App.Field.PathFinding;

/// <summary>A wall or building that never moves: once it is destroyed, the ground below it can be walked on.</summary>
public sealed class GridAPathModifier : Component
{
    [Setting("The obstacle's shape.")] Collider _collider2D;

    Bounds _bounds;

    protected override void OnCreated() => _bounds = _collider2D.Bounds;

    protected override void OnDestroyed() => UpdateGraph();

    public void UpdateGraph() => World.Paths.Update(_bounds);
}
