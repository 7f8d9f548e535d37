namespace Drellix.Game.Battle.Bosses;

/// <summary>Wakes bosses some time after their fight has begun.</summary>
public abstract class ABossStarter : Component
{
    [Setting("In the order of their fight.")] protected BaseEnemy[] _bosses = [];
    [Setting("Seconds from the start of the fight, or from the end of the entrance, to their scripts.")] float _delayStartTime = 4;
    [Setting("The entrance.")] ABossStartMove? _bossStartMove;
    [Setting("After its entrance it announces all units below it to the level.")] bool _addBossManual;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    /// <summary>The squad and the bosses face each other.</summary>
    protected virtual void OnFight()
    {
    }

    /// <summary>There is no entrance to wait for.</summary>
    protected virtual void OnNoEntrance()
    {
    }

    protected abstract void Wake();

    protected void Announce() => LevelManager.Instance.AddBoss(Object);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State != LevelState.StartedBossFight) return;
        OnFight();
        if (_bossStartMove is not null) _bossStartMove.Move(OnArrived);
        else
        {
            OnNoEntrance();
            Later(Wait.Seconds(_delayStartTime), Wake);
        }
    }

    void OnArrived()
    {
        if (_addBossManual) Announce();
        Later(Wait.Seconds(_delayStartTime), Wake);
    }
}

/// <summary>Wakes all at once.</summary>
public sealed class BossStarter : ABossStarter
{
    protected override void Wake()
    {
        foreach (var boss in _bosses) boss.StartActions();
    }
}

/// <summary>Wakes one after the other, each when somebody asks for the next.</summary>
public sealed class SequenceBossStarter : ABossStarter
{
    [Setting("As the level loads.")] Calls _onAwake = new();
    [Setting("As the fight begins.")] Calls _onStart = new();

    int _indexBoss;

    /// <summary>After the last one it does nothing.</summary>
    public void StartNextBoss()
    {
        if (_indexBoss >= _bosses.Length - 1) return;
        _indexBoss++;
        var next = _bosses[_indexBoss];
        next.Object.Show();
        // The level counts nobody who has never been there, and the script begins with the first frame.
        LevelManager.Instance.AddBoss(next.Object);
        Later(Wait.NextPlayedFrame, next.StartActions);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _onAwake.Run();
    }

    protected override void OnFight() => _onStart.Run();

    protected override void OnNoEntrance() => Announce();

    protected override void Wake() => _bosses[0].StartActions();
}
