namespace Drellix.Game.UI.Battle;

/// <summary>Where the health of the squad stands: below the vehicle, and closer the smaller a wide picture shows that.</summary>
public static class OwnHealthPlace
{
    /// <summary>World units from the squad.</summary>
    public static readonly Vector3 Offset = new(0, -2.2f, 0);

    /// <summary>Canvas units from the middle of the bar to its end.</summary>
    public const float HalfBar = 94;

    /// <summary>Canvas units from the bar to what stands below it.</summary>
    const float BelowBar = 12;

    /// <summary>The squad without it, in canvas units from its middle.</summary>
    static readonly Area _squad = new(new Vector2(-110), new Vector2(110));

    /// <summary>The bar, in canvas units from its middle.</summary>
    static readonly Area _bar = new(new Vector2(-HalfBar, -16), new Vector2(HalfBar, 16));

    /// <returns>What the bar covers of the canvas.</returns>
    public static Area BarOf(Transform squad, Camera camera) => _bar.Moved(Of(squad, camera));

    /// <summary>The bar stands further below the closer the camera is.</summary>
    /// <returns>What squad and bar cover of the canvas, with some room.</returns>
    public static Area SquadWithBar(Transform squad, Camera camera)
    {
        var area = _squad.Moved(camera.WorldToCanvas(squad.Position).Flat());
        return area with { Min = area.Min with { Y = MathF.Min(area.Min.Y, BarOf(squad, camera).Min.Y - BelowBar) } };
    }

    /// <returns>The middle of the bar on the canvas.</returns>
    public static Vector2 Of(Transform squad, Camera camera) => camera.WorldToCanvas(squad.Position + Offset).Flat();
}
