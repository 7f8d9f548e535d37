namespace Drellix.Game.App.Field.PathFinding;

/// <summary>Sends an agent after something that moves.</summary>
public sealed class AStarFinding : Component
{
    [Setting("Who walks.")] PathAgent _path;

    [Setting("Where to.")] Transform? _target;

    protected override void OnFrame()
    {
        if (_target.IsAlive()) _path.Destination = _target.Position;
    }

    public void ToggleStop() => _path.IsStopped = !_path.IsStopped;

    /// <summary>From now on others move and turn the object, by what the agent says.</summary>
    public void ToggleUpdate() => _path.MovesObject = _path.TurnsObject = false;

    /// <summary>Gives a scene without a path grid one of the usual size around the origin.</summary>
    public void AddGraph()
    {
        var grid = new PathGrid();
        var place = new SceneObject("PathGrid");
        place.Transform.Position = (-grid.Size / 2).At(0);
        place.Add(grid);
    }
}
