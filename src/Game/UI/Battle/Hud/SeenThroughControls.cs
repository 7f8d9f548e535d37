namespace Drellix.Game.UI.Battle;

/// <summary>
/// Controls above it grow pale, for what one must see in time. Marks on the ground have it: many lie there before anything is dangerous, so that
/// no <see cref="IDanger"/> tells of them.
/// </summary>
public sealed class SeenThroughControls : Component
{
    [Setting("World units.")] float _radius = 1;
    [Setting("World units across a lane, which is as long as its object is high; 0 for what is round.")] float _lane;
    [Setting("The lane leads forward, as beams do, and is as long as its object is deep.")] bool _ahead;

    public float Radius => _lane > 0 ? _lane / 2 : _radius;

    /// <summary>The other end of a lane. It begins at its object.</summary>
    public Vector3 End => _lane > 0 ? Transform.ToWorld(_ahead ? Vector3.UnitZ : Vector3.UnitY) : Transform.Position;

    protected override void OnEnabled() => World.Part<List<SeenThroughControls>>().Add(this);

    protected override void OnDisabled() => World.Part<List<SeenThroughControls>>().Remove(this);
}
