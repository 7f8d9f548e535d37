namespace Drellix.Engine.UI.Space;

/// <summary>Distances from the sides of a rectangle. Written as one number for all, "wide tall", or "left top right bottom".</summary>
public readonly record struct Sides(float Left, float Top, float Right, float Bottom)
{
    public Sides(float all) : this(all, all, all, all)
    {
    }

    public Vector2 Size => new(Left + Right, Top + Bottom);

    public static bool TryParse(string? text, out Sides sides)
    {
        sides = default;
        var parts = (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Span<float> numbers = stackalloc float[4];
        if (parts.Length is not (1 or 2 or 4)) return false;
        for (int i = 0; i < parts.Length; i++)
            if (!Numbers.TryRead(parts[i], out numbers[i])) return false;
        sides = parts.Length switch
        {
            1 => new Sides(numbers[0]),
            2 => new Sides(numbers[0], numbers[1], numbers[0], numbers[1]),
            _ => new Sides(numbers[0], numbers[1], numbers[2], numbers[3]),
        };
        return true;
    }
}
