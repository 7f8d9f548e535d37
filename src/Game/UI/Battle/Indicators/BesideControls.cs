namespace Drellix.Game.UI.Battle;

/// <summary>
/// Moves a note that follows a thing of the field out from below the controls, and then off the squad: at the foot of the screen upwards,
/// else sideways.
/// </summary>
public sealed class BesideControls : Component
{
    /// <summary>Canvas units to the controls.</summary>
    const float Gap = 14;

    /// <summary>Canvas units a second.</summary>
    const float Speed = 1800;

    [Inject] readonly PlayerTransform _squad;

    /// <summary>Found on the same node.</summary>
    FollowPoint _place = null!;

    protected override void OnCreated() => _place = Object.Get<FollowPoint>()!;

    protected override void OnLate()
    {
        if (World.Scenery.Cameras.Main is not { } camera || _place.Target is not { } target) return;
        var point = camera.WorldToCanvas(target.Transform.Position + _place.Offset).Flat();
        var squad = OwnHealthPlace.SquadWithBar(_squad.Squad, camera);
        var way = Clear(point, ((UIRect)Transform).CanvasArea.Size / 2, squad) - point;
        _place.Shift = Vectors.Toward(_place.Shift, way, Speed * World.Time.Delta);
    }

    Vector2 Clear(Vector2 place, Vector2 half, in Area squad)
    {
        float edge = UIRect.Screen.X / 2 - half.X;
        place.X = Math.Clamp(place.X, -edge, edge);
        foreach (var part in World.Part<List<KeepsSignsAway>>())
        {
            var controls = part.Area.Grown(Gap);
            if (!controls.Touches(new Area(place - half, place + half))) continue;
            if (controls.Centre.Y < 0) place.Y = controls.Max.Y + half.Y;
            else place.X = controls.Centre.X < 0 ? controls.Max.X + half.X : controls.Min.X - half.X;
            if (squad.Touches(new Area(place - half, place + half))) place.Y = squad.Max.Y + half.Y;
        }
        return place;
    }
}
