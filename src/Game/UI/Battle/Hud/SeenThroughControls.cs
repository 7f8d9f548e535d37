namespace Drellix.Game.UI.Battle;

/// <summary>
/// Controls above it grow pale, for what one must see in time. Marks on the ground have it: many lie there before anything is dangerous, so that
/// no <see cref="IDanger"/> tells of them.
/// </summary>
public sealed class SeenThroughControls : Component
{
    [Setting("World units.")] float _radius = 1;

    public float Radius => _radius;

    protected override void OnEnabled() => World.Part<List<SeenThroughControls>>().Add(this);

    protected override void OnDisabled() => World.Part<List<SeenThroughControls>>().Remove(this);
}
