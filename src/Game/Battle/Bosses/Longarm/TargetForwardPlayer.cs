/*
 * Answers its base with _predictDistant, wherever the squad is.
 */
namespace Drellix.Game.Battle.Bosses;

public sealed class TargetForwardPlayer : AMarkAheadAction
{
    protected override float DistanceFor(Vector3 squad) => _predictDistant;
}
