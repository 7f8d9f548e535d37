/*
 * Keeps the health of the vehicle on the field and tells the rest of the battle about it through
 * signals. The number itself sits in SquadStats and is read anew through Current, so after a swap
 * the same methods act on another vehicle. OnStarted sets up the battle: boosters first, then full
 * health and the shield manager, which Change and the shield methods need. Healing, HealingUpgrade
 * and FreeWill write Current.health and then call FireHealthSignals, which also carries out the
 * vehicle's end when no health is left.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using Drellix.Game.Battle.Combat.Shields;
using BuffType = Drellix.Game.Battle.Combat.Stats.BuffType;

namespace Drellix.Game.Battle.Combat;

/// <summary>
/// The squad as whatever hits or heals it sees it: always the vehicle on the field. It stands on the player's object, beside the
/// abilities, powers and buffs that hits have to pass.
/// </summary>
public sealed partial class PlayerCombat : Component, ICombat
{
    const string HealEffect = "FX_Heal", ExplodeSound = "vehicle_explode";

    /// <summary>Less than this is no shield.</summary>
    const float LeastShield = 0.01f;

    SignalBus _signal = null!;
    SquadStats _squad = null!;
    GameClientTracker _gameClientTracker = null!;
    BoosterBlueprint _boosterBlueprint = null!;
    PlayerPower _playerPower = null!;
    IBuffHolder _buffHolder = null!;

    /// <summary>
    /// These three objects are filled and fired again and again, so a subscriber that wants the
    /// numbers later has to copy them.
    /// </summary>
    readonly PlayerHealthChangeSignal _healthChangedSignal = new();
    readonly HealingPlayerSignal _healingPlayerSignal = new();
    readonly ExcessHealingPlayerSignal _excessHealingPlayerSignal = new();

    VirtualHealthManager _virtualHealthManager = null!;
    DamageTakenInfo _damageTakenInfo;
    /// <summary>
    /// Turned off by PlayerNoMoreSignal and by the boss, victory and defeat states; a revive or
    /// another level state turns it on.
    /// </summary>
    bool _healthDamageEnabled;

    [Inject]
    void Init(SignalBus signalBus, SquadStats stats, GameClientTracker gameClientTracker, BoosterBlueprint boosterBlueprint)
    {
        (_signal, _squad, _gameClientTracker, _boosterBlueprint) = (signalBus, stats, gameClientTracker, boosterBlueprint);
        _squad.RefreshSquad();
    }

    /// <summary>What hits have to pass first.</summary>
    public PlayerAbility PlayerAbility { get; private set; } = null!;

    public DamageTakenInfo DamageTakenInfo => _damageTakenInfo;

    public float TotalDamage => _damageTakenInfo.TotalDamageTaken;

    /// <summary>The damage that the vehicle of each slot has taken in this battle.</summary>
    public Dictionary<int, float> DamageSlots { get; } = [];

    public float Health => Current.health;

    /// <summary>
    /// Held at 0 or more because Healing clamps health between 0 and this, and Math.Clamp throws
    /// when the upper bound is below the lower.
    /// </summary>
    public float GetMaxHeath() => MathF.Max(0, Current.maxHealth.Value);

    /// <param name="percent">Of full health.</param>
    public float ShareOfHealth(float percent) => Current.FullHealth * percent / 100;

    public bool IsDestroyed() => Health <= 0;

    TotalStats Current => _squad.CurrentTotalStats;

    int Slot => _squad.CurrentSlot;

    protected override void OnCreated()
    {
        PlayerAbility = Object.GetOrAdd<PlayerAbility>();
        _playerPower = Object.GetOrAdd<PlayerPower>();
    }

    protected override void OnStarted()
    {
        _buffHolder = Get<IBuffHolder>()!;
        _healthDamageEnabled = true;
        // Has to precede InitHealth, which fills health up to the maximum that boosters may have
        // raised, and ClearBooster, since the ids are read here.
        ApplyBoosters();
        InitHealth();
        _signal.Subscribe<SwapPlayerSignal>(OnSwap);
        _signal.Subscribe<PlayerNoMoreSignal>(OnNoMore);
        _signal.Subscribe<PlayerReviveSignal>(() => _healthDamageEnabled = true);
        _signal.Subscribe<LevelStateChangedSignal>(OnLevelState);
        _gameClientTracker.ClearBooster();
    }

    /// <summary>Shows the vehicle that has come onto the field.</summary>
    public void Change()
    {
        FireHealthSignals();
        _virtualHealthManager.Fire(Slot);
    }

    /// <summary>
    /// Goes to the vehicle on the field at the moment of the call, as do the three below: to come
    /// off the vehicle that got it, a modifier must be removed before a swap.
    /// </summary>
    public void ApplyStatModifier(StatDefinition stat, StatModifier modifier) => Current.ApplyStatModifier(stat, modifier);

    public void RemoveStatModifier(StatDefinition stat, StatModifier modifier) => Current.RemoveStatModifier(stat, modifier);

    public void ApplyPerkStatModifier(PerkStatType perk, StatModifier modifier) => Current.ApplyPerkStatModifier(perk, modifier);

    public void RemovePerkStatModifier(PerkStatType perk, StatModifier modifier) => Current.RemovePerkStatModifier(perk, modifier);

    public Stat GetStat(StatDefinition stat) => Current.GetStat(stat);

    /// <summary>Boosters that were chosen before the battle serve the whole squad.</summary>
    void ApplyBoosters()
    {
        foreach (int id in _gameClientTracker.Boosters)
        {
            var modifier = new StatModifier(_boosterBlueprint.GetBoostValue(id), _boosterBlueprint.GetBoostStatModeType(id));
            var type = _boosterBlueprint.GetBoostBuffType(id);
            foreach (var total in _squad.Totals)
            {
                // Empty slots are null and are skipped. A booster of another type changes nothing.
                if (type == BuffType.Health) total?.AdjustHealthAndMax(modifier);
                else if (type == BuffType.Attack) total?.damage.AddModifier(modifier);
                else if (type == BuffType.SkillCharge) total?.regenCDSpeed.AddModifier(modifier);
            }
        }
    }

    void InitHealth()
    {
        Current.health = GetMaxHeath();
        _signal.Fire(new LoadPlayerHealthSignal { maxHealth = Health });
        // An empty slot gives 0 instead of being left out, so that positions stay slot numbers:
        // shields of 50, none and 30 become 50, 0, 30, and the last is still found at slot 2.
        _virtualHealthManager = new VirtualHealthManager(_squad.Totals.Select(total => total?.virtualHealth.Value ?? 0), _signal);
    }

    void OnSwap(SwapPlayerSignal signal)
    {
        // HealAgain heals whichever vehicle is current, so a routine left running would go on
        // healing the one that comes in.
        StopHealing();
        PlayerAbility.AutoRemoveDefendAt(signal.From, BuffEventType.OnSwapPlayer);
        _buffHolder.TriggerBuffs(BuffEventType.OnSwapPlayer);
        _buffHolder.EndBuffs(BuffEventType.OnSwapPlayer);
    }

    void OnNoMore()
    {
        _healthDamageEnabled = false;
        PlayerAbility.Clear();
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        _healthDamageEnabled = signal.State is not (LevelState.FacingBoss or LevelState.Victory or LevelState.Defeat);
        if (signal.State == LevelState.Victory) _signal.Fire(new HitCountSignal { hitCount = _damageTakenInfo.TotalHitReceivedCount });
    }

    void FireHealthSignals()
    {
        _healthChangedSignal.Change(Slot, Health, GetMaxHeath());
        _signal.Fire(_healthChangedSignal);
        // What follows runs on each call without health left, not just on the first, which is why
        // the healing methods return early for a wreck.
        if (Health > 0) return;
        // Left running, the routine would pass over the wreck but heal again after a revive.
        StopHealing();
        PlayerAbility.AutoRemoveDefendAt(Slot, BuffEventType.OnPlayerDie);
        _signal.Fire<PlayerDieSignal>();
        AudioManager.Play2DSfx(ExplodeSound);
    }
}
