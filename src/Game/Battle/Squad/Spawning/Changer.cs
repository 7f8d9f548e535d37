namespace Drellix.Game.Battle.Squad;

/// <summary>Changes the vehicle on the field: when the player swaps, when one dies, when one is revived.</summary>
[Coming]
public abstract class Changer : Component
{
    [Setting] protected Spawner _spawner;
    [Inject] protected readonly SignalBus _signal;
    [Inject] protected readonly DrellixPlayer _player;
    [Inject] protected readonly SquadStats _stats;
    [Inject] protected readonly UserRecordManager _record;

    /// <summary>-1 when no vehicle is left.</summary>
    protected int _currentSquadSlot;

    public void DestroySlot(int slot) => _spawner.Destroy(slot);

    public void Respawn() => _spawner.ReopenSlot(_currentSquadSlot);

    protected override void OnStarted()
    {
        _currentSquadSlot = _stats.CurrentSlot;
        _signal.Subscribe<SwapPlayerSignal>(OnSwap);
        _signal.Subscribe<PlayerDieSignal>(OnPlayerDie);
    }

    protected abstract void OnSwap(SwapPlayerSignal signal);

    protected abstract void OnPlayerDie();
}

/// <summary>For the squad of the garage.</summary>
[Coming]
public sealed class PlayersChanger : Changer
{
    readonly SwapPlayerSignal _swapSignal = new();

    protected override void OnSwap(SwapPlayerSignal signal)
    {
        if (!signal.IsAuto) StartRoutine(Swap(signal.From, signal.To));
    }

    protected override void OnPlayerDie() => StartRoutine(ReplaceDead());

    IEnumerator<Wait> Swap(int from, int to)
    {
        _currentSquadSlot = to;
        yield return Wait.NextFrame;
        DestroySlot(from);
        Bring(to);
        _player.Get<PlayerCombat>()!.Change();
    }

    IEnumerator<Wait> ReplaceDead()
    {
        int dead = _currentSquadSlot;
        int next = _stats.GetNextIndexAvailable();
        _currentSquadSlot = next;
        yield return Wait.NextFrame;
        DestroySlot(dead);
        if (next < 0)
        {
            _signal.Fire<PlayerNoMoreSignal>();
            yield break;
        }
        _signal.Fire<BeforeSwapPlayerSignal>();
        _stats.ChangeSlotIndex(next);
        Bring(next);
        _signal.Fire<PlayerRespawnSignal>();
        _swapSignal.Change(dead, next, isAuto: true);
        _signal.Fire(_swapSignal);
        _player.Get<PlayerCombat>()!.Change();
    }

    void Bring(int slot) => _spawner.SpawnNextVehicle(slot, _record.GetVehicleIDAtSlot(slot), forceHideGun: false);
}
