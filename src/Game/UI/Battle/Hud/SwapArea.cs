using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>
/// The vehicles that wait for their turn, one card for each slot of the squad. The chosen card sinks below the screen, that of the
/// vehicle before comes up from there, and the rest close up. The next swap needs a pause.
/// </summary>
public sealed class SwapArea : Component
{
    /// <summary>Seconds between the slides and the closing up.</summary>
    const float Gap = 0.1f;

    [Setting("Seconds at the start of a battle.")] float _beginTime = 3;
    [Setting("Seconds after each swap.")] float _eachTimeChange = 5;
    [Setting("Seconds of the way out and of the way in.")] float _timeInOut = 0.3f;
    [Setting("Seconds in which the other cards close up.")] float _timeReorder = 0.3f;
    [Setting("How far a card slides out, in canvas units.")] float _delta = 300;
    [Setting("By slot, from the left.")] public SwappableButton[] Buttons { get; private set; } = [];
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SquadStats _stats;
    [Inject] readonly IndexDriver _indexDriver;
    [Inject] readonly PlayerVehicleBlueprint _vehicleBlueprint;
    [Inject] readonly PlayerSkillBlueprint _skillBlueprint;
    [Inject] readonly VehicleSO _vehicleSo;
    [Inject] readonly ClassIconSO _classIconSo;

    readonly SwapPlayerSignal _swapSignal = new();
    Vector2[] _places = [];
    int _currentSlot, _count;
    float _time, _left;

    /// <summary>The cards are left of the skill.</summary>
    bool _isLeft;

    /// <summary>By the course of the battle, and by a skill that holds the vehicle. Each of them is enough.</summary>
    bool _isClosed, _isHeld;

    /// <summary>A single card stands beside the skill, not where the other one would be.</summary>
    int FirstPlace => _isLeft && _count == 2 ? 1 : 0;

    /// <summary>Where a card comes up: next to the one that goes down.</summary>
    int ArrivalPlace => _count == 2 ? 1 - FirstPlace : Math.Max(0, _count - 1);

    public void SwapShut(bool isShut)
    {
        _isClosed = isShut;
        ShutOrOpen();
    }

    /// <summary>Puts the cards closer to the other edge of the screen.</summary>
    public void ChangeSide(bool isLeft)
    {
        _isLeft = isLeft;
        ((UIRect)Transform).PutToSide(isLeft);
        if (_count > 0) PlaceAll(0);
    }

    protected override void OnCreated() => _places = Array.ConvertAll(Buttons, static button => ((UIRect)button.Transform).AnchoredPosition);

    protected override void OnStarted()
    {
        _currentSlot = _stats.CurrentSlot;
        for (int slot = 0; slot < Buttons.Length; slot++) SetUp(slot);
        PlaceAll(0);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<SwapPlayerSignal>(OnSwap);
        _signalBus.Subscribe<PlayerDieSignal>(OnDie);
        _signalBus.Subscribe<PlayerReviveSignal>(OnRevive);
        _signalBus.Subscribe<PlayerHealthChangeSignal>(OnHealthChange);
        _signalBus.Subscribe<PlayerVirtualHealthChangeSignal>(OnShieldChange);
        _signalBus.Subscribe<AbilityCountDownSignal>(OnAbilityCountDown);
    }

    protected override void OnFrame()
    {
        if (World.Time.Scale <= 0) return;
        for (int slot = 0; slot < Buttons.Length; slot++)
            if (World.Input.WentDown(Key.D1 + slot)) Buttons[slot].Click();
        if (_left <= 0) return;
        _left = MathF.Max(0, _left - World.Time.Delta);
        foreach (var button in Buttons) button.Processing(_left / _time);
        if (_left <= 0) ChangeOthers(SwapState.Available);
    }

