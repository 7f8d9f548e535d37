namespace Drellix.Desktop.Drawing.Models;

/// <summary>What the shadow of a mesh depends on, wherever it stands: how it is turned, its height, the sun and the size of a pixel.</summary>
public readonly record struct ShadowPose(Vector4 Row0, Vector4 Row1, Vector4 Row2, float Pixel);
