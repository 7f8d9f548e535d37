namespace Drellix.Game.Battle.Bosses;

public enum RectSide { Left = 0, Right = 1, Top = 2, Down = 3 }

/// <summary>The frame of an arena: bosses find places on its sides, and where a line leaves it.</summary>
public sealed class RectanglePath : Component
{
    const int Sides = 4;

    /// <summary>World units beyond any arena.</summary>
    const float Far = 100;

    /// <summary>Of the directions from a place to both ends of a side: above it, the place lies on the side's line.</summary>
    const float SameLine = 0.95f;

    /// <summary>Degrees from one try to the next.</summary>
    const int TurnBeside = 10;

    [Setting("Lower left corner, seen from its own place.")] Vector2 _min = new(-2, -2);
    [Setting("Upper right corner, seen from its own place.")] Vector2 _max = new(2, 2);

    [Setting("What stands inside: nobody stops there while it is shown.")] Transform[] _posts = [];
    [Setting("World units from the middle of a post to that of whoever stops beside it.")] float _room = 3;

    /// <summary>The sides in the order in which a line is tested: left, top, right, bottom.</summary>
    readonly (Vector2 From, Vector2 To)[] _sides = new (Vector2, Vector2)[Sides];
    Vector3 _intersectionPoint;
    int _lastRandomIndex;

    /// <summary>A place on any side but that of the last call.</summary>
    public Vector3 GetPointOnPath()
    {
        int index = World.Random.Range(0, Sides);
        if (index == _lastRandomIndex) index = (index + 1) % Sides;
        _lastRandomIndex = index;
        return GetRandomPointOnSide((RectSide)index);
    }

    public Vector3 GetRandomPointOnSide(RectSide side)
    {
        var place = new Vector3(World.Random.Range(_min.X, _max.X), World.Random.Range(_min.Y, _max.Y), 0);
        switch (side)
        {
            case RectSide.Left:
                place.X = _min.X;
                break;
            case RectSide.Right:
                place.X = _max.X;
                break;
            case RectSide.Top:
                place.Y = _max.Y;
                break;
            case RectSide.Down:
                place.Y = _min.Y;
                break;
        }
        return Transform.Position + place;
    }

    /// <returns>The place itself, or the nearest one inside and clear of its posts.</returns>
    public Vector2 Clamp(Vector2 place)
    {
        place = ClampToFrame(place);
        foreach (var post in _posts)
            if (post.Object.IsActive && Vector2.Distance(post.Position.Flat(), place) < _room) place = Beside(post.Position.Flat(), place);
        return place;
    }

    public RectSide GetRandomRectSide(bool hasExclude, RectSide exclude)
    {
        if (!hasExclude) return (RectSide)World.Random.Range(0, Sides);
        int index = World.Random.Range(0, Sides - 1);
        return (RectSide)(index >= (int)exclude ? index + 1 : index);
    }

    /// <summary>Where the line from one place through another leaves the frame; the last answer for a line that does not.</summary>
    public Vector3 GetIntersectionPoint(Vector2 start, Vector2 end)
    {
        var far = start + (end - start).Normal() * Far;
        foreach (var (from, to) in _sides)
        {
            if (IsSameLine(start, from, to) || Vectors.Cross(start, far, from, to) is not { } exit) continue;
            _intersectionPoint = exit.At(0);
            break;
        }
        return _intersectionPoint;
    }

    Vector2 ClampToFrame(Vector2 place) => Vector2.Clamp(place, Transform.Position.Flat() + _min, Transform.Position.Flat() + _max);

    /// <summary>Goes around the post, to both sides in turn, until it finds room.</summary>
    Vector2 Beside(Vector2 post, Vector2 place)
    {
        var away = (place.Equals(post) ? Vector2.UnitY : (place - post).Normal()) * _room;
        for (int angle = 0; angle <= 180; angle += TurnBeside)
            foreach (var beside in (ReadOnlySpan<Vector2>)[post + away.Turned(angle), post + away.Turned(-angle)])
                if (ClampToFrame(beside) == beside) return beside;
        return place;
    }

    public static bool IsSameLine(Vector2 p1, Vector2 p2, Vector2 p3) => MathF.Abs(Vector2.Dot((p2 - p1).Normal(), (p3 - p1).Normal())) > SameLine;

    /// <summary>It stays where it stood at first.</summary>
    protected override void OnCreated()
    {
        var here = Transform.Position.Flat();
        var (min, max) = (here + _min, here + _max);
        var topLeft = new Vector2(min.X, max.Y);
        var bottomRight = new Vector2(max.X, min.Y);
        _sides[0] = (min, topLeft);
        _sides[1] = (topLeft, max);
        _sides[2] = (bottomRight, max);
        _sides[3] = (bottomRight, min);
    }
}
