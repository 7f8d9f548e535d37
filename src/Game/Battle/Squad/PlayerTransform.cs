namespace Drellix.Game.Battle.Squad;

/// <summary>How enemies, bullets, bosses and cameras find the player. A decoy may take the squad's place.</summary>
public sealed class PlayerTransform(Transform transform)
{
    public Transform Value { get; private set; } = transform;

    /// <summary>The squad itself, whatever enemies take for it.</summary>
    public Transform Squad { get; } = transform;

    public Vector3 GetPosition => Value.Position;

    public Quaternion GetRotation => Value.Rotation;

    /// <summary>Degrees.</summary>
    public Vector3 GetRotationEuler => Value.Euler;

    public void SetValue(Transform transform) => Value = transform;
}
