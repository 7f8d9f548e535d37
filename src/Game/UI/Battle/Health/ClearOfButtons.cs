namespace Drellix.Game.UI.Battle;

/// <summary>Lets a sign that follows the squad slide aside where the buttons of skill and repair lie over it.</summary>
public sealed class ClearOfButtons : Component
{
    /// <summary>Canvas units.</summary>
    const float Gap = 16;

    /// <summary>Canvas units a second.</summary>
    const float SlideSpeed = 1500;

    FollowPoint _place;
    UIRect? _buttons;
    float _aside;

    protected override void OnCreated() => _place = Object.GetOrAdd<FollowPoint>();

    protected override void OnStarted() => _buttons = World.Scenes.FindFirst<VehicleSkillUI>()?.Transform as UIRect;

    protected override void OnFrame()
    {
        float wanted = _buttons is null ? 0 : WayOut(_buttons.CanvasArea, ((UIRect)Transform).CanvasArea);
        float next = Vectors.Toward(_aside, wanted, SlideSpeed * World.Time.Delta);
        _place.Shift += new Vector2(next - _aside, 0);
        _aside = next;
    }

    /// <summary>Towards the middle of the screen.</summary>
    /// <param name="own">Where the sign is, moved aside as far as it is now.</param>
    float WayOut(in Area buttons, in Area own)
    {
        if (own.Min.Y > buttons.Max.Y + Gap || own.Max.Y < buttons.Min.Y - Gap) return 0;
        if (buttons.Centre.X > 0) return MathF.Min(0, buttons.Min.X - Gap - (own.Max.X - _aside));
        return MathF.Max(0, buttons.Max.X + Gap - (own.Min.X - _aside));
    }
}
