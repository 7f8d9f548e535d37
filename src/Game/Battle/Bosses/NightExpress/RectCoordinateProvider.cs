namespace Drellix.Game.Battle.Bosses;

/// <summary>Ways across an arena, from any of its sides to the opposite one.</summary>
public sealed class RectCoordinateProvider : Component
{
    const int Sides = 4;

    /// <summary>With every way blocked it takes the last one.</summary>
    const int MostDraws = 20;

    [Setting("Trains stop on its sides.")] RectanglePath _rectInside;
    [Setting("They enter on its sides.")] RectanglePath _rectMiddle;
    [Setting("They leave through its sides.")] RectanglePath _rectOutside;
    [Setting("World units that have to be free around a way.")] Vector2 _boxCastSize = new(6);
    [Setting("World units of a way that have to be free.")] float _boxCatLenght = 40;
    [Setting("Layers of what blocks a way, as a mask.")] int _blockLayer = 1 << Layers.Obstacle;

    int _lastRandomIndex;

    /// <summary>Never from the same side twice in a row, unless the others are blocked.</summary>
    public (Vector3 Middle, Vector3 Inside) GetRandomPositionInsideMiddle()
    {
        var way = Draw();
        for (int draws = 1; draws < MostDraws && IsBlocked(way.Middle.Flat(), way.Inside.Flat()); draws++) way = Draw();
        return way;
    }

    /// <returns>Where its way leads out.</returns>
    public Vector3 GetOutSidePosition(Vector3 place, Vector3 ahead) => _rectOutside.GetIntersectionPoint(place.Flat(), (place + ahead).Flat());

    (Vector3 Middle, Vector3 Inside) Draw()
    {
        int index = World.Random.Range(0, Sides);
        if (index == _lastRandomIndex) index = (index + 1) % Sides;
        _lastRandomIndex = index;
        var side = (RectSide)index;
        return (_rectMiddle.GetRandomPointOnSide(side), _rectInside.GetRandomPointOnSide(Opposite(side)));
    }

    bool IsBlocked(Vector2 from, Vector2 to) =>
        World.Physics.BoxCast(from, _boxCastSize, 0, (to - from).Normal(), _boxCatLenght, _blockLayer, out _, triggers: false);

    static RectSide Opposite(RectSide side) => side switch
    {
        RectSide.Left => RectSide.Right,
        RectSide.Right => RectSide.Left,
        RectSide.Top => RectSide.Down,
        _ => RectSide.Top,
    };
}
