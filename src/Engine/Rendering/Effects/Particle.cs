namespace Drellix.Engine.Rendering.Effects;

/// <summary>One flying picture or model, in the world or, for a system that takes them along, in the object's own space.</summary>
public struct Particle
{
    public Vector3 Place, Way;
    /// <summary>Degrees.</summary>
    public float Angle;
    /// <summary>As it is drawn now.</summary>
    public float Size;
    public Colour Colour;

    internal float Age, Life, FirstSize, Spin;
}
