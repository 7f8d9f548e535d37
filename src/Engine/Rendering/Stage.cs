namespace Drellix.Engine.Rendering;

/// <summary>
/// A small 3D scene of its own, shown as a picture: a turning vehicle on a screen, a portrait. What stands below it is seen
/// by its own camera alone. Several images may show the same stage.
/// </summary>
public sealed class Stage : Component
{
    Transform _floor = null!;
    SceneObject? _model;

    [Setting("Template that it shows.")] SceneObject? _show;

    [Setting("Turn of the model in degrees; 0 faces away.")] public float Turn { get; set; } = 145;

    [Setting("Degrees a second that it turns by itself, on real time.")] public float Spin { get; set; }

    [Setting("Height in world units that fits into the picture.")] public float Height { get; set; } = 2.6f;

    [Setting("Height of the point in the middle of the picture, in world units.")] public float Middle { get; set; } = 0.5f;

    [Setting("Degrees above the horizon from which one looks.")] public float Above { get; set; } = 32;

    [Setting("Upright opening angle in degrees.")] public float FieldOfView { get; set; } = 13;

    public Camera Camera { get; private set; } = null!;

    /// <summary>Only what stands below the stage.</summary>
    public Scenery Scenery { get; } = new();

    /// <summary>Stands on the floor of the stage. The one before it is destroyed.</summary>
    public SceneObject? Model
    {
        get => _model.Alive();
        set
        {
            if (_model == value) return;
            if (_model.IsAlive()) _model.Destroy();
            _model = value;
            if (value is null) return;
            value.Transform.SetParent(_floor, keepWorld: false);
            value.Transform.PlaceLocal(default, Quaternion.Identity);
        }
    }

    /// <summary>Brings the model into the middle of a square picture, as large as it can be.</summary>
    public void Fit()
    {
        // Near ends look a little larger than they are.
        const float Margin = 1.2f;
        if (Model is not { } model) return;
        Frame();
        var (right, up) = (Camera.Transform.Right, Camera.Transform.Up);
        Vector2 low = new(float.PositiveInfinity), high = new(float.NegativeInfinity);
        foreach (var mesh in model.GetAllBelow<Mesh>())
            foreach (var vertex in mesh.Data.Vertices)
            {
                var place = mesh.Transform.ToWorld(vertex.Place);
                var seen = new Vector2(Vector3.Dot(place, right), Vector3.Dot(place, up));
                (low, high) = (Vector2.Min(low, seen), Vector2.Max(high, seen));
            }
        if (low.X > high.X) return;
        var middle = (low + high) / 2;
        model.Transform.Position -= right * middle.X;
        Middle = middle.Y / MathF.Cos(Above * (MathF.PI / 180));
        Height = MathF.Max(high.X - low.X, high.Y - low.Y) * Margin;
        Frame();
    }

    protected internal override void OnCreated()
    {
        // Models stand on the map, so that light and shadows fall on them as in battle.
        _floor = new SceneObject("Floor", Transform).Transform;
        Camera = new SceneObject("Camera", Transform).Add<Camera>();
        Camera.Background = Colour.Clear;
        Camera.Near = 1;
        var air = Scenery.Atmosphere;
        (air.Haze, air.Sky, air.Earth) = (Colour.Clear, new Colour(0.62f, 0.65f, 0.72f), new Colour(0.54f, 0.52f, 0.56f));
        Frame();
        if (_show is not null) Model = World.Content.Make(_show, _floor);
    }

    protected internal override void OnEnabled() => World.ViewPass.Add(Scenery);

    protected internal override void OnDisabled() => World.ViewPass.Remove(Scenery);

    protected internal override void OnLate()
    {
        Turn += Spin * World.Time.RealDelta;
        Frame();
    }

    void Frame()
    {
        // Wherever the stage itself is, and however a screen moves and scales it.
        var scale = Transform.Scale;
        _floor.LocalScale = new Vector3(scale.X == 0 ? 0 : 1 / scale.X, scale.Y == 0 ? 0 : 1 / scale.Y, scale.Z == 0 ? 0 : 1 / scale.Z);
        _floor.Place(default, Rotations.FromEuler(0, 0, -Turn) * Rotations.OnMapUp);
        var (height, away) = MathF.SinCos(Above * (MathF.PI / 180));
        float distance = Height / 2 / MathF.Tan(FieldOfView * (MathF.PI / 360));
        var forward = new Vector3(0, away, height);
        Camera.Transform.Place(new Vector3(0, 0, -Middle) - forward * distance, Rotations.Look(forward, -Vector3.UnitZ));
        (Camera.FieldOfView, Camera.Far) = (FieldOfView, distance * 2 + 10);
    }
}
