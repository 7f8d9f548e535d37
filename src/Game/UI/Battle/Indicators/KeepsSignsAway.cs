namespace Drellix.Game.UI.Battle;

/// <summary>No sign at the edge of the picture stands below this part of the display.</summary>
public sealed class KeepsSignsAway : Component
{
    public Area Area => ((UIRect)Transform).CanvasArea;

    protected override void OnEnabled() => World.Part<List<KeepsSignsAway>>().Add(this);

    protected override void OnDisabled() => World.Part<List<KeepsSignsAway>>().Remove(this);
}
