/*
 * Serves units without motions: commands do nothing and TriggeredShot is true at once, so whoever
 * waits for it fires without delay. Subclasses override only the calls they react to.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Nothing is animated.</summary>
public class EmptyAnimator : AEnemyAnimator
{
    public override bool TriggeredShot => true;

    public override void TriggerShoot()
    {
    }

    public override void SetMovement(int speed)
    {
    }

    public override void SetAiming(bool isAiming)
    {
    }

    public override void SetKnock(bool knock)
    {
    }

    public override void SetDead(bool dead)
    {
    }

    public override void Active(bool active)
    {
    }
}

/// <summary>The boat is gone as soon as it is dead.</summary>
public sealed class SuicideBoatAnimator : EmptyAnimator
{
    [Setting] BaseEnemy _unit;

    public override void SetDead(bool dead)
    {
        // Only a true value removes the boat; one that did not come from a pool is to be destroyed
        // instead.
        if (dead) PoolServices.DeSpawnEnemy(_unit.Object, destroyIfNotPooled: true);
    }
}
