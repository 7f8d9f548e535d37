namespace Drellix.Engine.UI.Effects;

/// <summary>Keeps a node of the canvas over a thing of the 3D world, for bars, names and arrows.</summary>
public sealed class FollowPoint : Component
{
    [Setting("What it follows; without one the offset is a place in the world.")] public SceneObject? Target { get; set; }

    [Setting("From the target, in world units.")] public Vector3 Offset { get; set; }

    [Setting("From the point on the canvas, in canvas units.")] public Vector2 Shift { get; set; }

    [Setting("Lets nothing of it leave the screen at the sides, such as of a text over a thing at the edge.")] public bool StaysWhole { get; set; }

    [Setting("Canvas units at the top of the screen in which it is hidden, for something else stands there; 0 for none.")] public float TopRoom { get; set; }

    protected internal override void OnEnabled()
    {
        World.UI.Followers.Add(this);
        Follow();
    }

    protected internal override void OnDisabled() => World.UI.Followers.Remove(this);

    /// <summary>After everything has moved, just before the layout.</summary>
    internal void Follow()
    {
        if (Target is { IsGone: true } || World.Scenery.Cameras.Main is not { } camera || Transform is not UIRect rect) return;
        var point = camera.WorldToCanvas((Target?.Transform.Position ?? default) + Offset);
        // What lies behind the camera would show up on the wrong side.
        rect.IsShown = point.Z > 0 && (TopRoom == 0 || point.Y + Shift.Y < UIRect.Screen.Y / 2 - TopRoom);
        if (!rect.IsShown) return;
        var place = point.Flat() + Shift;
        if (StaysWhole)
        {
            float room = MathF.Max(0, (UIRect.Screen.X - rect.CanvasArea.Width) / 2);
            place.X = Math.Clamp(place.X, -room, room);
        }
        rect.Position = place.At(rect.Position.Z);
    }
}
