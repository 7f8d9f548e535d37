/*
 * Drives the squad towards the nearest wave of a scene, beats whatever it sends and checks that
 * the wave switches itself off and that the dead add up to the number in the row.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>What a closed yard sends.</summary>
public sealed class WaveTests
{
    /// <summary>A unit that was missed in the count would keep the doors shut for ever.</summary>
    [Theory]
    [InlineData("WavesField", 11)]
    [InlineData("WavesField2", 2)]
    [InlineData("WavesField3", 6)]
    [InlineData("WavesField4", 5)]
    [InlineData("WavesField5", 4)]
    [InlineData("WavesField6", 4)]
    [InlineData("WavesField7", 0)]
    public void A_wave_is_over_when_all_that_it_brought_are_beaten(string scene, int units)
    {
        using var battle = new BattleRun(scene: scene);
        var here = battle.Squad.Transform.Position;
        // The wave is still switched off at the start, so the search has to include inactive
        // objects.
        var wave = battle.World.Scenes.FindAll<ASurvivalWave>(withInactive: true).MinBy(wave => Vector3.Distance(wave.Transform.Position, here))!;
        battle.Drive(Key.W, 1);
        battle.RunUntil(() => wave.Object.IsActive, 3);
        // Gives up after 300 steps of 0.1, which is 30 seconds; the check below tells a finished
        // wave from one that hangs.
        for (int i = 0; i < 300 && wave.Object.IsActive; i++)
        {
            battle.Run(0.1f);
            // Works on a copy, because a death may change the list during the loop.
            foreach (var unit in battle.Level.AliveEnemies.ToArray()) unit.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        }
        Assert.False(wave.Object.IsActive);
        Assert.Equal(units, battle.Level.TotalDeadEnemy);
    }
}
