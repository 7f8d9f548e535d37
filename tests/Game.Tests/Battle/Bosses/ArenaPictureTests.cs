namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class ArenaPictureTests
{
    /// <summary>Arenas are wider than the picture.</summary>
    [Theory]
    [InlineData("LongarmField")]
    [InlineData("NightExpressField")]
    [InlineData("FourCornersField")]
    public void The_squad_is_whole_in_the_picture_at_either_side(string field)
    {
        using var battle = new BattleRun(null, field);
        battle.Squad.Get<PlayerShooter>()!.Enabled = false;
        battle.World.Scenes.FindFirst<FullDefensePower>(withInactive: true)!.Hold();
        battle.Drive(Key.W, 1.2f);
        battle.RunUntil(() => battle.Level.State == LevelState.StartedBossFight, 12);
        var camera = battle.World.Scenery.Cameras.Main!;
        float middle = battle.World.Scenes.FindFirst<BossLevelManager>()!.Transform.Position.X;
        foreach (var key in new[] { Key.D, Key.A })
        {
            battle.Drive(key, 4);
            var squad = battle.Squad.Transform.Position;
            Assert.InRange(MathF.Abs(squad.X - middle), 6, 10);
            Assert.InRange(camera.WorldToScreen(squad - Vector3.UnitX).X, 0, Camera.Screen.X);
            Assert.InRange(camera.WorldToScreen(squad + Vector3.UnitX).X, 0, Camera.Screen.X);
        }
    }
}
