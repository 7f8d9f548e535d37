namespace Drellix.Game.PlayerData.Signals;

// What tasks count, and what they tell.

public sealed class CompleteMissionSignal
{
    public int missionId;
}

public sealed class ReceivePlayerTaskSignal
{
    public TaskMissionType taskMissionType;
    public int missionCompletedAmount;
}

public sealed class CompleteTaskSignal;
