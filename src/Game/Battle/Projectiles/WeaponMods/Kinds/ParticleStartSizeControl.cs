namespace Drellix.Game.Battle.Projectiles;

/// <summary>The beam that is seen of a ray. It begins at its own place and reaches along its forward axis.</summary>
public sealed class ParticleStartSizeControl : Component
{
    [Setting("Is stretched to the length of the beam; one world unit long as it was made.")] Transform _beam;
    [Setting("Stands at the end of the beam.")] Transform? _end;

    public Vector2 CurrentDirection => Transform.Forward.Flat();

    public void Init(Vector3 position, Quaternion rotation, float length)
    {
        Transform.Place(position, rotation);
        SetStartSize(length);
    }

    /// <param name="length">World units.</param>
    public void SetStartSize(float length)
    {
        _beam.Object.Show();
        _beam.LocalScale = _beam.LocalScale with { Z = MathF.Max(0.01f, length) };
        _end?.LocalPosition = new Vector3(0, 0, length);
    }

    public void FixRotation(Quaternion rotation) => Transform.Rotation = rotation;

    public void Off() => _beam.Object.Hide();
}
