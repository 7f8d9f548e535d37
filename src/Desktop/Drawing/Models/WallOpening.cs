namespace Drellix.Desktop.Drawing.Models;

/// <summary>Finds the walls that stand between the camera and what the player must see, and where they open for it.</summary>
public sealed class WallOpening
{
    /// <summary>A wall beside it hides nothing; only what stands this much nearer to the camera opens, in world units.</summary>
    const float Nearer = 0.3f;

    /// <summary>How far a wall may stand before it and still hide it, in world units.</summary>
    const float Reach = 5;

    Vector3 _place, _way;
    float _radius;

    /// <summary>Some wall of this picture opens.</summary>
    public bool IsNeeded { get; private set; }

    /// <summary>Its place on the map, and the way there from the camera.</summary>
    public Vector4 Kept { get; private set; }

    /// <summary>Middle and radius of the opening in the picture.</summary>
    public Vector4 Shape { get; private set; }

    public void Begin(in Frame frame)
    {
        (IsNeeded, _radius) = (false, 0);
        foreach (var kept in frame.Scenery.Kept.Items)
        {
            if (kept is not { IsInView: true }) continue;
            var view = frame.View;
            (_place, _radius) = (kept.Transform.Position + kept.Behind, kept.Radius);
            _way = Vector3.Normalize(view.Position - _place);
            var ahead = -_way.Flat().Normal();
            Kept = new Vector4(_place.Flat() - ahead * Nearer, ahead.X, ahead.Y);
            float pixels = _radius * frame.PixelsAt(_place);
            Shape = new Vector4(view.Project(_place).Flat(), 2 * pixels / frame.Size.X, 2 * pixels / frame.Size.Y);
            return;
        }
    }

    /// <summary>The wall may hide some of it.</summary>
    public bool Opens(Mesh wall)
    {
        if (_radius == 0) return false;
        var ball = wall.Bounds;
        var aside = ball.Centre - _place;
        float towards = Vector3.Dot(aside, _way), reach = ball.Radius + _radius;
        if (towards < -ball.Radius || aside.LengthSquared() - towards * towards > reach * reach) return false;
        // A ball says little about a long wall.
        var (low, high) = wall.Data.Foot;
        if (low != high && Vector3.Distance(wall.Transform.ToWorld(Vector3.Clamp(wall.Transform.ToLocal(_place), low, high)), _place) > Reach) return false;
        IsNeeded = true;
        return true;
    }
}
