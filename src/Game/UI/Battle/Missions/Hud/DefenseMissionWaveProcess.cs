/*
 * Shows the waves as a row of icons, a bar and a title, driven by three signals. InitWaveSignal
 * chooses the icons, DefenseNewWaveSignal stores the index of the wave and marks its icon, and
 * WaveTimerSignal uses that index to fill the bar and write the time left.
 */
using System.Globalization;
using Drellix.Game.Battle.Missions.Defence;

namespace Drellix.Game.UI.Battle;

/// <summary>How far the waves have come, and how long each one takes.</summary>
public sealed class DefenseMissionWaveProcess : Component
{
    [Setting("One for each wave.", Required = true)] WaveIcon[] _waveIcons = [];
    [Setting("For an assault, and for airships.", Names = "Icon")] string[] _waveSprite = [];
    [Setting] Bar _sliderProgress;
    [Setting] Label _textTitleWave;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly DefenseWaveBlueprints _waves;
    [Inject] readonly GameClientTracker _tracker;

    int _currentWaveIndex;

    protected override void OnCreated()
    {
        _signalBus.Subscribe<InitWaveSignal>(OnInit);
        _signalBus.Subscribe<DefenseNewWaveSignal>(OnNewWave);
        _signalBus.Subscribe<WaveTimerSignal>(OnTimer);
    }

    void OnInit(InitWaveSignal signal)
    {
        for (int i = 0; i < _waveIcons.Length; i++)
        {
            _waveIcons[i].Object.SetActive(i < signal.waveType.Length);
            // The wave type serves as an index, so the order of _waveSprite must follow the values
            // of WaveType.
            if (i < signal.waveType.Length) _waveIcons[i].SetSprite(_waveSprite[(int)signal.waveType[i]]);
        }
    }

    void OnNewWave(DefenseNewWaveSignal signal)
    {
        _currentWaveIndex = signal.waveIndex;
        for (int i = 0; i < _waveIcons.Length; i++) _waveIcons[i].Show(i == signal.waveIndex, isOver: i < signal.waveIndex);
    }

    /// <summary>Between two waves the bar waits. The last wave has no time: it finds the bar full.</summary>
    void OnTimer(WaveTimerSignal signal)
    {
        if (signal.isCooldownWave)
        {
            // Returns before the bar is touched, so it keeps its last value during the pause.
            _textTitleWave.Text = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.next_wave_x, Figures.Seconds(signal.timeLeftOver));
            return;
        }
        bool isLast = _currentWaveIndex >= _waveIcons.Length - 1;
        int time = _waves[_tracker.CurrentLevelMission].WaveTime;
        // Without a wave time the share stays 0, which avoids a division by zero. With 15 of 60
        // seconds left it is 0.75.
        float share = time > 0 ? 1 - (float)signal.timeLeftOver / time : 0;
        // With five icons, index 1 and share 0.75 give 1.75 / 4, about 0.44. A single icon counts
        // as the last, so the division by 0 is not reached.
        _sliderProgress.Value = isLast ? 1 : (_currentWaveIndex + share) / (_waveIcons.Length - 1);
        string left = isLast ? "" : Figures.Seconds(signal.timeLeftOver);
        _textTitleWave.Text = string.Format(CultureInfo.InvariantCulture, ScriptLocalization.wave_x, _currentWaveIndex + 1, left);
    }
}
