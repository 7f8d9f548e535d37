using System.Runtime.InteropServices;

namespace Drellix.Desktop.Drawing.Models;

/// <summary>One copy of a mesh as the shaders read it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct ModelInstance
{
    public const int Size = 92;

    /// <summary>In place of the outline: burnt, without colours and without a line.</summary>
    public const float Charred = -1;

    /// <summary>The pose, row by row, for column vectors.</summary>
    public Vector4 Row0, Row1, Row2;

    /// <summary>Colour, and the outline in pixels.</summary>
    public Vector4 Tint;

    /// <summary>Dissolved, opacity.</summary>
    public Vector2 Fading;

    /// <summary>How far the wind moves it aside for each unit of height.</summary>
    public Vector2 Bend;

    /// <summary>How far its pale rim reaches beyond the outline, in pixels; 0 for none.</summary>
    public float Rim;

    /// <summary>By how much less deep it is drawn than it stands.</summary>
    public float Raise;

    /// <summary>Only for those who draw the shadows.</summary>
    public bool Casts;

    public void Place(Vector3 at, Quaternion rotation, Vector3 scale)
    {
        var x = Vector3.Transform(Vector3.UnitX, rotation) * scale.X;
        var y = Vector3.Transform(Vector3.UnitY, rotation) * scale.Y;
        var z = Vector3.Transform(Vector3.UnitZ, rotation) * scale.Z;
        Row0 = new Vector4(x.X, y.X, z.X, at.X);
        Row1 = new Vector4(x.Y, y.Y, z.Y, at.Y);
        Row2 = new Vector4(x.Z, y.Z, z.Z, at.Z);
    }
}
