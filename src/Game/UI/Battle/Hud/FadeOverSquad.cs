namespace Drellix.Game.UI.Battle;

/// <summary>Lets one see the squad through controls while it drives below them.</summary>
public sealed class FadeOverSquad : Component
{
    const float Faded = 0.35f;

    /// <summary>Opacity a second.</summary>
    const float Speed = 4;

    /// <summary>Canvas units from the squad's middle to its edge.</summary>
    const float SquadSize = 70;

    [Inject] readonly PlayerTransform _squad;

    UIRect Controls => (UIRect)Transform;

    protected override void OnFrame() => Controls.Alpha = Vectors.Toward(Controls.Alpha, IsOverSquad() ? Faded : 1, Speed * World.Time.Delta);

    bool IsOverSquad()
    {
        if (World.Scenery.Cameras.Main is not { } camera) return false;
        var area = Controls.CanvasArea;
        var place = camera.WorldToCanvas(_squad.GetPosition).Flat();
        return Vector2.Distance(place, Vector2.Clamp(place, area.Min, area.Max)) < SquadSize;
    }
}
