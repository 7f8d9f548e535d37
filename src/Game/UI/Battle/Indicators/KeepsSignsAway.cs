namespace Drellix.Game.UI.Battle;

/// <summary>Neither signs at the edge of the picture nor the numbers of hits stand below this part of the display.</summary>
public sealed class KeepsSignsAway : Component
{
    public Area Area => ((UIRect)Transform).CanvasArea;

    protected override void OnEnabled() => World.Part<List<KeepsSignsAway>>().Add(this);

    protected override void OnDisabled() => World.Part<List<KeepsSignsAway>>().Remove(this);
}
