namespace Drellix.Game.UI.Shop;

/// <summary>What the clock means for a battle pass: its season waits, runs or is over.</summary>
public sealed class PassSeason(PlayerBattlePassBlueprint passes)
{
    public bool IsRunning(int battlePassID) => passes.IsStarted(battlePassID) && !passes.IsEndSeason(battlePassID);

    /// <summary>Says why missions give nothing now; null while they do.</summary>
    public string? WhyClosed(int battlePassID)
    {
        if (!passes.IsStarted(battlePassID)) return ScriptLocalization.battle_pass_not_start;
        return passes.IsEndSeason(battlePassID) ? ScriptLocalization.battle_pass_ended : null;
    }

    /// <summary>Seconds in which a mission of this kind can still be done: it ends with its day, its week or the season.</summary>
    public long GetMissionTimeLeft(int battlePassID, TaskMissionType type)
    {
        long season = passes.GetBattlePassTimeLeft(battlePassID);
        return type switch
        {
            TaskMissionType.BPDaily => Math.Min(season, TimeUtils.GetSecondLeftInDay()),
            TaskMissionType.BPWeekly => Math.Min(season, TimeUtils.GetSecondLeftInWeek()),
            _ => season,
        };
    }

    /// <summary>Counts to the start of the season, then to its end.</summary>
    public void CountDown(int battlePassID, TextTimeCountDown text, Action? ended = null)
    {
        var season = passes[battlePassID];
        if (!passes.IsStarted(battlePassID))
            text.Setup(season.StartTime, ScriptLocalization.start_in_x, () => CountDown(battlePassID, text, ended));
        else
            text.Setup(season.EndTime, ScriptLocalization.time_left_x, () =>
            {
                text.SetTextTimeLeft(ScriptLocalization.ended);
                ended?.Invoke();
            });
        text.StartCountDown();
    }
}
