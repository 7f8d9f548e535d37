/*
 * Stays with one target from call to call: while the kept one lives and is in range, FindTarget
 * returns early and leaves Target and HasTarget as they are; otherwise TargetChoice picks the best
 * on screen.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Keeps its target while that lives and stays in range.</summary>
public class LockAiming : AAiming
{
    protected ICombat? _cached;

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        if (_cached is not null && KeepsTarget(currentPosition, range)) return;
        _cached = null;
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag);
        choice.LookAtAll(OnScreen);
        HasTarget = choice.IsAnyThere;
        if (choice.Target is null) return;
        Target = choice.Target;
        _cached = choice.Combat;
    }

    /// <summary>
    /// Sight is not tested, so a wall in between does not end the lock.
    /// </summary>
    bool KeepsTarget(Vector3 position, float range) =>
        Target.IsAlive() && !_cached!.IsDestroyed() && Vector2.Distance(position.Flat(), Target.Position.Flat()) <= range;
}
