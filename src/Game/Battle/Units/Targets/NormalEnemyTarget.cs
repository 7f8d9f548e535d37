/*
 * Keeps one unit's target index and looks up position, transform and size in the scene's
 * IModeTarget at each call, so moving targets stay current.
 */
namespace Drellix.Game.Battle.Units;

public sealed class NormalEnemyTarget(IModeTarget modeTarget) : IEnemyTarget
{
    public int TargetIndex { get; private set; }

    public float TargetHalfSize => modeTarget.GetTargetHalfSize(TargetIndex);

    public void SetTargetIndex(int newIndex) => TargetIndex = newIndex;

    public Vector3 GetCurrentTargetPosition() => modeTarget.GetAllTargetPosition()[TargetIndex];

    public Transform? GetCurrentTargetTransform() => modeTarget.GetAllTargetTransforms()[TargetIndex];
}
