namespace Drellix.Desktop.Drawing.Models;

/// <summary>The wind in one picture. Each thing sways in a time of its own.</summary>
public readonly struct Wind(Atmosphere air, float time)
{
    readonly Vector2 _force = air.WindDirection * air.WindAmplitude;

    /// <summary>How far it moves a thing aside for each unit of height.</summary>
    public Vector2 BendAt(Vector3 place, float sway)
    {
        if (sway == 0) return default;
        float phase = time * 0.27f + place.X * 0.1f + place.Y * 0.07f;
        return _force * ((Swing(phase) + 0.5f * Swing(phase * 2.3f)) * sway);
    }

    /// <summary>A cheap swing from -1 to 1; whole numbers are one turn.</summary>
    static float Swing(float turns)
    {
        float part = MathF.Abs((turns - MathF.Floor(turns)) * 2 - 1);
        return part * part * (6 - 4 * part) - 1;
    }
}
