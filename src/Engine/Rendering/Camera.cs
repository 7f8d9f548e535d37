namespace Drellix.Engine.Rendering;

/// <summary>
/// Looks along the forward axis of its object. Screen points count canvas units from the lower left corner, y up; rules
/// aim, home and test by the same projection that draws the picture.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Of the whole picture, in canvas units.</summary>
    public static readonly Vector2 Screen = UIRect.Screen;

    View _view;
    Vector3 _seenFrom;
    Vector2 _seenShift;
    Quaternion _seenAlong;
    float _seenAngle, _seenSize, _seenAspect;

    [Setting("Upright opening angle in degrees.")] public float FieldOfView { get; set; } = 41;

    [Setting("Half the height of the picture in world units, without perspective; 0 for a perspective camera.")]
    public float OrthographicSize { get; set; }

    [Setting("Looks at models from near: they keep their fine edges.")] public bool CloseUp { get; set; }

    [Setting("Nothing nearer is drawn, in world units.")] public float Near { get; set; } = 4;

    [Setting("Nothing further away is drawn, in world units.")] public float Far { get; set; } = 160;

    [Setting("Layers that it sees, as a mask.")] public int Sees { get; set; } = ~0;

    [Setting("Of several cameras the lower ones draw first; the lowest is the main one.")] public int Order { get; set; }

    [Setting("Height at the foot of the canvas that always lies behind something else, in canvas units; nothing is drawn there.")]
    public float Covered { get; set; }

    [Setting("Fills the picture before it draws; a clear one keeps what the cameras before it drew.")]
    public Colour Background { get; set; } = new(0.78f, 0.63f, 0.47f);

    /// <summary>
    /// Moves all that a perspective camera sees over the picture, in canvas units. The camera keeps its place, so that whatever rules
    /// measure from there stays the same.
    /// </summary>
    public Vector2 Shift { get; set; }

    /// <summary>Width of the picture over its height.</summary>
    public float Aspect { get; set; } = Screen.X / Screen.Y;

    public Vector3 Position => Transform.Position;

    public Vector3 Forward => Transform.Forward;

    /// <summary>What it sees now.</summary>
    public ref readonly View View
    {
        get
        {
            var (position, rotation) = (Transform.Position, Transform.Rotation);
            if (position != _seenFrom || rotation != _seenAlong || FieldOfView != _seenAngle
                || OrthographicSize != _seenSize || Aspect != _seenAspect || Shift != _seenShift || !_view.IsSet)
            {
                (_seenFrom, _seenAlong, _seenAngle, _seenSize, _seenAspect, _seenShift) = (position, rotation, FieldOfView, OrthographicSize, Aspect, Shift);
                _view = MakeView(position, rotation);
            }
            return ref _view;
        }
    }

    /// <summary>Where the picture is taken from, as seen from its place; see <see cref="Rendering.Glide"/>.</summary>
    public Vector3 Behind => Glide.Behind(World.Loop.StepShare);

    public Scenery Scenery { get; private set; } = null!;

    internal Glide Glide;

    /// <summary>Screen point, and the distance along the forward axis as z; a point behind the camera has a negative one.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var seen = View.Project(world);
        return new Vector3((seen.X + 1) / 2 * Screen.X, (seen.Y + 1) / 2 * Screen.Y, seen.Z);
    }

    /// <summary>The world point below a screen point, at a distance (z) along the forward axis.</summary>
    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var (from, along) = ScreenRay(screen.Flat());
        return from + along * (screen.Z / Vector3.Dot(along, Forward));
    }

    /// <summary>The line of sight through a screen point.</summary>
    public (Vector3 From, Vector3 Along) ScreenRay(Vector2 screen) => View.Ray(new Vector2(screen.X / Screen.X * 2 - 1, screen.Y / Screen.Y * 2 - 1));

    /// <summary>Where the line of sight through a screen point meets the plane of a height; null when it runs along it.</summary>
    public Vector3? ScreenToPlane(Vector2 screen, float z)
    {
        var (from, along) = ScreenRay(screen);
        return Vectors.MeetPlane(from, along, z);
    }

    /// <summary>Where the line of sight through a world point meets the plane of the given z.</summary>
    public Vector3? ThroughToPlane(Vector3 world, float z) =>
        Vectors.MeetPlane(world, OrthographicSize > 0 ? Forward : world - Position, z);

    /// <summary>Takes all but the place from another camera.</summary>
    public void CopyFrom(Camera other)
    {
        (FieldOfView, OrthographicSize, Near, Far) = (other.FieldOfView, other.OrthographicSize, other.Near, other.Far);
        (Sees, Background, Aspect) = (other.Sees, other.Background, other.Aspect);
    }

    /// <summary>What it would see from another place; the host shows shakes with it.</summary>
    public View MakeView(Vector3 position, Quaternion rotation) => OrthographicSize > 0
        ? View.Parallel(position, rotation, OrthographicSize, Aspect, Near, Far)
        : View.Perspective(position, rotation, FieldOfView, Aspect, Near, Far, Shift / Screen * 2);

    protected internal override void OnEnabled()
    {
        Scenery = Object.GetAbove<Stage>(withInactive: true)?.Scenery ?? World.Scenery;
        Glide = default;
        Scenery.Cameras.Add(this);
    }

    protected internal override void OnDisabled() => Scenery.Cameras.Remove(this);
}
