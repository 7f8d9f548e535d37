using System.Runtime.InteropServices;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>What fills a flat shape; the shader knows them by these numbers.</summary>
public enum FlatForm : byte { Picture, Bar, Ring, Danger, Pool }

[StructLayout(LayoutKind.Sequential)]
public struct FlatVertex(Vector3 place, Vector2 uv, uint paint, uint form)
{
    public Vector3 Place = place;
    public Vector2 Uv = uv;
    /// <summary>Premultiplied; red lowest.</summary>
    public uint Paint = paint;
    public uint Form = form;

    /// <summary>A colour brighter than white covers less of what lies below it and so glows.</summary>
    public static uint Pack(Colour colour)
    {
        float over = MathF.Max(1, MathF.Max(colour.R, MathF.Max(colour.G, colour.B))), alpha = Math.Clamp(colour.A, 0, 1), shown = alpha / over;
        return Byte(colour.R * shown) | Byte(colour.G * shown) << 8 | Byte(colour.B * shown) << 16 | Byte(shown) << 24;
    }

    /// <param name="first">0 to 255, as the form needs it.</param>
    public static uint Pack(FlatForm form, float first = 0, float second = 0) =>
        (uint)form | (uint)Math.Clamp(first, 0, 255) << 8 | (uint)Math.Clamp(second, 0, 255) << 16;

    static uint Byte(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
