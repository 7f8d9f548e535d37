namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>A wagon that has to be stopped. The train lets it set out.</summary>
public sealed class ObjectiveWagonTarget : AInterceptObjective
{
    [Setting("Part of the train that does not count.")] bool untargetable;

    protected override bool IsCounted => !untargetable;
}
