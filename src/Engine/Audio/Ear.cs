namespace Drellix.Engine.Audio;

/// <summary>Where the player listens from. Without a place everything is heard as if it were near.</summary>
public sealed class Ear
{
    /// <summary>Distance at which a sound is half as loud, in world units.</summary>
    const float HalfLoud = 13;

    /// <summary>Distance to the side at which a sound comes from one side only, but for <see cref="Widest"/>.</summary>
    const float Side = 11, Widest = 0.8f;

    /// <summary>Beyond this distance nothing begins: it would only take a voice from what is near.</summary>
    const float Reach = 26;

    /// <summary>Usually the camera's or the player's; the height above the ground doesn't count.</summary>
    public Transform? At { get; set; }

    internal bool Reaches(Vector3 place) => !At.IsAlive() || (place - At.Position).Flat().Length() < Reach;

    internal (float Gain, float Pan) Hear(Vector3 place)
    {
        if (!At.IsAlive()) return (1, 0);
        var way = (place - At.Position).Flat();
        return (1 / (1 + way.LengthSquared() / (HalfLoud * HalfLoud)), Math.Clamp(way.X / Side, -1, 1) * Widest);
    }
}
