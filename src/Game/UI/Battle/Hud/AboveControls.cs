namespace Drellix.Game.UI.Battle;

/// <summary>Draws what flies with the squad above the row of controls. It fights from where it is: battles know nothing of this.</summary>
public sealed class AboveControls : Component
{
    /// <summary>Canvas units from the lower edge to the middle of what still stands clear of the row.</summary>
    const float Row = 330;

    /// <summary>World units: whatever is further below lies there for good.</summary>
    const float Most = 2;

    readonly List<Visual> _looks = [];

    protected override void OnStarted() => Object.GetAllBelow(_looks, withInactive: true);

    protected override void OnLate()
    {
        if (World.Scenery.Cameras.Main is not { } camera) return;
        var place = Transform.Position;
        float height = camera.WorldToCanvas(place).Y, unit = camera.WorldToCanvas(place + Vector3.UnitY).Y - height;
        var aside = Vector3.UnitY * Math.Clamp((Row - UIRect.Screen.Y / 2 - height) / unit, 0, Most);
        foreach (var look in _looks) look.Aside = aside;
    }
}
