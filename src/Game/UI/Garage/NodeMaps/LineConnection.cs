namespace Drellix.Game.UI.Garage;

/// <summary>The line from a node to one that it opens. It finds its way by itself, around the corners that it is given.</summary>
public sealed class LineConnection : BaseLine
{
    [Setting("The node that opens the other one.")] TuningNode from;
    [Setting] TuningNode to;
    [Setting("Its corners, in the space of the map.")] Vector2[] _listConnectPoints = [];
    [Setting("A straight piece of a line with corners.")] BaseLine? _baseLine;

    BaseLine[] _listChildLines = [];

    public TuningNode From => from;

    public TuningNode To => to;

    public override void SetState(string? style)
    {
        if (_listChildLines.Length == 0) base.SetState(style);
        foreach (var piece in _listChildLines) piece.SetState(style);
    }

    public override void ShowFX(bool isShown)
    {
        if (_listChildLines.Length == 0) base.ShowFX(isShown);
        foreach (var piece in _listChildLines) piece.ShowFX(isShown);
    }

    protected override void OnCreated()
    {
        Vector2 start = from.RectTrans.LocalPosition.Flat(), end = to.RectTrans.LocalPosition.Flat();
        if (_listConnectPoints.Length == 0 || _baseLine is null)
        {
            MakeLine(start, end);
            return;
        }
        // Only its pieces are seen.
        ((UIRect)Transform).Size = default;
        base.SetState(null);
        _listChildLines = SpawnLines(_baseLine, Transform, [start, .. _listConnectPoints, end], Width);
    }
}
