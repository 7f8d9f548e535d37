/*
 * Lets the player use the vehicle's skill and the repair, and keeps the recovery of every slot's
 * skill. OnStarted makes one CoolDown for each slot and binds the current one to the skill button;
 * swaps and revivals bind again. OnStep first runs a short warm-up, then counts all slots and both
 * buttons, but only while _enable is set. Taps and keys meet in ApplySkill and ApplyHeal, which
 * check whether a use is allowed.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>The skill of the vehicle on the field, and the repair that serves all. Space and Q press them, too.</summary>
public sealed class VehicleSkillUI : Component
{
    const int SlotCount = UserRecordManager.SlotCount;

    /// <summary>Seconds of the repair and until the next one; percent of health in each of its seconds.</summary>
    const float HealTime = 5, HealCooldown = 10, HealPercent = 5;

    /// <summary>Percent. Faster recovery than this counts as none.</summary>
    const float MostRegen = 75;

    const string UseSound = "ui_powerup_select";

    [Setting("Holds the buttons.")] UIRect _skillRect;
    [Setting] SkillButton _skillButton, _healButton;
    [Setting("Seconds at the start of a battle; also the shortest recovery.")] float _initialCooldown = 1;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IndexDriver _indexDriver;
    [Inject] readonly PlayerVehicleBlueprint _vehicleBlueprint;
    [Inject] readonly PlayerCombat _combat;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly SkillSO _skillSO;
    [Inject] readonly GameSettings _settings;

    /// <summary>By slot.</summary>
    readonly CoolDown[] _coolDowns = new CoolDown[SlotCount];

    /// <summary>
    /// One object, filled anew for each firing, so a listener that needs the values later has to
    /// copy them.
    /// </summary>
    readonly PlayerSkillActiveSignal _skillActiveSignal = new();
    float _initialCounter;
    /// <summary>
    /// _enable follows the course of the battle; _initial turns true once the warm-up is over, not
    /// while it runs.
    /// </summary>
    bool _enable, _initial, _isSkillOnLeft;

    public SkillButton Skill => _skillButton;

    /// <summary>The skill stands in the corner, the repair inwards of it.</summary>
    public void SetSkillPosition(bool isLeft)
    {
        // The lines below mirror the position, so a repeated call for the same side would throw
        // the buttons over the edge. The flag starts at false, which means the layout has to begin
        // on the right.
        if (isLeft == _isSkillOnLeft) return;
        _isSkillOnLeft = isLeft;
        var side = new Vector2(isLeft ? 0 : 1, _skillRect.AnchorMin.Y);
        var at = _skillRect.AnchoredPosition;
        _skillRect.Anchor = new Anchor(side);
        // The offset counts from the anchored edge: -120 from the right becomes 120 from the left.
        _skillRect.AnchoredPosition = at with { X = -at.X };
        ((UIRect)_skillButton.Transform).PutToSide(isLeft);
        ((UIRect)_healButton.Transform).PutToSide(!isLeft);
    }

    /// <summary>Both are ready after one more wait like that at the start.</summary>
    public void ResetCooldown()
    {
        _initial = false;
        _initialCounter = 0;
        foreach (var coolDown in _coolDowns) coolDown.Counter = coolDown.Max;
    }

    /// <summary>
    /// Fills the button alone; the slot's counter in _coolDowns stays as it is.
    /// </summary>
    public void Tutorial_SetEnableVisual()
    {
        _skillButton.CooldownCount = _skillButton.CooldownTime;
        _skillButton.Refresh();
    }

    /// <summary>
    /// Skips all the checks of ApplySkill, but the use still counts as a charge and is signalled.
    /// </summary>
    public void Tutorial_ForceActiveSkill() => ActiveSkill();

    protected override void OnStarted()
    {
        SetSkillPosition(_settings.IsLeftSkillPosition);
        for (int slot = 0; slot < SlotCount; slot++) _coolDowns[slot] = CreateCoolDown(_indexDriver.TryGetIDBySlot(slot, ItemType.Car));
        _skillButton.Btn.OnClick.Add(ApplySkill);
        _healButton.Btn.OnClick.Add(ApplyHeal);
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _signalBus.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signalBus.Subscribe<PlayerReviveSignal>(OnRevive);
        _signalBus.Subscribe<SwapPlayerSignal>(OnSwap);
        _signalBus.Subscribe<PlayerDieSignal>(OnPlayerDie);
        _signalBus.Subscribe<PlayerCooldownAbilitySignal>(OnCooldownAbility);
        // Needs the cooldowns created above.
        BindCurrentCD(_squadStats.CurrentSlot);
        _skillButton.WarmUp();
        _healButton.WarmUp();
    }

    protected override void OnFrame()
    {
        if (World.Time.Scale <= 0) return;
        if (World.Input.WentDown(Key.Space)) ApplySkill();
        if (World.Input.WentDown(Key.Q)) ApplyHeal();
    }

    protected override void OnStep()
    {
        // Outside the fight everything stands still, the warm-up included, and goes on from there
        // later.
        if (!_enable) return;
        if (!_initial)
        {
            WarmUp();
            return;
        }
        // Every slot is counted, so a vehicle that waits off the field recovers as well.
        for (int slot = 0; slot < SlotCount; slot++)
            if (_coolDowns[slot].Count(GameTime.StepLength)) Tell(slot, true);
        _skillButton.SelfUpdate(GameTime.StepLength);
        _healButton.SelfUpdate(GameTime.StepLength);
    }

    void WarmUp()
    {
        _initialCounter += GameTime.StepLength;
        _skillButton.Initial(_initialCounter, _initialCooldown);
        _healButton.Initial(_initialCounter, _initialCooldown);
        _initial = _initialCounter >= _initialCooldown;
    }

    /// <summary>
    /// An empty slot has a negative id, which BindCurrentCD skips. A vehicle's cooldown of 0.5 is
    /// raised to the shortest recovery, 1 by default.
    /// </summary>
    CoolDown CreateCoolDown(int vehicle) => new(vehicle, vehicle < 0 ? -1 : MathF.Max(_initialCooldown, _vehicleBlueprint[vehicle].Cooldown));

    void ApplySkill()
    {
        if (!_enable || !_initial || !_skillButton.Castable || _combat.IsDestroyed()) return;
        // Without an ability on the present model, the press does nothing and costs no charge.
        if (_player.ModelTrans.Object.GetBelow<VehicleAbility>() is not { } ability) return;
        // A second charge would be lost on a skill that still runs.
        if (ability.IsActive && _coolDowns[_squadStats.CurrentSlot].Uses > 0) return;
        ActiveSkill();
    }

    void ActiveSkill()
    {
        var coolDown = _coolDowns[_squadStats.CurrentSlot];
        coolDown.Uses++;
        // Recovery starts only when the last charge is spent. With two charges, the first use
        // leaves Uses at 1 and the button ready; the second sets it back to 0 and empties the
        // counter.
        if (coolDown.Uses >= _squadStats.CurrentTotalStats.skillCharge)
        {
            coolDown.Uses = 0;
            coolDown.Counter = 0;
            _skillButton.Use();
            Tell(_squadStats.CurrentSlot, false);
        }
        _signalBus.Fire<ActiveAbilitySignal>();
        AudioManager.Play2DSfx(UseSound);
    }

    /// <summary>It recovers only after the repair.</summary>
    void ApplyHeal()
    {
        if (!_enable || !_initial || !_healButton.Castable || _combat.IsDestroyed()) return;
        _healButton.Use(HealTime);
        // Five seconds at 5 percent each make 25 percent of health.
        _combat.GainHpOverTime(HealTime, 1, HealPercent);
        AudioManager.Play2DSfx(UseSound);
    }

    void BindCurrentCD(int slot)
    {
        if (slot < 0 || _coolDowns[slot] is not { ID: >= 0 } coolDown) return;
        float regen = _squadStats.GetTotalStatsAtSlot(slot)?.regenCDSpeed.Value ?? 0;
        // A regen of 25 leaves 0.75 of the wait, so the repair takes 7.5 seconds instead of 10. At
        // 80, above the limit, the full wait stays.
        float left = regen is > 0 and <= MostRegen ? 1 - regen / 100 : 1;
        _skillButton.Bind(_skillSO.GetItemWithID(coolDown.ID), MathF.Max(coolDown.Max * left, _initialCooldown), coolDown.Counter);
        _healButton.SetUp(MathF.Max(HealCooldown * left, _initialCooldown));
    }

    void Tell(int slot, bool isReady)
    {
        _skillActiveSignal.slot = slot;
        _skillActiveSignal.active = isReady;
        _signalBus.Fire(_skillActiveSignal);
    }

    /// <summary>
    /// Any other state switches both off, the approach of the boss among them.
    /// </summary>
    void OnLevelState(LevelStateChangedSignal signal) => _enable = signal.State is LevelState.Started or LevelState.StartedBossFight;

    void OnNoMore() => _enable = false;

    void OnRevive(PlayerReviveSignal signal)
    {
        // While the boss is still approaching, StartedBossFight will switch them on.
        _enable = LevelManager.Instance.State != LevelState.FacingBoss;
        BindCurrentCD(signal.Slot);
    }

    /// <summary>
    /// SwapArea changes the slot in the stats before it fires the signal for a tapped card, so this
    /// already reads the new one.
    /// </summary>
    void OnSwap() => BindCurrentCD(_squadStats.CurrentSlot);

    void OnPlayerDie()
    {
        _skillButton.Lock();
        _healButton.Lock();
    }

    /// <summary>The skill on the field recovers sooner.</summary>
    void OnCooldownAbility(PlayerCooldownAbilitySignal signal)
    {
        // There is nothing to shorten during the warm-up or when the skill is ready.
        if (!_initial || _skillButton.Castable) return;
        _skillButton.CooldownCount += signal.timeDecrease;
        _skillButton.Refresh();
    }
}
