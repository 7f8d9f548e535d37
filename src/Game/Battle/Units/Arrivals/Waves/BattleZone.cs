namespace Drellix.Game.Battle.Units;

/// <summary>A yard whose doors stay shut until its waves, one after the other, are beaten.</summary>
public sealed class BattleZone : Component
{
    [Setting] ZoneEntrance _zoneEntrance;
    [Setting("In the order in which they come.", Required = true)] ASurvivalWave[] _survivalWaves = [];

    int _currentWave;

    /// <summary>Once a level.</summary>
    public void StartBattle()
    {
        _zoneEntrance.CloseEntrance();
        _survivalWaves[0].Begin(StartNextWave);
    }

    protected override void OnStarted()
    {
        foreach (var wave in _survivalWaves) wave.Object.Hide();
    }

    void StartNextWave()
    {
        _survivalWaves[_currentWave].Object.Hide();
        _currentWave++;
        if (_currentWave < _survivalWaves.Length) _survivalWaves[_currentWave].Begin(StartNextWave);
        else _zoneEntrance.OpenEntrance();
    }
}

/// <summary>Starts the fight as soon as the squad is inside.</summary>
public sealed class BattleZoneTrigger : OneTimeColliderTrigger
{
    [Setting] BattleZone _battleZone;

    public override void OnTrigger()
    {
        _battleZone.StartBattle();
        Object.Hide();
    }
}
