namespace Drellix.Engine.Rendering;

/// <summary>A part of space that something is sure to lie in.</summary>
public readonly record struct Sphere(Vector3 Centre, float Radius);
