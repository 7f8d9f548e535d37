namespace Drellix.Game.Battle.Units;

/// <summary>What enemies attack in a scene. The main target is the first of the list.</summary>
public interface IModeTarget
{
    Vector3 GetMainTargetPosition();

    Transform? GetMainTargetTransform();

    bool HaveMultipleTarget();

    IReadOnlyList<Transform> GetAllTargetTransforms();

    IReadOnlyList<Vector3> GetAllTargetPosition();

    /// <param name="index">In the list of targets.</param>
    float GetTargetHalfSize(int index);
}
