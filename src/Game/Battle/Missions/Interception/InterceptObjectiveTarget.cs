namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>The single target of an interception. It sets out as soon as the squad has landed.</summary>
public sealed class InterceptObjectiveTarget : AInterceptObjective
{
    protected override void OnCreated()
    {
        base.OnCreated();
        _bus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) SetOut();
    }
}
