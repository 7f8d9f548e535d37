namespace Drellix.Game.Tests.Battle;

/// <summary>A pause only costs time: what happens after it would have happened without it.</summary>
public class PauseTests
{
    const int Frames = 900;

    static readonly Key[] _way = [Key.A, Key.W, Key.D, Key.W];

    /// <summary>Where something waits for its first frame, for the end of a movement or for its turn, a single pause in the wrong frame shows.</summary>
    [Theory]
    [InlineData("Level_53")]
    [InlineData("AnvilField")]
    public void A_battle_that_stands_still_after_each_frame_goes_as_one_without_a_pause(string scene)
    {
        var (plain, paused) = (Fight(scene, pause: 0), Fight(scene, pause: 2));
        Assert.True(plain.Distinct().Count() > Frames / 2, "Hardly anything moved.");
        Assert.Equal(plain, paused);
    }

    /// <summary>The squad and its enemies, frame by frame.</summary>
    /// <param name="pause">Frames after each one that counts.</param>
    static List<string> Fight(string scene, int pause)
    {
        using var battle = new BattleRun(static _ => (World.Current.Loop.Repeats, World.Current.Random) = (true, new RandomSource(1)), scene);
        var time = battle.World.Project.Resolve<TimeWrapper>();
        battle.Protect();
        var seen = new List<string>();
        for (int frame = 0; frame < Frames; frame++)
        {
            if (frame % 80 == 0)
            {
                battle.World.Input.ReleaseKey(_way[frame / 80 % _way.Length]);
                battle.World.Input.PressKey(_way[(frame / 80 + 1) % _way.Length]);
            }
            battle.World.Loop.Frames(1);
            seen.Add(string.Join('\n', battle.Level.AliveEnemies.Select(static enemy => $"{enemy.Object.Name} {enemy.Transform.Position} {enemy.Health}")
                .Prepend($"{battle.Squad.Transform.Position}")));
            time.PauseFor(battle);
            battle.World.Loop.Frames(pause);
            time.UnpauseFor(battle);
        }
        return seen;
    }
}
