namespace Drellix.Engine.Rendering;

/// <summary>Light, haze and wind of a scene.</summary>
public sealed class Atmosphere
{
    /// <summary>Towards the sun.</summary>
    public Vector3 Sun = Vector3.Normalize(new Vector3(-0.55f, -0.45f, -1));

    public Colour SunColour = new(0.60f, 0.54f, 0.42f), Sky = new(0.56f, 0.59f, 0.66f), Earth = new(0.40f, 0.38f, 0.42f);

    /// <summary>Colour of the distance; alpha is the most that it covers.</summary>
    public Colour Haze = new(0.96f, 0.80f, 0.62f, 0.75f);

    /// <summary>Distance from the middle of the picture where the haze begins, and how much further it is full.</summary>
    public float HazeFrom = 26, HazeDepth = 34;

    /// <summary>Colour of the shadows on the ground; alpha is how dark they are.</summary>
    public Colour Shade = new(0.07f, 0.09f, 0.14f, 0.4f);

    /// <summary>What wheels and rotors raise from the ground.</summary>
    public Colour Dust = new(0.91f, 0.82f, 0.65f);

    /// <summary>How much brighter figures stand than all around them, so that none sinks into a dark ground.</summary>
    public float Spot = 1;

    /// <summary>Around models.</summary>
    public Colour Outline = new(0.09f, 0.07f, 0.12f);

    /// <summary>The rules know them as "_WindDirection" and "_WindAmplitude"; plants sway by them.</summary>
    public Vector2 WindDirection = new(1, 0);

    public float WindAmplitude = 0.1f;
}
