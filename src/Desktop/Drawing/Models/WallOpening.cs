namespace Drellix.Desktop.Drawing.Models;

/// <summary>Finds the walls and machines that stand between the camera and what the player must see, and where they open for it.</summary>
public sealed class WallOpening
{
    /// <summary>A wall beside it hides nothing; only what stands this much nearer to the camera opens, in world units.</summary>
    const float Nearer = 0.3f;

    /// <summary>The higher, the further behind it a wall hides something: a unit up counts as this much nearer to the camera.</summary>
    const float Lean = 0.4f;

    /// <summary>How far a wall may stand before it and still hide it, in world units.</summary>
    const float Reach = 5;

    /// <summary>A machine is drawn as far as this above the ground: nobody hides below that.</summary>
    const float Floor = 0.3f;

    /// <summary>
    /// What has to be seen is drawn as if it were this much nearer to the camera, in world units: above all that drives, below all that flies.
    /// </summary>
    const float Raise = 1.6f;

    /// <summary>How far beside the line of sight a machine may end and still hide some of it, in world units.</summary>
    const float Beside = 1;

    Vector3 _place, _way;
    float _radius;

    /// <summary>Something in this picture opens.</summary>
    public bool IsNeeded { get; private set; }

    /// <summary>The plane behind which a wall stays whole.</summary>
    public Vector4 WallPlane { get; private set; }

    /// <summary>The plane below which a machine stays whole.</summary>
    public static Vector4 FigurePlane { get; } = new(0, 0, -1, -Floor);

    /// <summary>Middle and radius of the opening in the picture.</summary>
    public Vector4 Shape { get; private set; }

    /// <summary>By how much less deep what has to be seen is drawn.</summary>
    public float Foremost { get; private set; }

    public void Begin(in Frame frame)
    {
        (IsNeeded, _radius, Foremost) = (false, 0, 0);
        foreach (var kept in frame.Scenery.Kept.Items)
        {
            if (kept is not { IsInView: true }) continue;
            var view = frame.View;
            (_place, _radius) = (kept.Transform.Position + kept.Behind, kept.Radius);
            _way = Vector3.Normalize(view.Position - _place);
            var nearer = _way.Flat().Normal();
            WallPlane = new Vector4(nearer, -Lean, Lean * _place.Z - Vector2.Dot(_place.Flat(), nearer) - Nearer);
            float pixels = _radius * frame.PixelsAt(_place);
            Shape = new Vector4(view.Project(_place).Flat(), 2 * pixels / frame.Size.X, 2 * pixels / frame.Size.Y);
            Foremost = DepthAt(view, _place) - DepthAt(view, _place + _way * Raise);
            return;
        }
    }

    /// <summary>It may hide some of it.</summary>
    public bool Opens(Mesh mesh)
    {
        if (_radius == 0 || (mesh.Role == MeshRole.Figure && !mesh.Opens) || mesh.Role == MeshRole.Ground) return false;
        var ball = mesh.Bounds;
        var aside = ball.Centre - _place;
        float towards = Vector3.Dot(aside, _way), reach = ball.Radius + _radius;
        if (towards < -ball.Radius || aside.LengthSquared() - towards * towards > reach * reach) return false;
        // A ball says little about what is long.
        bool isNear = mesh.Role == MeshRole.Figure ? Gap(mesh, mesh.Data.Box, _place + _way * towards) <= Beside
            : mesh.Data.Foot.Low == mesh.Data.Foot.High || Gap(mesh, mesh.Data.Foot, _place) <= Reach;
        IsNeeded |= isNear;
        return isNear;
    }

    static float DepthAt(in View view, Vector3 place)
    {
        var point = Vector4.Transform(place, view.Matrix);
        return point.Z / point.W;
    }

    static float Gap(Mesh mesh, (Vector3 Low, Vector3 High) box, Vector3 place) =>
        Vector3.Distance(mesh.Transform.ToWorld(Vector3.Clamp(mesh.Transform.ToLocal(place), box.Low, box.High)), place);
}
