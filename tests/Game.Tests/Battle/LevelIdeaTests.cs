namespace Drellix.Game.Tests.Battle;

/// <summary>What a single level is about. Where that fails, the level still looks right.</summary>
public sealed class LevelIdeaTests
{
    /// <summary>Rocks stand between the guns in the corners of a redoubt and the ring in its middle.</summary>
    [Theory, InlineData(37), InlineData(67)]
    public void No_gun_of_a_redoubt_reaches_its_ring(float middle)
    {
        using var run = new BattleRun(scene: "Level_49");
        run.Squad.Get<PlayerShooter>()!.Enabled = false;
        foreach (var enemy in run.Level.AliveEnemies.ToArray())
            if (enemy.Get<PathAgent>() is not null) enemy.Object.Destroy();
        var combat = run.Squad.Get<PlayerCombat>()!;
        run.Squad.Transform.Position = new Vector3(10, middle, 0);
        run.Run(13);
        Assert.Equal(0, combat.TotalDamage);
        run.Squad.Transform.Position = new Vector3(10, middle + 4, 0);
        run.RunUntil(() => combat.TotalDamage > 0, 13);
    }
}
