/*
 * Puts the unit on target 0 in Init and leaves it there, so onTargetChanged is not called and
 * UpdateProcess stays empty.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>The unit stays with the main target.</summary>
public sealed class CampaignModeProcessor(IEnemyTarget enemyTarget) : IModeTargetProcessor
{
    const int MainTarget = 0;

    public void Init(float enemyDetectRange, Action onTargetChanged) => enemyTarget.SetTargetIndex(MainTarget);

    public void UpdateProcess(float playerDistance)
    {
    }

    public void OnDestroy()
    {
    }
}
