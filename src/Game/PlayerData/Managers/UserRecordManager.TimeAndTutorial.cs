namespace Drellix.Game.PlayerData.Managers;

// When things last happened, in Unix seconds of the game clock, and which tutorials are done.

public sealed partial class UserRecordManager
{
    /// <summary>When the running interval of the energy began; 0 while the energy is full.</summary>
    public long GetLastUpdateEnergyTimestamp() => Data.Time.Resource.LastUpdateEnergyTimestamp;

    public void SetLastUpdateEnergyTimestamp(long timestamp)
    {
        if (timestamp < 0) return;
        Data.Time.Resource.LastUpdateEnergyTimestamp = timestamp;
        SendNwUpdateTime(Data.Time);
    }

    public void SetLastBoughtEnergyTimestamp(long timestamp)
    {
        if (timestamp < 0) return;
        Data.Time.Resource.LastBoughtEnergyTimestamp = timestamp;
        SendNwUpdateTime(Data.Time);
    }

    public void ResetLastLoginTimestamp()
    {
        Data.Time.LastLoginTimestamp = TimeUtils.GetCurrentTimestampInSeconds();
        SendNwUpdateTime(Data.Time);
    }

    public void SendNwUpdateTime(TimeData time) => Mirror.SendSeqMess(new CSUpdateTimeData(time));

    public bool IsCompleteTutorial() => Data.Tutorial.IsComplete;

    public void SetCompleteTutorial() => Data.Tutorial.IsComplete = true;

    public bool GetTutorialState(int stepId) => Data.Tutorial.CompletedSteps.Contains(stepId);

    public void SetCompleteStep(int stepId)
    {
        // The server would note it once more.
        if (stepId < 0 || Data.Tutorial.CompletedSteps.Contains(stepId)) return;
        Data.Tutorial.SetCompleteStep(stepId);
        Mirror.SendSeqMess(new CSSaveTutorialStep(stepId));
    }
}
