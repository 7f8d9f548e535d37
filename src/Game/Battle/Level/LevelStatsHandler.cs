using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Keeps the squad's stats for the battle, and rewards each kill with what its perks promise: damage, health and a shield.</summary>
public sealed class LevelStatsHandler(SignalBus bus, SquadStats squadStats, PlayerCombat playerCombat) : IInitializable, IDisposable
{
    const int INCREASE_DAMAGE_ON_KILL_BUFF = 27;

    readonly IBuffHolder _playerBuffHolder = playerCombat.Get<IBuffHolder>()!;

    public void Initialize()
    {
        squadStats.BeginBattle();
        bus.Subscribe<EnemyDieSignal>(OnEnemyDie);
    }

    /// <summary>The next battle begins with what the garage says.</summary>
    public void Dispose() => squadStats.EndBattle();

    void OnEnemyDie(EnemyDieSignal signal)
    {
        if (signal.killedBy is not (KilledBy.PlayerShot or KilledBy.PlayerTackle) || playerCombat.IsDestroyed()) return;
        _playerBuffHolder.AddBuff(INCREASE_DAMAGE_ON_KILL_BUFF, null, _playerBuffHolder);
        var perks = squadStats.CurrentTotalStats.perks;
        if (perks.healthRecoveryOnKillPercent.Value is > 0 and var health) playerCombat.Healing(0, health, false, false);
        if (perks.virtualHealthIncreaseOnKillPercent.Value is > 0 and var shield) playerCombat.HealingVirtualHealth(shield);
    }
}
