/*
 * Applies two rows of the power table to the squad's battle stats, the first at once and the
 * second after a short gap. Setup picks the rows and the look; TakeEffect hands each row to Apply,
 * which plays a burst, strengthens enemies, announces the kind of power and lets Raise add the
 * bonus to each member's totals. TakeEffect does nothing until Setup has found both rows.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Two powers for the whole squad, until the battle is over. Enemies that are still to come get stronger as well.</summary>
public sealed class InGamePowerUpItem : AItem
{
    /// <summary>Seconds between its two powers.</summary>
    const float Gap = 0.5f;

    [Setting("Its looks, by the row of its first power.")] SceneObject[] _looks = [];
    [Setting("A power takes hold, by its row.", PlaysOnce = true)] SceneObject[] _bursts = [];
    [Inject] readonly PowerUpBlueprint _powerUpBlueprint;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly EnemyStatLevelModifier _enemyStatLevelModifier;
    [Inject] readonly SignalBus _signalBus;

    readonly PowerActiveSignal _activeSignal = new();
    PowerUpRecord? _first, _second;

    /// <param name="idFirst">Rows of the table; the same one may stand twice.</param>
    public void Setup(int idFirst, int idSecond)
    {
        // One unknown row is enough to leave both powers and the looks as they are.
        if (!_powerUpBlueprint.ContainsKey(idFirst) || !_powerUpBlueprint.ContainsKey(idSecond)) return;
        _first = _powerUpBlueprint[idFirst];
        _second = _powerUpBlueprint[idSecond];
        // The row number doubles as the index, so a row beyond the array hides all looks.
        for (int i = 0; i < _looks.Length; i++) _looks[i].SetActive(i == idFirst);
    }

    public override void TakeEffect()
    {
        if (_first is not { } first || _second is not { } second) return;
        AudioManager.Play2DSfx("ui_powerup_select");
        Apply(first);
        ApplyLater(second).Forget(this);
    }

    public override void DeSpawn()
    {
        base.DeSpawn();
        PoolServices.SpawnEffect(LevelServices.FX_PICK_UP_ITEM, _player.Transform.Position, GameServices.RotIdentity, _player.ModelTrans);
    }

    async Task ApplyLater(PowerUpRecord power)
    {
        await Delay.Seconds(Gap);
        Apply(power);
    }

    void Apply(PowerUpRecord power)
    {
        // A row without a burst of its own still gives its bonus.
        if (power.ID < _bursts.Length) PoolServices.SpawnEffect(_bursts[power.ID], _player.Transform.Position, GameServices.RotIdentity, _player.Transform);
        _enemyStatLevelModifier.AddHealthMod(power.EnemyBonus.Value);
        _activeSignal.buffType = power.BonusStats.Type;
        _signalBus.Fire(_activeSignal);
        var modifier = new StatModifier(power.BonusStats.Value, StatModType.PercentAdd);
        // Taken once before the loop, so each living member gains the same amount: 200 health and
        // a value of 10 give 20.
        float gainedHealth = _squadStats.CurrentTotalStats.health * modifier.Value / 100;
        foreach (var total in _squadStats.Totals)
            if (total is not null) Raise(total, power.BonusStats.Type, modifier, gainedHealth);
        // Comes after the loop, so that listeners find all totals raised already.
        if (power.BonusStats.Type == BuffType.Health) PlayerHealthChangeSignal.FireForSquad(_signalBus, _squadStats);
    }

    static void Raise(TotalStats total, BuffType type, StatModifier modifier, float gainedHealth)
    {
        switch (type)
        {
            // Members at 0 health get neither the higher maximum nor the health, so the power
            // revives nobody. The maximum rises first, because the cap on the next line has to
            // include the bonus.
            case BuffType.Health when total.health > 0:
                total.maxHealth.AddModifier(modifier);
                total.health = MathF.Min(total.health + gainedHealth, total.maxHealth.Value);
                break;
            case BuffType.CritRate:
                total.critChance.AddModifier(modifier);
                break;
            case BuffType.Attack:
                total.damage.AddModifier(modifier);
                break;
            case BuffType.Def:
                total.defense.AddModifier(modifier);
                break;
        }
    }
}
