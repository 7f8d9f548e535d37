/*
 * Borrows a health bar from HealthBarLayer when its owner is hit and gives it back when health
 * runs out, the owner is disabled or the time without a hit is over. EnemyHealthView counts that
 * time and calls Hide here, so _bar is null whenever nothing is borrowed.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Shows the health of a unit or a construct while it is being hit.</summary>
public sealed class EnemyHealthBar : Component
{
    [Setting("Hidden until the first hit.")] bool _appearLazily = true;
    [Setting("Seconds without a hit after which it hides; 0 keeps it.")] float _timeOff = 1;
    [Setting("World units from the ground. Units know their own height.")] float _height = 1.6f;
    [Inject] readonly SignalBus _signalBus;

    EnemyHealthView? _bar;

    public void Hide()
    {
        if (_bar is not { } bar) return;
        // Cleared before the bar goes back to the pool, so a further Hide finds nothing to return
        // twice.
        _bar = null;
        PoolServices.DeSpawnObject(bar.Object);
    }

    protected override void OnStarted()
    {
        // Has to precede Show, since the height is handed over only when a bar is borrowed.
        if (Get<BaseEnemy>() is { } enemy) _height = enemy.EnemyHeight;
        _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
        if (!_appearLazily) Show(1);
    }

    protected override void OnDisabled() => Hide();

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // A maximum of zero counts as no health and hides the bar instead of dividing by it.
        float share = signal.maxHealth > 0 ? signal.currentHealth / signal.maxHealth : 0;
        if (share > 0) Show(MathF.Min(1, share));
        else Hide();
    }

    void Show(float share)
    {
        if (!IsOn || !HealthBarLayer.Exists) return;
        if (_bar is null)
        {
            _bar = HealthBarLayer.Instance.Take();
            _bar?.Follow(this, _height);
        }
        // Each hit passes the full time again and so restarts the countdown.
        _bar?.Show(share, _timeOff);
    }
}
