/*
 * Fields a set of vehicles at one level in place of the player's own squad. OnCreated fills the
 * slots and subscribes to hits and deaths, Swap changes the vehicle on the field and moves this
 * object to its place, and OnDestroyed gives the selection back. Health and stats come from the
 * totals of the current slot, so they follow each swap.
 */
using Drellix.Game.Battle.Combat.BuffSystem;
using BuffType = Drellix.Game.Battle.Combat.Stats.BuffType;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>Three vehicles that stand still. The one on the field takes what comes.</summary>
public sealed class TrialSquad : TrialBody
{
    [Setting("Vehicles by slot.")] int[] _vehicles = [0, 2, 8];
    [Setting] int _level = 9;
    [Setting("Where they stand, by slot.")] SceneObject[] _places = [];

    [Inject] readonly SquadStats _squad;
    [Inject] readonly GameClientTracker _tracker;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Refilled for each swap, so a listener should read the slots at once and not keep the object.
    /// </summary>
    readonly SwapPlayerSignal _swapSignal = new();
    PlayerCombat _combat = null!;

    TotalStats Current => _squad.CurrentTotalStats;

    public override float Health => Current.health;

    public override float MaxHealth => Current.maxHealth.Value;

    public override KilledBy Attacker => KilledBy.Other;

    public override string Stats => $"""
        Damage {Current.damage.Value:0}
        Damage a second {_squad.GetCurrentDPS():0}
        Defence {Current.defense.Value:0}
        Reduction {Current.damageReduction.Value:0} %
        Speed {Current.movementSpeed.Value:0.0}
        Fire rate {Current.attackSpeed.Value:0.0}
        Shield {_combat.GetVirtualHealthAtCurrent():0}
        """;

    public override void Shield(float percent) => _combat.HealingVirtualHealth(percent);

    public override void Revive()
    {
        _squad.RefreshSquad();
        _combat.Change();
    }

    public void Swap(int slot)
    {
        // The slot already on the field, or one without stats, changes nothing and fires no
        // signal.
        if (slot == _squad.CurrentSlot || _squad.GetTotalStatsAtSlot(slot) is null) return;
        // Goes out while the old slot is still current. From must also be read before
        // ChangeSlotIndex, or both ends of the swap would name the new slot; the second signal
        // follows once the change is made.
        _signalBus.Fire<BeforeSwapPlayerSignal>();
        (_swapSignal.From, _swapSignal.To) = (_squad.CurrentSlot, slot);
        _squad.ChangeSlotIndex(slot);
        _signalBus.Fire(_swapSignal);
        _combat.Change();
        Transform.Position = _places[slot].Transform.Position;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _combat = Get<PlayerCombat>()!;
        FillSlots();
        _signalBus.Subscribe<PlayerHitSignal>(LoseStacks);
        _signalBus.Subscribe<PlayerDieSignal>(Buffs.ForceEndBuffs);
    }

    /// <summary>Puts the vehicles into the squad in place of the player's own.</summary>
    void FillSlots()
    {
        for (int slot = 0; slot < _vehicles.Length; slot++)
        {
            _tracker.AddSelection(_vehicles[slot], -1, -1);
            _squad.CustomVehicleAtSlot(slot, _vehicles[slot], _level);
            // The array is sized by the BuffType enum, so it keeps its fit when a type is added.
            _squad.CalculateFinalStatCustomAtSlot(slot, _vehicles[slot], new float[GameServices.GetEnumCount<BuffType>()]);
        }
        _squad.ChangeSlotIndex(0);
    }

    /// <summary>Brings the player's own squad back.</summary>
    protected override void OnDestroyed()
    {
        // Reset comes first, so that whoever answers the signal finds the selection already
        // restored.
        _tracker.ResetSelection();
        _signalBus.Fire<StatsChangedSignal>();
    }

    void LoseStacks()
    {
        // A hit takes a stack only from buffs whose record names OnPlayerGetHit; the others are
        // left as they are.
        for (int i = 0; i < Buffs.Buffs.Count; i++)
            if (Buffs.Buffs[i].BuffRecord.LostStackType == BuffLostStackType.OnPlayerGetHit) Buffs.Buffs[i].ForceReduceStack(null);
    }
}
