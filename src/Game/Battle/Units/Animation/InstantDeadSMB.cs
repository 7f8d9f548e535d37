/*
 * Despawns the enemy found above the animator on entry to the state, and ignores any other object.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Clears the unit away at once.</summary>
public sealed class InstantDeadSMB : StateBehaviour
{
    public override void OnEnter(in StateInfo state)
    {
        if (Animator.Object.GetAbove<BaseEnemy>() is { } unit) PoolServices.DeSpawnEnemy(unit.Object, destroyIfNotPooled: true);
    }
}
