using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Base;

/// <summary>The line from a node to one that it opens. It finds its way by itself, around the corners that it is given.</summary>
public sealed class LineBaseConnection : Component
{
    [Setting("The node that opens the other one.")] public NodeBaseUI From { get; private set; }
    [Setting] public NodeBaseUI To { get; private set; }
    [Setting("Its corners, in the space of the map.")] Vector2[] _connectPoints = [];
    [Setting("A straight piece.")] BaseLine _baseLine;
    [Setting("Canvas units.")] float width = 20;

    BaseLine[] _listChildLines = [];

    /// <param name="style">How it looks.</param>
    public void SetState(string? style)
    {
        foreach (var line in _listChildLines) line.SetState(style);
    }

    protected override void OnCreated() =>
        _listChildLines = BaseLine.SpawnLines(_baseLine, Transform, [Place(From), .. _connectPoints, Place(To)], width);

    static Vector2 Place(NodeBaseUI node) => node.RectTrans.LocalPosition.Flat();
}
