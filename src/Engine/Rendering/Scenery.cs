namespace Drellix.Engine.Rendering;

/// <summary>
/// All that is drawn of one 3D scene: the looks that are switched on, by kind, and the cameras and light that show
/// them. The world has one; every <see cref="Stage"/> has one of its own. The host reads it once a frame.
/// </summary>
public sealed class Scenery
{
    public Registry<Mesh> Meshes { get; } = new();

    public Registry<Sprite> Sprites { get; } = new();

    public Registry<Stroke> Strokes { get; } = new();

    public Registry<Trail> Trails { get; } = new();

    public Registry<Patch> Patches { get; } = new();

    public Registry<Shadow> Shadows { get; } = new();

    public Registry<Particles> Particles { get; } = new();

    public Registry<ViewArea> ViewAreas { get; } = new();

    /// <summary>The first one in view counts.</summary>
    public Registry<KeptInSight> Kept { get; } = new();

    /// <summary>In the order in which they draw.</summary>
    public CameraList Cameras { get; } = new();

    public Camera? MainCamera => Cameras.Main;

    public Atmosphere Atmosphere { get; set; } = new();
}
