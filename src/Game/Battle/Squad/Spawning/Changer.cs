/*
 * Answers swap, death and revive signals with routines that span frames: the vehicle is put on the
 * field first, its drone a frame later. _currentSquadSlot holds the slot this code is heading for.
 * It is kept apart from the index in _stats and set before the vehicle changes, so that a waiting
 * swap can tell it has been overtaken. The Spawner keeps the objects of each slot, while
 * subclasses choose the next slot, its vehicle and its drone.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Changes the vehicle on the field: when the player swaps, when one is lost, when one is revived.</summary>
public abstract class Changer : Component
{
    [Setting("Seconds without harm after a vehicle was lost.")] float _invulnerableTime = 1;
    [Setting(PlaysOnce = true)] SceneObject? _spawnEffect;
    [Setting] SceneObject? _invulnerableEffect;
    [Setting("Keeps harm away.")] FullDefensePower _defensePower;
    [Setting] protected Spawner _spawner;
    [Inject] protected readonly SignalBus _signal;
    [Inject] protected readonly DrellixPlayer _player;
    [Inject] protected readonly SquadStats _stats;
    [Inject] protected readonly UserRecordManager _record;

    readonly SwapPlayerSignal _swapSignal = new();

    /// <summary>-1 when no vehicle is left.</summary>
    protected int _currentSquadSlot;

    /// <summary>Shows the health of the vehicle that has come.</summary>
    public void ChangePlayer(bool noHarm)
    {
        _player.Get<PlayerCombat>()!.Change();
        if (noHarm) StartRoutine(NoHarm());
    }

    /// <summary>
    /// Only switches the slot's vehicle and drone off. The Spawner keeps both, so the slot can be
    /// reopened later.
    /// </summary>
    public void DestroySlot(int slot) => _spawner.Destroy(slot);

    public void Respawn()
    {
        // Shows what the slot already has and makes nothing new. A slot without a vehicle stays as
        // it is.
        _spawner.ReopenSlot(_currentSquadSlot);
        ShowArrival();
    }

    /// <summary>
    /// A droneId below 0 or beyond the templates yields null, and nothing is switched on.
    /// </summary>
    public void SpawnNextDrone(int slot, int droneId, Vector3 position) => _spawner.SpawnNextDrone(slot, droneId, position)?.Get<BaseDrone>()?.SetActive(true);

    /// <summary>Before those that subscribe when they start, so that the gun already finds the vehicle that was revived.</summary>
    protected override void OnCreated() => _signal.Subscribe<PlayerReviveSignal>(OnPlayerRevive);

    protected override void OnStarted()
    {
        _currentSquadSlot = _stats.CurrentSlot;
        _signal.Subscribe<SwapPlayerSignal>(OnSwap);
        _signal.Subscribe<PlayerDieSignal>(OnPlayerDie);
    }

    /// <summary>The next one that still lives, or -1.</summary>
    protected abstract int NextSlot();

    protected abstract void SpawnVehicle(int slot);

    protected abstract int DroneIn(int slot);

    void ShowArrival()
    {
        if (_spawnEffect is not null) PoolServices.SpawnEffect(_spawnEffect, _player.Transform.Position, GameServices.RotIdentity);
    }

    void OnSwap(SwapPlayerSignal signal)
    {
        // ReplaceDead fires its own swap as automatic once the vehicle is already out, so acting
        // on it would run the change twice.
        if (!signal.IsAuto) StartRoutine(Swap(signal.From, signal.To));
    }

    void OnPlayerDie()
    {
        if (_currentSquadSlot >= 0) StartRoutine(ReplaceDead());
    }

    /// <summary>The slot of the squad changes first, so that those who watch it already see the new vehicle.</summary>
    void OnPlayerRevive(PlayerReviveSignal signal)
    {
        int slot = signal.Slot;
        if (slot != _stats.CurrentSlot) _signal.Fire<BeforeSwapPlayerSignal>();
        _stats.ChangeSlotIndex(slot);
        // Read after the index has changed, so these are the stats of the revived slot. With a
        // maxHealth of 400 and 50 percent, health becomes 400 * 50 / 100 = 200.
        var total = _stats.CurrentTotalStats;
        total.health = total.maxHealth.Value * DrellixConfig.RemoteConfig.GetReviveHpPercent() / 100;
        _signal.Fire(new PlayerHealthChangeSignal { slot = slot, currentHealth = total.health, maxHealth = total.maxHealth.Value });
        _currentSquadSlot = slot;
        StartRoutine(Revive(slot));
    }

    IEnumerator<Wait> Swap(int from, int to)
    {
        _currentSquadSlot = to;
        yield return Wait.NextPlayedFrame;
        DestroySlot(from);
        // It was lost at once, and the next one is on its way.
        if (_currentSquadSlot != to) yield break;
        // Taken before the wait, so the drone joins where the vehicle appeared, even if the squad
        // has moved since.
        var place = _player.Transform.Position;
        SpawnVehicle(to);
        ShowArrival();
        ChangePlayer(noHarm: false);
        yield return Wait.NextPlayedFrame;
        SpawnNextDrone(to, DroneIn(to), place);
    }

    IEnumerator<Wait> ReplaceDead()
    {
        // Both slots are noted before the wait, as _currentSquadSlot moves on at once. If slot 0
        // is lost and slot 2 follows, dead is 0 and next is 2. With none left, next is -1 and the
        // routine ends at PlayerNoMoreSignal.
        int dead = _currentSquadSlot;
        int next = NextSlot();
        _currentSquadSlot = next;
        yield return Wait.NextPlayedFrame;
        DestroySlot(dead);
        if (next < 0)
        {
            _signal.Fire<PlayerNoMoreSignal>();
            yield break;
        }
        _signal.Fire<BeforeSwapPlayerSignal>();
        // Must come before the swap signal below, because PlayerShooter.UpdateShot reads the range
        // and fire rate of the squad's current vehicle.
        _stats.ChangeSlotIndex(next);
        var place = _player.Transform.Position;
        SpawnVehicle(next);
        ShowArrival();
        yield return Wait.NextPlayedFrame;
        SpawnNextDrone(next, DroneIn(next), place);
        _signal.Fire<PlayerRespawnSignal>();
        _swapSignal.Change(dead, next, isAuto: true);
        _signal.Fire(_swapSignal);
        ChangePlayer(noHarm: true);
    }

    IEnumerator<Wait> Revive(int slot)
    {
        yield return Wait.NextPlayedFrame;
        Respawn();
        StartRoutine(NoHarm());
        yield return Wait.NextPlayedFrame;
        SpawnNextDrone(slot, DroneIn(slot), _player.Transform.Position);
        _signal.Fire<PlayerRespawnSignal>();
    }

    IEnumerator<Wait> NoHarm()
    {
        _defensePower.Hold();
        var effect = _invulnerableEffect is null
            ? null
            : PoolServices.SpawnEffect(_invulnerableEffect, _player.Transform.Position - Vector3.UnitZ / 2, GameServices.RotIdentity, _player.Transform);
        yield return Wait.Seconds(_invulnerableTime);
        _defensePower.Release();
        // The effect may never have been made, or may be gone before the time is up.
        if (effect.IsAlive()) PoolServices.DespawnEffectManual(effect);
    }
}

/// <summary>For the squad of the garage.</summary>
public class PlayersChanger : Changer
{
    protected override int NextSlot() => _stats.GetNextIndexAvailable();

    protected override void SpawnVehicle(int slot) => _spawner.SpawnNextVehicle(slot, _record.GetVehicleIDAtSlot(slot), forceHideGun: false);

    protected override int DroneIn(int slot) => _record.GetDroneIDAtSlot(slot);
}
