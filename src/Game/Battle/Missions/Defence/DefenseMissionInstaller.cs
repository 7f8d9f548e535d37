/*
 * Prepares the container of the mission: first the installer of the introduction, then the signals
 * by which waves and factory report, then the bindings for the target and the processors.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>A mission in which enemies march on a factory.</summary>
public sealed class DefenseMissionInstaller : InstallerComponent
{
    [Setting("What they attack.")] DefenseMissionTarget _defenseMissionTarget;

    public override void Install(Container container)
    {
        container.Install(new MissionIntroInstaller());
        var signals = container.Signals;
        signals.Declare<WaveEnemyCountSignal>(optional: true);
        signals.Declare<DefenseNewWaveSignal>(optional: true);
        signals.Declare<WaveTimerSignal>(optional: true);
        signals.Declare<FactoryHealthChangeSignal>(optional: true);
        signals.Declare<InitWaveSignal>(optional: true);
        // Whoever has IModeTarget injected, as EnemyGroup does, gets this target and marches on
        // it.
        container.BindInstance<IModeTarget>(_defenseMissionTarget);
        container.Bind<IProcessorInstaller, DefenseProcessorInstaller>().AtStart();
    }
}
