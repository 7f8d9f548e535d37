/*
 * Carries numbers, vectors, colours and rotations through tween arithmetic in one shape. Of
 * spreads a value over the components and leaves unused ones at zero, the operators and IsNear
 * treat all four alike, and To rebuilds the wanted type. Both conversions test the same eight
 * types and throw for others, so a new type needs a branch in each.
 */
using System.Runtime.CompilerServices;

namespace Drellix.Engine.Tweens;

/// <summary>Any value that can be tweened, as four numbers. Double precision keeps large whole numbers exact.</summary>
readonly record struct TweenValue(double X, double Y = 0, double Z = 0, double W = 0)
{
    public static TweenValue operator +(in TweenValue a, in TweenValue b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.W + b.W);

    public static TweenValue operator -(in TweenValue a, in TweenValue b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z, a.W - b.W);

    public static TweenValue operator *(in TweenValue a, double by) => new(a.X * by, a.Y * by, a.Z * by, a.W * by);

    public bool IsNear(in TweenValue other)
    {
        var way = this - other;
        // Compares the squared distance, which needs no root: 1e-8 means a distance of 0.0001, so
        // 1 and 1.00005 are near, 1 and 1.001 are not.
        return way.X * way.X + way.Y * way.Y + way.Z * way.Z + way.W * way.W < 1e-8;
    }

    public static TweenValue Of<T>(T value) where T : struct
    {
        // Inside each branch T is known to be the named type, so its bits can be read as that type
        // without boxing.
        if (typeof(T) == typeof(float)) return new(Unsafe.As<T, float>(ref value));
        if (typeof(T) == typeof(double)) return new(Unsafe.As<T, double>(ref value));
        if (typeof(T) == typeof(int)) return new(Unsafe.As<T, int>(ref value));
        if (typeof(T) == typeof(long)) return new(Unsafe.As<T, long>(ref value));
        if (typeof(T) == typeof(Vector2)) return Unsafe.As<T, Vector2>(ref value) is var two ? new(two.X, two.Y) : default;
        if (typeof(T) == typeof(Vector3)) return Unsafe.As<T, Vector3>(ref value) is var three ? new(three.X, three.Y, three.Z) : default;
        if (typeof(T) == typeof(Colour)) return Unsafe.As<T, Colour>(ref value) is var colour ? new(colour.R, colour.G, colour.B, colour.A) : default;
        if (typeof(T) == typeof(Quaternion)) return Unsafe.As<T, Quaternion>(ref value) is var turn ? new(turn.X, turn.Y, turn.Z, turn.W) : default;
        throw new NotSupportedException($"{typeof(T).Name} cannot be tweened.");
    }

    /// <summary>Whole numbers are rounded.</summary>
    public T To<T>() where T : struct
    {
        if (typeof(T) == typeof(float)) return As<float, T>((float)X);
        if (typeof(T) == typeof(double)) return As<double, T>(X);
        // Halves go to the even neighbour, so 2.5 gives 2 and 3.5 gives 4; a bare cast would cut
        // 2.9 down to 2.
        if (typeof(T) == typeof(int)) return As<int, T>((int)Math.Round(X));
        if (typeof(T) == typeof(long)) return As<long, T>((long)Math.Round(X));
        if (typeof(T) == typeof(Vector2)) return As<Vector2, T>(new Vector2((float)X, (float)Y));
        if (typeof(T) == typeof(Vector3)) return As<Vector3, T>(new Vector3((float)X, (float)Y, (float)Z));
        if (typeof(T) == typeof(Colour)) return As<Colour, T>(new Colour((float)X, (float)Y, (float)Z, (float)W));
        if (typeof(T) == typeof(Quaternion)) return As<Quaternion, T>(new Quaternion((float)X, (float)Y, (float)Z, (float)W));
        throw new NotSupportedException($"{typeof(T).Name} cannot be tweened.");
    }

    /// <summary>
    /// Reinterprets bits and converts nothing, so both types must be the same, as the checks in To
    /// ensure.
    /// </summary>
    static TTo As<TFrom, TTo>(TFrom value) => Unsafe.As<TFrom, TTo>(ref value);
}
