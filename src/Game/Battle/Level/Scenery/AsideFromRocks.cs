namespace Drellix.Game.Battle.Level;

/// <summary>
/// Rocks reach beyond their colliders. What stands beside one moves away from it and is smaller, so that it does not sink in;
/// its own collider stays.
/// </summary>
public sealed class AsideFromRocks : Component
{
    [Setting("From the middle, in world units: a nearer rock is in the way.")] float _reach = 1.1f;
    [Setting("World units.")] float _distance = 0.6f;
    [Setting("Its size beside a rock.")] float _size = 0.72f;

    protected override void OnStarted()
    {
        var place = Transform.Position.Flat();
        var away = Vector2.Zero;
        foreach (var side in (ReadOnlySpan<Vector2>)[Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY])
        {
            if (World.Physics.Ray(place, side, _reach, 1 << Layers.Obstacle, out _, triggers: false)) away -= side;
        }
        if (away == Vector2.Zero) return;
        Transform.Position += (away * _distance).At(0);
        Transform.LocalScale *= _size;
    }
}
