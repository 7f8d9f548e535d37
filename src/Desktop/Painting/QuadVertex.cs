using System.Runtime.InteropServices;

namespace Drellix.Desktop.Painting;

/// <summary>Which shader a quad needs.</summary>
public enum QuadFill : byte
{
    /// <summary>The first colour alone.</summary>
    Plain,
    /// <summary>Letters, icons and pictures.</summary>
    Texture,
    /// <summary>The rims of plates, and shadows.</summary>
    Plate,
    /// <summary>All of these, and sectors.</summary>
    Any,
}

/// <summary>How the shader fills a quad.</summary>
public enum QuadKind : byte
{
    /// <summary>Letters and icons: red of the texture takes the first colour, green without red the second.</summary>
    Tones,
    Picture,
    Plate,
    /// <summary>The blurred outline of a plate.</summary>
    Shadow,
    Sector,
}

/// <summary>One corner of a quad. All lengths are pixels, all colours premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct QuadVertex
{
    public Vector2 Place;
    /// <summary>Place in the texture, or from the middle of the shape, y downwards.</summary>
    public Vector2 At;
    /// <summary>Half width, half height, radius and cut of a plate; radius, inner radius, first and last angle of a sector.</summary>
    public Vector4 Shape;
    /// <summary>Border width or blur, then how far the ends of the cut are softened.</summary>
    public Vector2 Line;
    public uint First, Second;
    public QuadKind Kind;
    public byte Alpha, Glint, Grey;
}
