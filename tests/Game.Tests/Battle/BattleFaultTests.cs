namespace Drellix.Game.Tests.Battle;

public sealed class BattleFaultTests
{
    [Fact]
    public void A_boss_that_falls_after_the_defeat_wins_nothing()
    {
        using var battle = new BattleRun(content: BattleRun.ContentWith("""<Template name="Chief" is="GunNest"><BaseEnemy isBoss="true"/></Template>"""));
        var boss = battle.Put("Chief", 10, 20);
        battle.Level.State = LevelState.Defeat;
        boss.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        Assert.Equal(LevelState.Defeat, battle.Level.State);
    }

    /// <summary>The first one fires a beam, whose rules leave a bullet where it is.</summary>
    [Fact]
    public void The_second_vehicle_fires_its_own_shots()
    {
        using var battle = new BattleRun(player =>
        {
            player.UnlockSlot(1);
            player.SetVehicleMapIDAtSlot(player.AddVehicleToInventory(VehicleConstants.ROGUE, 0, "test"), 0);
            player.SetVehicleMapIDAtSlot(VehicleConstants.JEEP, 1);
        });
        battle.Run(3.1f);
        battle.World.Scenes.FindFirst<SwapArea>()!.Buttons[1].Click();
        battle.Run(1);
        var squad = battle.Squad.Transform.Position;
        var nest = battle.Put("GunNest", squad.X, squad.Y + 6);
        battle.RunUntil(() => nest.Health < nest.MaxHealth, 4);
    }

    [Fact]
    public void The_squad_cannot_leave_the_picture()
    {
        using var battle = new BattleRun(scene: "Level_1");
        var camera = battle.World.Scenes.FindFirst<CameraFollow>()!;
        battle.Drive(Key.S, 3);
        Assert.True(battle.Squad.Transform.Position.Y > camera.Transform.Position.Y + camera.DeltaY.X, "It has driven out at the lower end.");
    }
}
