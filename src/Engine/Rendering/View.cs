namespace Drellix.Engine.Rendering;

/// <summary>
/// A place to look from and what can be seen from there. Picture points run from -1 to 1, x right and y up; the matrix is
/// written for row vectors and gives depths of -1 to 1.
/// </summary>
public readonly struct View
{
    readonly Vector3 _right, _up, _forward;
    /// <summary>Half the width and height of the picture, at distance 1 or, without perspective, at any.</summary>
    readonly Vector2 _half;
    /// <summary>By which all that is seen lies beside its place, in picture points.</summary>
    readonly Vector2 _shift;
    readonly bool _isParallel;
    readonly float _near, _far, _reachX, _reachY;

    View(Vector3 position, Quaternion rotation, Vector2 half, Vector2 shift, bool isParallel, float near, float far)
    {
        (Position, _half, _shift, _isParallel, _near, _far) = (position, half, shift, isParallel, near, far);
        _right = Vector3.Transform(Vector3.UnitX, rotation);
        _up = Vector3.Transform(Vector3.UnitY, rotation);
        _forward = Vector3.Transform(Vector3.UnitZ, rotation);
        var edge = half * (Vector2.One + Vector2.Abs(shift));
        _reachX = isParallel ? 1 : MathF.Sqrt(1 + edge.X * edge.X);
        _reachY = isParallel ? 1 : MathF.Sqrt(1 + edge.Y * edge.Y);
        Matrix = new Matrix4x4(
            _right.X, _up.X, _forward.X, 0,
            _right.Y, _up.Y, _forward.Y, 0,
            _right.Z, _up.Z, _forward.Z, 0,
            -Vector3.Dot(_right, position), -Vector3.Dot(_up, position), -Vector3.Dot(_forward, position), 1) * Lens(half, shift, isParallel, near, far);
    }

    /// <param name="shift">Moves all that is seen over the picture, in picture points, and keeps its perspective.</param>
    public static View Perspective(Vector3 position, Quaternion rotation, float degrees, float aspect, float near, float far, Vector2 shift = default)
    {
        float half = MathF.Tan(degrees * (MathF.PI / 360));
        return new View(position, rotation, new Vector2(half * aspect, half), shift, false, near, far);
    }

    public static View Parallel(Vector3 position, Quaternion rotation, float halfHeight, float aspect, float near, float far) =>
        new(position, rotation, new Vector2(halfHeight * aspect, halfHeight), default, true, near, far);

    public bool IsSet => _half.X > 0;

    public Vector3 Position { get; }

    public Vector3 Right => _right;

    public Vector3 Up => _up;

    public Vector3 Forward => _forward;

    /// <summary>From the world to the picture.</summary>
    public Matrix4x4 Matrix { get; }

    /// <summary>Picture point, and the distance along the line of sight as z.</summary>
    public Vector3 Project(Vector3 world)
    {
        var way = world - Position;
        float depth = Vector3.Dot(way, _forward), size = _isParallel ? 1 : MathF.Max(MathF.Abs(depth), 1e-6f);
        return new Vector3(Vector3.Dot(way, _right) / (_half.X * size) + _shift.X, Vector3.Dot(way, _up) / (_half.Y * size) + _shift.Y, depth);
    }

    /// <summary>Units from the left to the right side of the picture, as far away as a place.</summary>
    public float WidthAt(Vector3 world) => 2 * _half.X * (_isParallel ? 1 : MathF.Max(Vector3.Dot(world - Position, _forward), _near));

    /// <summary>The line of sight through a picture point.</summary>
    public (Vector3 From, Vector3 Along) Ray(Vector2 point)
    {
        var aside = _right * ((point.X - _shift.X) * _half.X) + _up * ((point.Y - _shift.Y) * _half.Y);
        return _isParallel ? (Position + aside, _forward) : (Position, Vector3.Normalize(_forward + aside));
    }

    /// <summary>False when the ball lies outside the picture for sure.</summary>
    public bool Sees(in Sphere ball)
    {
        var way = ball.Centre - Position;
        float depth = Vector3.Dot(way, _forward);
        if (depth + ball.Radius < _near || depth - ball.Radius > _far) return false;
        float size = _isParallel ? 1 : depth;
        float x = MathF.Abs(Vector3.Dot(way, _right) + _shift.X * _half.X * size), y = MathF.Abs(Vector3.Dot(way, _up) + _shift.Y * _half.Y * size);
        return x - _half.X * size <= ball.Radius * _reachX && y - _half.Y * size <= ball.Radius * _reachY;
    }

    static Matrix4x4 Lens(Vector2 half, Vector2 shift, bool isParallel, float near, float far)
    {
        float depth = far - near;
        return isParallel
            ? new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 2 / depth, 0, 0, 0, -(far + near) / depth, 1)
            : new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, shift.X, shift.Y, (far + near) / depth, 1, 0, 0, -2 * far * near / depth, 0);
    }
}
