namespace Drellix.Game.PlayerData;

/// <summary>
/// What is being played in this run and with which squad. Outlives scenes, is never saved. Map ids name owned items, the
/// try-out squad uses definition ids; -1 is none.
/// </summary>
public sealed partial class GameClientTracker
{
    const int LastLevel = LevelBlueprint.LastLevel, MaxSelections = 3;

    /// <summary>Lost battles of a level, in all and in a row, after which it is too hard.</summary>
    const int ManyFailures = 7, ManyInARow = 3;

    readonly Dictionary<int, int> _levelFailedPlayDict = [], _levelContinuousFailedPlayDict = [];
    int _selectionIndex, _lastLevelPlayed = -1;

    /// <summary>The campaign level, from 0.</summary>
    public int CurrentLevel { get; private set; } = -1;

    public LevelDifficulty CurrentLevelDifficulty { get; private set; }

    public int CurrentMission { get; private set; } = -1;

    public int CurrentLevelMission { get; private set; }

    /// <summary>The weekday on which the mission was started, from Monday 0.</summary>
    public int MissionPlayDay { get; private set; }

    public bool IsTutorialLevel { get; private set; }

    /// <summary>The level just won was won for the first time.</summary>
    public bool FirstWin { get; private set; }

    /// <summary>The map zone to show after a win.</summary>
    public int WinZone { get; private set; } = -1;

    /// <summary>The account level of which the player has heard after a battle. Its reward waits at home.</summary>
    public int AnnouncedLevel { get; set; }

    public PlaySelection TrySelection { get; } = new();

    /// <summary>The squad chosen for a mission.</summary>
    public List<PlaySelection> Selections { get; } = [];

    /// <summary>Boosters for the next battle.</summary>
    public List<int> Boosters { get; } = [];

    /// <summary>How often another player has taken the place of the one here. A battle pays only the one who began it.</summary>
    public int Takeovers { get; private set; }

    public bool IsTrySomething => TrySelection.IsSelectSomething;

    public bool IsInSelection => Selections.Count > 0;

    public bool IsInMission => CurrentMission >= 0 && IsInSelection;

    public bool NotSelectAnything => !IsInSelection && !IsTrySomething;

    public void SetCurrentLevel(int level, LevelDifficulty difficulty)
    {
        if (level is >= 0 and <= LastLevel) CurrentLevel = level;
        (IsTutorialLevel, FirstWin, WinZone, CurrentLevelDifficulty) = (false, false, -1, difficulty);
    }

    public void SetIsTutorialLevel()
    {
        SetCurrentLevel(0, LevelDifficulty.Easy);
        IsTutorialLevel = true;
        ResetSelection();
    }

    public void SetCurrentMission(int mission, int levelOfMission) =>
        (IsTutorialLevel, CurrentMission, CurrentLevelMission, MissionPlayDay) = (false, mission, levelOfMission, TimeUtils.GetCurrentDayIndexOfWeek());

    /// <summary>No level or mission is chosen, as at the start of a run.</summary>
    public void ForgetPlay()
    {
        ResetSelection();
        (IsTutorialLevel, CurrentLevel, CurrentLevelDifficulty) = (false, -1, default);
    }

    /// <summary>Another player takes the place of the one here. Whoever fights keeps his squad until home opens.</summary>
    public void ForgetPlayer()
    {
        SetCurrentLevel(-1, default);
        (CurrentLevel, AnnouncedLevel, TabAtHome) = (-1, 0, null);
        Takeovers++;
        ClearLaterScreens();
    }

    public void SetFirstWin(bool isFirst) => FirstWin = isFirst;

    public void SetWinZone(int zone) => WinZone = zone;

    public void AddSelection(int vehicleMapID, int gunMapID, int droneMapID)
    {
        if (vehicleMapID < 0 || Selections.Count >= MaxSelections || Selections.Exists(each => each.VehicleID == vehicleMapID)) return;
        var selection = new PlaySelection();
        selection.SetSquad(vehicleMapID, gunMapID, droneMapID);
        Selections.Add(selection);
    }

    public void AddBooster(int id) => Boosters.Add(id);

    public void ClearBooster() => Boosters.Clear();

    public void SetTrySelection(int vehicle, int gun, int drone)
    {
        TrySelection.SetSquad(vehicle, gun, drone);
        _selectionIndex = 0;
    }

    public void SetSelectionIndex(int index)
    {
        if (index >= 0 && index < Selections.Count) _selectionIndex = index;
    }

    public void ResetSelection()
    {
        (CurrentMission, _selectionIndex) = (-1, 0);
        TrySelection.SetSquad(-1, -1, -1);
        Selections.Clear();
    }

    public PlaySelection? GetCurrentSelection() => GetSelection(_selectionIndex);

    public PlaySelection? GetSelection(int slot) => slot >= 0 && slot < Selections.Count ? Selections[slot] : null;

    public void AddTrackingFailedLevel(int level)
    {
        if (level is < 0 or > LastLevel) return;
        _levelFailedPlayDict[level] = _levelFailedPlayDict.GetValueOrDefault(level) + 1;
        // Another level between ends the row.
        bool isKnown = _levelContinuousFailedPlayDict.TryGetValue(level, out int inARow);
        _levelContinuousFailedPlayDict[level] = level == _lastLevelPlayed ? inARow + 1 : isKnown ? 0 : 1;
        _lastLevelPlayed = level;
    }

    /// <summary>Counts anew once it was true.</summary>
    public bool IsFailedTooMuchAtLevel(int level)
    {
        if (_levelFailedPlayDict.GetValueOrDefault(level) <= ManyFailures && _levelContinuousFailedPlayDict.GetValueOrDefault(level) <= ManyInARow)
            return false;
        _levelFailedPlayDict[level] = _levelContinuousFailedPlayDict[level] = 0;
        return true;
    }
}
