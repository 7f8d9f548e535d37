namespace Drellix.Engine.Rendering.Effects;

public enum SourceForm { Point, Cone, Ball, Disc, Line }

/// <summary>
/// Where particles leave from and where to, along height (the local y axis): a point in all directions, a cone of an angle
/// in degrees, a ball or a disc of a radius, a line of a length to both sides.
/// </summary>
public readonly record struct ParticleSource(SourceForm Form, float Size)
{
    public static bool TryParse(string? text, out ParticleSource source)
    {
        source = default;
        var parts = (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float size = 0;
        if (parts.Length is < 1 or > 2 || !Enum.TryParse(parts[0], true, out SourceForm form) || char.IsAsciiDigit(parts[0][0])) return false;
        if (parts.Length == 2 && !Numbers.TryRead(parts[1], out size)) return false;
        source = new ParticleSource(form, size);
        return true;
    }
}
