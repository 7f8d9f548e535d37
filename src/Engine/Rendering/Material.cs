namespace Drellix.Engine.Rendering;

/// <summary>
/// The values that a look is drawn with. A look has its own; several may share one and then change together. Rules may
/// also set them by the names that they know: "_OutlineWidth", "_Health", "_DissolveAmount", "_Arc2".
/// </summary>
public sealed class Material
{
    /// <summary>Times the colours of the look. Factors above 1 brighten towards white.</summary>
    public Colour Colour = Colour.White;

    /// <summary>Of the dark line around a model, in canvas units; below 0 takes that of the model.</summary>
    public float OutlineWidth = -1;

    /// <summary>Of the pale rim around that line, in canvas units: with it one finds a model on dark and busy ground.</summary>
    public float RimWidth;

    /// <summary>Burnt: a model shows dark greys in place of its colours, and has neither line nor rim.</summary>
    public bool IsCharred;

    /// <summary>0 for whole, 1 for gone.</summary>
    public float DissolveAmount;

    /// <summary>The part of a bar that is filled, from the left.</summary>
    public float Health = 1;

    /// <summary>Degrees that are cut out of a ring, clockwise from the top: 0 shows all of it.</summary>
    public float Arc;

    /// <summary>Moves the picture, in shares of its size.</summary>
    public Vector2 Offset;

    public void Set(string name, float value) => Number(name) = value;

    public float Get(string name) => Number(name);

    ref float Number(string name)
    {
        switch (name)
        {
            case "_OutlineWidth": return ref OutlineWidth;
            case "_DissolveAmount": return ref DissolveAmount;
            case "_Health": return ref Health;
            case "_Arc2": return ref Arc;
            default: throw Unknown(name);
        }
    }

    static ArgumentException Unknown(string name) => new($"A material has no value \"{name}\".");
}
