namespace Drellix.Game.Battle.Units;

/// <summary>Decides when a unit turns to another target. Each unit has its own.</summary>
public interface IModeTargetProcessor
{
    /// <param name="enemyDetectRange">In world units.</param>
    /// <param name="onTargetChanged">Called after each change.</param>
    void Init(float enemyDetectRange, Action onTargetChanged);

    /// <param name="playerDistance">From the unit, in world units.</param>
    void UpdateProcess(float playerDistance);

    void OnDestroy();
}
