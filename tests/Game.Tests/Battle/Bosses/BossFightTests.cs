namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class BossFightTests
{
    [Fact]
    public void Turnpike_is_met_behind_its_gate_and_leaves_a_drone()
    {
        using var battle = new BattleRun(WinFirstLevels, "Level_4");
        var boss = EnterArena(battle);
        Assert.Equal("Turnpike", boss.GetEnemyRecord().Name);

        FightTo(battle, boss, 0.55f);
        battle.RunUntil(() => battle.Squad.Get<PlayerCombat>()!.TotalDamage > 0 || boss.Transform.Position.Y < 255, 30);
        Kill(boss);
        Assert.Equal(LevelState.Victory, battle.Level.State);

        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopupPickupDronePresenter>(), 8);
        Assert.Empty(battle.Player.GetDrones());
        screens.GetPresenterByType<UIPopupPickupDronePresenter>()!.View.BtnClaim.Click();
        battle.RunUntil(() => screens.PresenterIsShowing<ScreenResultOuttroPresenter>(), 5);
        Assert.Single(battle.Player.GetDrones());
        Assert.Equal(5, battle.Player.GetMaxReachedLevel());
    }

    static void WinFirstLevels(UserRecordManager player)
    {
        for (int level = 0; level < 4; level++) player.CompleteLevel(level, LevelDifficulty.Easy, 111);
    }

    /// <summary>Beats the guards of the level, drives through the gate and waits until the boss is awake.</summary>
    static BaseEnemy EnterArena(BattleRun battle)
    {
        battle.Run(0.1f);
        Assert.DoesNotContain(battle.Level.AliveEnemies, static enemy => enemy.IsBoss);
        foreach (var enemy in battle.Level.AliveEnemies.ToArray()) Kill(enemy);
        battle.Run(2);
        battle.Squad.Transform.Position = battle.World.Scenes.FindFirst<BossGate>()!.Transform.Position - new Vector3(0, 3, 0);
        battle.Drive(Key.W, 1);
        Assert.Equal(LevelState.FacingBoss, battle.Level.State);
        battle.RunUntil(() => battle.Level.State == LevelState.StartedBossFight, 6);
        var boss = battle.Level.AliveEnemies.Single(static enemy => enemy.IsBoss);
        Assert.True(boss.Transform.Position.Y > battle.Squad.Transform.Position.Y);
        return boss;
    }

    static void FightTo(BattleRun battle, BaseEnemy boss, float share)
    {
        while (boss.Health > boss.MaxHealth * share)
        {
            boss.TakeDamage(new DamageInfo(boss.MaxHealth / 20, 0, WMGunType.Neutral, KilledBy.PlayerShot));
            battle.Run(0.5f);
        }
    }

    static void Kill(BaseEnemy enemy) => enemy.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral, KilledBy.PlayerShot));
}
