namespace Drellix.Game.Battle.Bosses;

/// <summary>From now on something is left behind with each roll.</summary>
public sealed class ActiveDodgeAction : Component, IDoUpdateJob
{
    [Setting] BossDodgeMoveAction _bossDodgeMoveAction;

    public void DoUpdateJob() => _bossDodgeMoveAction.ActiveDodgeSpawner = true;
}
