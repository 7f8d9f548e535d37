/*
 * Finds a main target and notes the score of each one that could be hit, so that a further barrel
 * can be given another. FindTarget fills the table through the Seen callback and then takes the
 * chosen Target out; GetBest searches what is left. Sub-targets therefore date from the latest
 * FindTarget.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Remembers all that could be hit besides the main target, for guns with several barrels.</summary>
public class MultiAiming : AAiming
{
    readonly Dictionary<Transform, float> _orderEnemies = [];
    /// <summary>
    /// Made once in the constructor and reused by each search.
    /// </summary>
    readonly Action<Transform, float> _note;
    Transform? _subTarget;

    public MultiAiming() => _note = (target, score) => _orderEnemies.TryAdd(target, score);

    public override void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag)
    {
        // Forgotten with the old scores, or GetBest could return a target of the search before.
        _subTarget = null;
        _orderEnemies.Clear();
        var choice = new TargetChoice(currentPosition.Flat(), range, layerMask, exceptionTag) { Seen = _note };
        choice.LookAtAll(OnScreen);
        HasTarget = choice.IsAnyThere;
        if (choice.Target is null) return;
        Target = choice.Target;
        _orderEnemies.Remove(choice.Target);
    }

    /// <summary>The best one besides the main target.</summary>
    public Transform? GetSubTarget() => GetBest(null);

    protected Transform? GetBest(Predicate<Transform>? isAllowed)
    {
        float best = float.NegativeInfinity;
        foreach (var (target, score) in _orderEnemies)
        {
            // Score is compared first, so the condition is asked only of those that would win.
            // Without a condition the call gives null, which is not false, and all pass.
            if (score <= best || isAllowed?.Invoke(target) == false) continue;
            best = score;
            _subTarget = target;
        }
        return _subTarget;
    }
}

/// <summary>Knows a second target near the line to the first one.</summary>
public sealed class ShoulderRocketAiming : MultiAiming
{
    /// <summary>Degrees.</summary>
    float _checkAngle = 40;

    public void SetCheckAngle(float angle) => _checkAngle = angle;

    public Transform? GetSubTarget(Transform barrel)
    {
        if (Target is not { } main) return null;
        var here = barrel.Position.Flat();
        var line = main.Position.Flat() - here;
        // The angle is seen from the barrel: at 40 degrees, a target 30 off the line passes and
        // one 50 off does not.
        return GetBest(target => Vectors.AngleBetween(target.Position.Flat() - here, line) <= _checkAngle);
    }
}
