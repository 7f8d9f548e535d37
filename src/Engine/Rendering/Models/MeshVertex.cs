using System.Runtime.InteropServices;

namespace Drellix.Engine.Rendering.Models;

/// <summary>A corner of a flat-shaded face, packed as the host hands it to the graphics card.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct MeshVertex(Vector3 Place, uint Normal, uint Outward, uint Colour)
{
    /// <summary>Three signed bytes, x lowest.</summary>
    public static uint Pack(Vector3 direction)
    {
        direction = direction.Normal();
        return Part(direction.X) | Part(direction.Y) << 8 | Part(direction.Z) << 16;

        static uint Part(float value) => (byte)(sbyte)MathF.Round(value * 127);
    }

    /// <summary>Red lowest; the last byte says how much light counts, 0 for what shines by itself.</summary>
    public static uint Pack(Colour colour, float lit) => Byte(colour.R) | Byte(colour.G) << 8 | Byte(colour.B) << 16 | Byte(lit) << 24;

    static uint Byte(float value) => (uint)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