    void SetUp(int slot)
    {
        var button = Buttons[slot];
        int vehicle = _indexDriver.TryGetMapIDBySlot(slot, ItemType.Car);
        if (vehicle < 0 || _stats.GetTotalStatsAtSlot(slot) is null)
        {
            button.Off();
            return;
        }
        _count++;
        string? dmgClass = _classIconSo.GetDMGClassIconWithType(_vehicleBlueprint[vehicle].DamageClass);
        button.Setup(_vehicleSo.GetItemWithID(vehicle), dmgClass, slot == _currentSlot ? SwapState.Active : SwapState.Unavailable, () => Trigger(slot));
        button.Object.SetActive(slot != _currentSlot);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) CoolDown(_beginTime);
        else if (signal.State is LevelState.Victory or LevelState.Defeat) SwapShut(true);
    }

    void Trigger(int slot)
    {
        if (slot == _currentSlot) return;
        int before = _currentSlot;
        _signalBus.Fire<BeforeSwapPlayerSignal>();
        _stats.ChangeSlotIndex(slot);
        _swapSignal.Change(before, slot, isAuto: false);
        _signalBus.Fire(_swapSignal);
        _currentSlot = slot;
        StartSwapping(moveIn: before, moveOut: slot);
        AudioManager.Play2DSfx("ui_powerup_select");
    }

    /// <summary>Until now only the player's own swaps have moved the cards.</summary>
    void OnSwap(SwapPlayerSignal signal)
    {
        if (!signal.IsAuto) return;
        _currentSlot = signal.To;
        Buttons[signal.To].ChangeState(SwapState.Active);
        StartSwapping(signal.From, signal.To);
    }

    /// <summary>The next vehicle is on its way, and a tap would bring a second one.</summary>
    void OnDie()
    {
        ChangeOthers(SwapState.Unavailable);
        CoolDown(_eachTimeChange);
    }

    void OnRevive(PlayerReviveSignal signal)
    {
        int before = _currentSlot;
        _currentSlot = signal.Slot;
        Buttons[signal.Slot].ChangeState(SwapState.Active);
        for (int slot = 0; slot < Buttons.Length; slot++)
            if (slot != signal.Slot) Buttons[slot].ChangeState(SwapState.Disable);
        if (before == signal.Slot) CoolDown(_beginTime);
        else StartSwapping(before, signal.Slot);
    }

    void StartSwapping(int moveIn, int moveOut)
    {
        ChangeOthers(SwapState.Unavailable);
        CoolDown(_eachTimeChange);
        Buttons[moveOut].MoveOut(_delta, _timeInOut);
        Buttons[moveIn].MoveIn(_places[ArrivalPlace], _delta, _timeInOut);
        // A vehicle may be lost together with the last enemy, when the cards are gone.
        if (IsOn) Later(Wait.Seconds(_timeInOut + Gap), CloseUp);
    }

    /// <summary>All but the vehicle on the field and lost ones.</summary>
    void ChangeOthers(SwapState state)
    {
        for (int slot = 0; slot < Buttons.Length; slot++)
            if (slot != _currentSlot && Buttons[slot].State != SwapState.Disable) Buttons[slot].ChangeState(state);
    }

    void CloseUp() => PlaceAll(_timeReorder);

    /// <summary>Leaves no gap where the card of the vehicle on the field would stand.</summary>
    void PlaceAll(float seconds)
    {
        int place = FirstPlace;
        for (int slot = 0; slot < Buttons.Length; slot++)
        {
            if (slot == _currentSlot || !Buttons[slot].Object.IsSwitchedOn) continue;
            var to = _places[place++];
            if (seconds > 0) Buttons[slot].MoveToDestination(to, seconds);
            else Buttons[slot].PutTo(to);
        }
    }

    void CoolDown(float seconds)
    {
        _time = seconds;
        _left = seconds;
    }

    void OnHealthChange(PlayerHealthChangeSignal signal)
    {
        if (signal.slot >= Buttons.Length) return;
        Buttons[signal.slot].UpdateHealthInfo(signal.currentHealth / signal.maxHealth);
        if (signal.currentHealth <= 0) Buttons[signal.slot].ChangeState(SwapState.Disable);
    }

    void OnShieldChange(PlayerVirtualHealthChangeSignal signal)
    {
        if (signal.slot < Buttons.Length && _stats.GetTotalStatsAtSlot(signal.slot) is { } total)
            Buttons[signal.slot].UpdateVirtualHealth(signal.totalVirtualHealth / total.maxHealth.Value);
    }

    /// <summary>A skill that holds the vehicle lets nobody take over.</summary>
    void OnAbilityCountDown(AbilityCountDownSignal signal)
    {
        if (signal.isChanneling == _isHeld || signal.vehicleID != _stats.GetCurrentVehicleId()) return;
        if (!_skillBlueprint.TryGetValue(signal.vehicleID, out var skill) || !skill.Channeled) return;
        _isHeld = signal.isChanneling;
        ShutOrOpen();
    }

    void ShutOrOpen()
    {
        foreach (var button in Buttons) button.SwapShut(_isClosed || _isHeld);
    }
}
