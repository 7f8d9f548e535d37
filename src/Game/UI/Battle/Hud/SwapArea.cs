namespace Drellix.Game.UI.Battle;

/// <summary>The vehicles that wait for their turn, one card for each slot of the squad. A swap needs a pause after the last one.</summary>
public sealed class SwapArea : Component
{
    [Setting("Seconds at the start of a battle.")] float _beginTime = 3;
    [Setting("Seconds after each swap.")] float _eachTimeChange = 5;
    [Setting("By slot.")] SwappableButton[] _buttons = [];
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SquadStats _stats;
    [Inject] readonly UserRecordManager _record;
    [Inject] readonly VehicleSO _vehicleSo;

    readonly SwapPlayerSignal _swapSignal = new();
    float _time, _left;

    bool IsCooling => _left > 0;

    protected override void OnStarted()
    {
        for (int slot = 0; slot < _buttons.Length; slot++)
        {
            int chosen = slot;
            _buttons[slot].Setup(_vehicleSo.GetItemWithID(_record.GetVehicleMapIDAtSlot(slot)), () => Trigger(chosen));
        }
        ShowAll();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<SwapPlayerSignal>(OnSwap);
        _signalBus.Subscribe<PlayerReviveSignal>(ShowAll);
        _signalBus.Subscribe<PlayerHealthChangeSignal>(OnHealthChange);
    }

    protected override void OnFrame()
    {
        for (int slot = 0; slot < _buttons.Length; slot++)
            if (World.Input.WentDown(Key.D1 + slot)) Trigger(slot);
        if (!IsCooling) return;
        _left = MathF.Max(0, _left - World.Time.Delta);
        foreach (var button in _buttons) button.Processing(_left / _time);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) CoolDown(_beginTime);
    }

    void OnSwap()
    {
        CoolDown(_eachTimeChange);
        ShowAll();
    }

    void OnHealthChange(PlayerHealthChangeSignal signal)
    {
        if (signal.slot < _buttons.Length) _buttons[signal.slot].UpdateHealthInfo(signal.currentHealth / signal.maxHealth);
    }

    void CoolDown(float seconds)
    {
        _time = seconds;
        _left = seconds;
    }

    void ShowAll()
    {
        for (int slot = 0; slot < _buttons.Length; slot++)
        {
            bool isThere = slot != _stats.CurrentSlot && _record.GetVehicleMapIDAtSlot(slot) >= 0;
            _buttons[slot].Object.SetActive(isThere);
            if (isThere && _stats.GetTotalStatsAtSlot(slot) is { } total) _buttons[slot].UpdateHealthInfo(total.health / total.maxHealth.Value);
        }
    }

    void Trigger(int slot)
    {
        int current = _stats.CurrentSlot;
        if (IsCooling || slot == current || LevelManager.Instance.IsOver || _stats.GetTotalStatsAtSlot(slot) is not { health: > 0 }) return;
        _signalBus.Fire<BeforeSwapPlayerSignal>();
        _stats.ChangeSlotIndex(slot);
        _swapSignal.Change(current, slot, isAuto: false);
        _signalBus.Fire(_swapSignal);
        AudioManager.Play2DSfx("ui_powerup_select");
    }
}
