/*
 * Lights a dot from the player's record, once at start and again when a screen hides, a tab
 * changes or new tasks arrive; between those signals nothing is polled.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>A dot that tells of something new in the missions.</summary>
public sealed class NotifyMission : Component
{
    [Setting("Row of the table of missions; -1 for any.")] int _missionID = -1;
    [Setting("The dot.")] SceneObject _notify;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted()
    {
        _signalBus.Subscribe<ScreenHideSignal>(Refresh);
        _signalBus.Subscribe<ChangeTabSignal>(Refresh);
        _signalBus.Subscribe<NewTasksSignal>(Refresh);
        Refresh();
    }

    /// <summary>
    /// While the missions are locked the dot stays off, whatever the record holds.
    /// </summary>
    void Refresh() => _notify.SetActive(_recordManager.IsOpen(Feature.Missions) && _recordManager.CheckNotifyMission(_missionID));
}
