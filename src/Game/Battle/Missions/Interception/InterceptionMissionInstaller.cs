namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>A mission in which a caravan is chased. Its guards attack only the squad.</summary>
public sealed class InterceptionMissionInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.Install(new MissionIntroInstaller());
        var signals = container.Signals;
        signals.Declare<InitInterceptionObjectiveSignal>(optional: true);
        signals.Declare<DealObjectiveDamageSignal>(optional: true);
        signals.Declare<InterceptProgressSignal>(optional: true);
        signals.Declare<InterceptObjectiveMoveComplete>(optional: true);
        signals.Declare<TrainPlaceSignal>(optional: true);
        container.Bind<IModeTarget, CampaignTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
    }
}

/// <summary>One more thing to destroy.</summary>
public sealed class InitInterceptionObjectiveSignal
{
    public int objectiveHealth;
}

public sealed class DealObjectiveDamageSignal
{
    public float damage;
}

public sealed class InterceptProgressSignal
{
    /// <summary>Share of the way, 0 to 1.</summary>
    public float progress;
}

/// <summary>So many things to destroy have left the game, destroyed or not.</summary>
public sealed class InterceptObjectiveMoveComplete
{
    public int aliveObjective;
}

/// <summary>Where the engine is, told at an even beat.</summary>
public sealed class TrainPlaceSignal
{
    public Vector3 place;
}
