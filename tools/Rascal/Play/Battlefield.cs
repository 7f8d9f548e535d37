using Drellix.Game.Battle.Combat;
using Drellix.Game.Battle.Combat.Hits;
using Drellix.Game.Battle.Level;
using Drellix.Game.Battle.Squad;

namespace Drellix.Rascal.Play;

/// <summary>The battle that a device shows, with shortcuts through it: one of minutes is over in seconds.</summary>
sealed class Battlefield
{
    readonly World _world;
    readonly LevelManager _level = LevelManager.Instance;

    Battlefield(World world) => _world = world;

    /// <summary>None while the way to it or from it is not over.</summary>
    public static Battlefield? Of(Device device) => device is { IsOn: true, IsInBattle: true } && LevelManager.Exists ? new Battlefield(device.World) : null;

    public LevelState State => _level.State;

    /// <summary>The squad can drive and be hit, and so can its enemies.</summary>
    public bool IsFought => State is LevelState.Started or LevelState.StartedBossFight && _world.Time.Scale > 0;

    public DrellixPlayer? Squad => _world.Scenes.FindFirst<DrellixPlayer>();

    PlayerCombat? Health => Squad?.Get<PlayerCombat>();

    public bool IsSquadAlive => Health is { } health && !health.IsDestroyed();

    /// <summary>Hits everybody. A boss loses a part of his health, so that he goes through all his phases.</summary>
    /// <param name="sleepersToo">Also those whom the squad has not met yet.</param>
    /// <param name="percent">Of the health of a boss.</param>
    public void HitEnemies(bool sleepersToo, int percent)
    {
        if (!IsFought) return;
        foreach (var enemy in _level.AliveEnemies.ToArray())
        {
            if (!enemy.IsAlive() || enemy.IsDestroyed() || (!sleepersToo && !enemy.Object.IsActive)) continue;
            if (enemy.IsBoss) enemy.TakeDamageByHealthPercent(percent, KilledBy.PlayerShot, WMGunType.Neutral);
            else enemy.TakeDamage(new DamageInfo(1e9f, 0, WMGunType.Neutral, KilledBy.PlayerShot));
        }
    }

    /// <summary>Drives through the gate, if it is open.</summary>
    public void PassGate()
    {
        if (IsFought && State == LevelState.Started && _world.Scenes.FindFirst<GatePassage>() is { } passage) passage.OnTrigger();
    }

    public void LoseVehicle()
    {
        if (IsFought && IsSquadAlive) Health!.TakeHPRemoval(1e9f);
    }

    public void Repair() => Health?.TakeHeal(new HealInfo(0, 100, 0));
}
