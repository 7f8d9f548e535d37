namespace Drellix.Game.Battle.Missions.Timed;

/// <summary>A mission against the clock. Enemies attack only the squad.</summary>
public sealed class TimedMissionInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.Signals.Declare<MissionTimerSignal>(optional: true);
        container.Bind<IModeTarget, CampaignTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
    }
}

/// <summary>Each second of a mission against the clock.</summary>
public sealed class MissionTimerSignal
{
    /// <summary>Seconds; below 0 the time is over.</summary>
    public int Left;

    /// <summary>Seconds of play so far.</summary>
    public int Duration;
}
