/*
 * Declares, on the signal bus of the container it is given, the signals that the parts of one
 * actor exchange, such as the health and hit signals that BaseEnemy fires.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>Gives an actor signals of its own, which never leave it.</summary>
[Coming]
public sealed class ActionInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<ActionEndSignal>(optional: true);
        // Declared without the optional flag, unlike the others here.
        signals.Declare<MasterActionEndSignal>();
        signals.Declare<LoadEnemyHealthSignal>(optional: true);
        signals.Declare<EnemyHealthChangeSignal>(optional: true);
        signals.Declare<EnemyHitSignal>(optional: true);
        signals.Declare<EnemyHitVisualSignal>(optional: true);
        signals.Declare<EnemyForceAggroSignal>(optional: true);
    }
}
