/*
 * Keeps one unit of a template on the field. The Live routine sends a unit out, waits for its end,
 * pauses and starts over; health, stats and buffs are read from whichever unit it sent last.
 * Revive cuts the pause short by starting the routine afresh.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>A unit of the game that only stands there. It comes back a while after its end.</summary>
public sealed class UnitOnField : TrialBody
{
    [Setting("Template of the unit.")] SceneObject _unit;
    [Setting("Seconds.")] float _absence = 2.5f;
    [Inject] readonly SignalBus _signalBus;

    BaseEnemy _enemy;

    public override ICombat Combat => _enemy;

    public override BuffHolder Buffs => _enemy;

    public override float Health => _enemy.Health;

    public override float MaxHealth => _enemy.MaxHealth;

    public override KilledBy Attacker => KilledBy.PlayerShot;

    public override string Stats => $"""
        Defence {_enemy.GetEnemyRecord().Def:0}
        Weak to {string.Join(", ", _enemy.GetEnemyRecord().DamageWeakness)}
        """;

    /// <summary>Enemies have none.</summary>
    public override void Shield(float percent)
    {
    }

    public override void Revive()
    {
        // A living unit is left alone, as a restart would send a second one out beside it.
        if (!_enemy.IsDestroyed()) return;
        // The old routine must stop first, or it would finish its pause and send out a unit of its
        // own.
        StopRoutines();
        StartRoutine(Live());
    }

    protected override void OnStarted() => StartRoutine(Live());

    IEnumerator<Wait> Live()
    {
        while (true)
        {
            _enemy = Reinforcements.SendOut(_unit, Transform.Position, _signalBus)!;
            // Gives the unit one frame on the field before its actions are stopped.
            yield return Wait.NextFrame;
            _enemy.ForceStopActions();
            while (!_enemy.IsDestroyed()) yield return Wait.NextFrame;
            yield return Wait.Seconds(_absence);
        }
    }
}
