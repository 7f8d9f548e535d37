/*
 * Places the squad's health bar under the vehicle and feeds it from battle signals. Level state,
 * loss and revival decide whether it is seen; load, health and shield signals decide what it
 * shows. Health and shield count only for the current slot, and both are passed to VehicleHealth
 * as shares of the maximum.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Health of the vehicle on the field, while there is one and the battle runs.</summary>
public sealed class PlayerHealthBar : Component
{
    [Setting("What is shown and hidden.")] VehicleHealth _object;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly PlayerTransform _squad;

    /// <summary>
    /// Shield signals are divided by this, so it starts at 1 in case one comes before any maximum
    /// is known.
    /// </summary>
    float _maxHealth = 1;

    protected override void OnCreated()
    {
        var place = _object.Object.GetOrAdd<FollowPoint>();
        (place.Target, place.Offset) = (_squad.Squad.Object, OwnHealthPlace.Offset);
        _object.Object.Hide();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<LoadPlayerHealthSignal>(OnLoad);
        _signalBus.Subscribe<PlayerHealthChangeSignal>(OnHealthChange);
        _signalBus.Subscribe<PlayerVirtualHealthChangeSignal>(OnShieldChange);
        _signalBus.Subscribe<PlayerNoMoreSignal>(() => _object.Object.Hide());
        _signalBus.Subscribe<PlayerReviveSignal>(() => _object.Object.Show());
    }

    /// <summary>
    /// Every state but these two hides the bar, FacingBoss included.
    /// </summary>
    void OnLevelState(LevelStateChangedSignal signal) => _object.Object.SetActive(signal.State is LevelState.Started or LevelState.StartedBossFight);

    void OnLoad(LoadPlayerHealthSignal signal)
    {
        _maxHealth = signal.maxHealth;
        _object.ShowHealth(1);
    }

    void OnHealthChange(PlayerHealthChangeSignal signal)
    {
        // Changes to vehicles in other slots must touch neither the bar nor the stored maximum.
        if (signal.slot != _squadStats.CurrentSlot) return;
        _maxHealth = signal.maxHealth;
        _object.ShowHealth(signal.currentHealth / signal.maxHealth);
    }

    void OnShieldChange(PlayerVirtualHealthChangeSignal signal)
    {
        // Uses the maximum last stored by OnLoad or OnHealthChange: a shield of 50 with a maximum
        // of 200 is shown as 0.25.
        if (signal.slot == _squadStats.CurrentSlot) _object.ShowShield(signal.totalVirtualHealth / _maxHealth);
    }
}
