namespace Drellix.Game.Battle.Units;

/// <summary>For scenes where figures only live their lives: nothing is attacked.</summary>
public sealed class EmptyTarget : IModeTarget
{
    public Vector3 GetMainTargetPosition() => default;

    public Transform? GetMainTargetTransform() => null;

    public bool HaveMultipleTarget() => false;

    public IReadOnlyList<Transform> GetAllTargetTransforms() => [];

    public IReadOnlyList<Vector3> GetAllTargetPosition() => [];

    public float GetTargetHalfSize(int index) => 0;
}
