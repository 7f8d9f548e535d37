/*
 * Shows a boss's health as a row of sectors, a percentage and marks for its bodies. Follow ties
 * the bar to one boss by subscribing to the signals of that boss's own container, while the
 * injected bus tells when to look for a boss or go on to the next body. Health changes then run
 * through OnHealthChange to Show, which spreads the share over the sectors. All handlers rely on
 * _boss being the only boss subscribed to.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Health of the boss whom the squad is facing, in parts that drain one after the other.</summary>
public sealed class BossHealthBar : Component
{
    [Setting("What is shown and hidden.")] SceneObject _object;
    [Setting] Label _bossNameTxt, _percentTxt;
    [Setting("From the last to the first that drains.")] BossHealthSector[] _barSectors = [];
    [Setting("A mark for each body of a boss of several, from the last to the first that falls.")] SceneObject[] _bodies = [];
    [Setting("What shows in each of these marks that its body has not fallen yet.")] SceneObject[] _standing = [];
    [Inject] readonly SignalBus _signalBus;

    BaseEnemy? _boss;

    /// <summary>Shows a boss from now on, with the health that it has.</summary>
    public void Follow(BaseEnemy boss)
    {
        // Both states that OnLevelState accepts can name the same boss; a second call must not
        // subscribe twice.
        if (_boss == boss) return;
        if (_boss is not null)
        {
            // Without this the former boss could still move the bar of the new one.
            _boss.Container.Signals.Unsubscribe<LoadEnemyHealthSignal>(Fill);
            _boss.Container.Signals.Unsubscribe<EnemyHealthChangeSignal>(OnHealthChange);
        }
        _boss = boss;
        var signals = boss.Container.Signals;
        signals.Subscribe<LoadEnemyHealthSignal>(Fill);
        signals.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
        _bossNameTxt.Text = boss.GetEnemyRecord().Name;
        _object.Show();
        ShowBodies((boss as BaseBoss)?.BodiesLeft ?? 1);
        Fill();
        // Fill has just drawn a full bar, so a boss that is already hurt needs its real share
        // drawn over it.
        if (boss.Health < boss.MaxHealth) Show(boss.Health / boss.MaxHealth);
    }

    protected override void OnCreated()
    {
        _object.Hide();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<EnemySpawnSignal>(OnSpawn);
    }

    /// <summary>A boss of several bodies goes on with the next one.</summary>
    void OnSpawn(EnemySpawnSignal signal)
    {
        // Takes over only from a boss that was followed and is destroyed; the first boss comes
        // through OnLevelState.
        if (signal.enemy.IsBoss && _boss?.IsDestroyed() == true) Follow(signal.enemy);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State is not (LevelState.FacingBoss or LevelState.StartedBossFight)) return;
        if (LevelManager.Instance.AliveEnemies.Find(static enemy => enemy.IsBoss) is { } boss) Follow(boss);
    }

    void Fill()
    {
        // The last sector drains first, so it gets the frame at the start.
        for (int i = 0; i < _barSectors.Length; i++) _barSectors[i].Init(1, isFirst: i == _barSectors.Length - 1);
        WritePercent(1);
    }

    /// <summary>A boss of one body needs no marks.</summary>
    void ShowBodies(int left)
    {
        for (int i = 0; i < _bodies.Length; i++)
        {
            if (left > 1 && i < left) _bodies[i].Show();
            // Shares the index with _bodies, so _standing needs at least as many entries. With
            // three marks and two bodies left, marks 0 and 1 show as standing and mark 2 as
            // fallen.
            _standing[i].SetActive(i < left);
        }
    }

    /// <summary>A boss that was destroyed outright keeps its last percents.</summary>
    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // Negative infinity marks outright destruction; it empties the sectors without going
        // through Show, which would rewrite the percentage.
        if (float.IsNegativeInfinity(signal.currentHealth))
            foreach (var sector in _barSectors) sector.FillAmount(0);
        else Show(Math.Clamp(signal.currentHealth / signal.maxHealth, 0, 1));
    }

    void Show(float share)
    {
        WritePercent(share);
        int count = _barSectors.Length;
        // Each sector covers an equal part of the health. With four sectors and a share of 0.6 the
        // product is 2.4, so they get 1, 1, 0.4 and 0.
        for (int i = 0; i < count; i++) _barSectors[i].FillAmount(Math.Clamp(share * count - i, 0, 1));
        if (share <= 0) _object.Hide();
    }

    void WritePercent(float share)
    {
        Span<char> text = stackalloc char[16];
        // Full health is written without decimals, anything below with two.
        share.TryFormat(text, out int length, share < 1 ? "P2" : "P0", Figures.Culture);
        _percentTxt.Write(text[..length]);
    }
}
