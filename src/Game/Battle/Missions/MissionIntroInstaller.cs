namespace Drellix.Game.Battle.Missions;

public sealed class MissionIntroInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Signals.Declare<IntroTargetSignal>(optional: true);
        container.Signals.Declare<EndIntroSignal>(optional: true);
    }
}

/// <summary>The camera shows a target of the mission.</summary>
public sealed class IntroTargetSignal
{
    public Transform target = null!;

    /// <summary>Its place in the order.</summary>
    public int index;
}

/// <summary>The camera is back at the squad.</summary>
public sealed class EndIntroSignal;
