namespace Drellix.Game.UI.Battle;

/// <summary>Where the health of the squad stands: below the vehicle, and closer the smaller a wide picture shows that.</summary>
public static class OwnHealthPlace
{
    /// <summary>World units from the squad.</summary>
    public static readonly Vector3 Offset = new(0, -2.2f, 0);

    /// <summary>The bar, in canvas units from its middle.</summary>
    static readonly Area _bar = new(new Vector2(-94, -16), new Vector2(94, 16));

    /// <returns>What the bar covers of the canvas.</returns>
    public static Area BarOf(Transform squad, Camera camera) => _bar.Moved(Of(squad, camera));

    /// <returns>The middle of the bar on the canvas.</returns>
    public static Vector2 Of(Transform squad, Camera camera) => camera.WorldToCanvas(squad.Position + Offset).Flat();
}
