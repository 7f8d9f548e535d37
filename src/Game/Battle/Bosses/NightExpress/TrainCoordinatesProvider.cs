namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// The lanes in which a train crosses its arena. They run along the x axis of this object, so turn it for others. Where something lies on
/// the lanes, they split.
/// </summary>
public sealed class TrainCoordinatesProvider : Component
{
    [Setting("World units: how far lanes may lie apart.")] float _height = 80;
    [Setting("World units from one entry to the other.")] float _width = 50;
    [Setting("World units between the places where a train stops inside.")] float _smallWidth = 30;
    [Setting("World units.")] float _bossTrainLenght = 20, _bossTrainWidth = 6;
    [Setting("Bands that are blocked.")] Range[] _avoidRanges = [];
    [Setting("The lanes; the whole field without them.")] Range[] _moveRanges = [];

    /// <summary>World units from the middle, across the lanes.</summary>
    public sealed class Range
    {
        [Setting] public float YMin { get; set; }

        [Setting] public float YMax { get; set; }
    }

    Range WholeField => new() { YMin = -_height / 2, YMax = _height / 2 };

    /// <returns>World units from the middle, across the lanes.</returns>
    public float GetRandomYPosition()
    {
        var lane = _moveRanges.Length > 0 ? World.Random.Pick(_moveRanges) : WholeField;
        return World.Random.Range(lane.YMin, lane.YMax);
    }

    public Vector3 GetTrainPositionWithY(bool leftSide, float yPos) => At(leftSide, _width / 2, yPos);

    public Vector3 GetTrainTargetPositionInSide(bool leftSide, float yPos) => At(leftSide, _smallWidth / 2, yPos);

    public Vector3 GetTrainTargetPositionOutSide(bool leftSide, float yPos) => At(leftSide, _width / 2 + _bossTrainLenght, yPos);

    /// <summary>On any lane: where a train appears, and where it stops on the other side.</summary>
    public (Vector3 From, Vector3 To) GetCrossing(bool leftSide)
    {
        float lane = GetRandomYPosition();
        return (GetTrainPositionWithY(leftSide, lane), GetTrainTargetPositionInSide(!leftSide, lane));
    }

    /// <returns>World units from the middle, across the lanes.</returns>
    public float LaneOf(Vector3 place) => Inside(place - Transform.Position).Y;

    /// <summary>It looks to the left end of the lanes.</summary>
    public bool IsFacingLeft(Transform train) => Inside(train.Forward).X < -0.9f;

    /// <summary>Something blocks the lanes from now on.</summary>
    /// <param name="size">World units across.</param>
    public void AddAvoidRange(Vector3 point, float size)
    {
        float half = (_bossTrainWidth + size) / 2, middle = LaneOf(point);
        var blocked = _avoidRanges.Append(new Range { YMin = middle - half, YMax = middle + half }).OrderBy(static range => range.YMin);
        _avoidRanges = [.. blocked];

        var free = new List<Range>();
        float from = -_height / 2;
        foreach (var range in _avoidRanges)
        {
            if (from < range.YMin) free.Add(new Range { YMin = from, YMax = range.YMin });
            from = MathF.Max(from, range.YMax);
        }
        if (from < _height / 2 - _bossTrainWidth) free.Add(new Range { YMin = from, YMax = (_height - _bossTrainWidth) / 2 });
        _moveRanges = [.. free];
    }

    protected override void OnCreated()
    {
        if (_moveRanges.Length == 0) _moveRanges = [WholeField];
    }

    Vector3 At(bool leftSide, float x, float y) => Transform.Position + Vector3.Transform(new Vector3(leftSide ? -x : x, y, 0), Transform.Rotation);

    Vector3 Inside(Vector3 way) => Vector3.Transform(way, Quaternion.Conjugate(Transform.Rotation));
}
