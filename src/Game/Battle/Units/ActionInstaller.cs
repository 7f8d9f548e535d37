/*
 * Fills the container of one actor: it declares the signals about its actions, health and hits,
 * binds its state and its target, then hands the same container to the injected processor
 * installer.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Gives a scripted actor signals, a state and a target of its own.</summary>
public sealed class ActionInstaller : InstallerComponent
{
    [Inject] readonly IProcessorInstaller _processorInstaller;

    public override void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<ActionEndSignal>(optional: true);
        signals.Declare<MasterActionEndSignal>(optional: true);
        signals.Declare<LoadEnemyHealthSignal>(optional: true);
        signals.Declare<EnemyHealthChangeSignal>(optional: true);
        signals.Declare<EnemyHitSignal>(optional: true);
        signals.Declare<EnemyHitVisualSignal>(optional: true);
        signals.Declare<EnemyForceAggroSignal>(optional: true);
        container.Bind<EnemyState>();
        container.Bind<IEnemyTarget, NormalEnemyTarget>().AtStart();
        // Comes last, so that the signals and bindings above are already registered when the
        // processors are installed.
        _processorInstaller.InstallProcessor(container);
    }
}
