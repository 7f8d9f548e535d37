/*
 * Casts a flat ray from each node and tells whether one meets an obstacle, anew on each read.
 * BossNoTireSteeringMovement begins an escape on the long reach and cuts it short on the touch.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Feels for obstacles on one side of a vehicle.</summary>
public sealed class SteeringRaycast : Component
{
    /// <summary>World units.</summary>
    const float Touch = 0.1f;

    [Setting("Each looks ahead.", Required = true)] Transform[] _rayNodes = [];
    [Setting("World units.")] float _length = 3;
    [Setting("Layers of obstacles, as a mask.")] int _mask = 1 << Layers.Obstacle | 1 << Layers.Construct | 1 << Layers.HighBlock | 1 << Layers.Air;

    public bool IsIntersect => Meets(_length);

    public bool IsCollision => Meets(Touch);

    bool Meets(float length)
    {
        // The first hit settles it; without nodes the answer is false.
        foreach (var node in _rayNodes)
            if (World.Physics.Ray(node.Position.Flat(), node.Forward.Flat(), length, _mask, out _)) return true;
        return false;
    }
}
