/*
 * Binds the modifier that gathers extra health for enemies, and declares the signals about enemies
 * and constructions on the container's bus. SpawnEnemyOnInvoke, for one, fires the
 * EnemySpawnSignal declared here.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>What the enemies of a battle share, and what they tell it.</summary>
public sealed class EnemyInstaller : IInstaller
{
    public void Install(Container container)
    {
        // Its sum cannot shrink, since AddHealthMod takes negative amounts as 0: calls with 10, -5
        // and 20 leave 30 percent.
        container.Bind<EnemyStatLevelModifier>().AtStart();
        var signals = container.Signals;
        signals.Declare<EnemyGotDmgSignal>(optional: true);
        signals.Declare<EnemyDeathRecordedSignal>(optional: true);
        // Declarations without the argument, like this one, take the default of Declare.
        signals.Declare<BossDieSignal>();
        signals.Declare<EnemySpawnSignal>();
        signals.Declare<EnemyKnockBackSignal>(optional: true);
        signals.Declare<EnemyDetectPlayerSignal>(optional: true);
        signals.Declare<PatrolEnemyActiveAggroSignal>(optional: true);
        signals.Declare<ConstructionExplodeSignal>();
        signals.Declare<ConstructionUntargetableSignal>();
        signals.Declare<NonTargetDestroyableObjectDestroyedSignal>(optional: true);
        signals.Declare<EnemyAggroSignal>(optional: true);
        signals.Declare<EnemyUntargetableSignal>();
        signals.Declare<EnemyTargetPlayerSignal>(optional: true);
        signals.Declare<EnemyDetectRangeChangedSignal>(optional: true);
        signals.Declare<EnemyFireRangeChangedSignal>(optional: true);
        signals.Declare<ShipParentDestroyed>(optional: true);
    }
}
