namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Arrows at the rim of the picture: to the nearest hunters that it does not show, and to the next prison.</summary>
public sealed class TrialArrows : Component
{
    /// <summary>World units from which a unit outside the picture is worth an arrow.</summary>
    const float Near = 26;

    [Setting(Required = true)] UIRect[] _threats = null!;
    [Setting(Required = true)] UIRect _goal = null!;
    [Setting("Distance from the sides of the screen: left, top, right, bottom.")] Sides _margin = new(60, 170, 60, 60);

    protected override void OnLate()
    {
        int shown = 0;
        var vehicle = TrialVehicle.Instance.Position;
        foreach (var unit in TrialCrowd.Instance.Units)
            if (shown < _threats.Length && !unit.IsDown && Vector2.DistanceSquared(unit.Position, vehicle) < Near * Near
                && Point(_threats[shown], unit.Position))
                shown++;
        for (; shown < _threats.Length; shown++) _threats[shown].IsShown = false;

        TrialPrison? next = null;
        foreach (var prison in TrialPrison.Closed(World))
            if (next is null || Away(prison) < Away(next)) next = prison;
        _goal.IsShown = next is not null && Point(_goal, next.Transform.Position.Flat());

        float Away(TrialPrison prison) => Vector2.DistanceSquared(prison.Transform.Position.Flat(), vehicle);
    }

    /// <summary>False for what is in the picture.</summary>
    bool Point(UIRect arrow, Vector2 place)
    {
        var at = World.Scenery.Cameras.Main!.WorldToCanvas(place.At(0));
        var point = at.Flat();
        if (at.Z <= 0 || UIRect.ScreenArea.Contains(point)) return arrow.IsShown = false;
        var inside = UIRect.ScreenArea.Inside(_margin);
        arrow.Position = Vector2.Clamp(point, inside.Min, inside.Max).At(0);
        arrow.Euler = new Vector3(0, 0, Angles.FromUp(point - arrow.Position.Flat()));
        return arrow.IsShown = true;
    }
}
