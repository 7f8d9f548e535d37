/*
 * Checks the star packing, level growth, layer masks and delayed calls of LevelServices. The
 * calculations need only their arguments, while the delay tests open the "Start" scene and step
 * the loop of the shared GameRun to let game time pass. GameRun is disposed after each test.
 */
namespace Drellix.Game.Tests.App.Services;

public sealed class LevelServicesTests : IDisposable
{
    readonly GameRun _game = new("""<Scene name="Start"/>""");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Stars_are_digits()
    {
        // Each flag becomes a decimal digit, so true, false, true gives 101. Two flags instead of
        // three give 0.
        Assert.Equal((101, 111, 0),
            (LevelServices.EncodeStars([true, false, true]), LevelServices.EncodeStars([true, true, true]), LevelServices.EncodeStars([true, true])));
        // The first flag is the lowest digit here: the second and fourth give 10 + 1000.
        Assert.Equal(1010, LevelServices.Encode([false, true, false, true]));
        // Places count from 1, and a place beyond the last digit reads as false.
        Assert.Equal((false, true, false), (LevelServices.Decode(101, 1), LevelServices.Decode(101, 2), LevelServices.Decode(5, 3)));
        // The counter finds two ones in 1010, while the stars of 1111 stop at 3.
        Assert.Equal((2, 3), (LevelServices.DecodeCounter(1010), LevelServices.NumberOfStars(1111)));
    }

    /// <summary>
    /// Growth is linear within ten levels and compounds between them: 100 becomes 200 at level 10
    /// and 400 at 20, and five more levels add half of that, giving 600.
    /// </summary>
    [Theory]
    [InlineData(3, 130)]
    [InlineData(10, 200)]
    [InlineData(25, 600)]
    public void Values_compound_at_each_tenth_level(int level, float value) => Assert.Equal(value, LevelServices.GetIncrementValue(100, 0.1f, level), 1e-2f);

    /// <summary>
    /// RAYCAST_ALL joins the target and sight masks: 106624 + 1032 = 107656, as they share no bit.
    /// </summary>
    [Fact]
    public void Masks_hold_the_layers_that_casts_need() => Assert.Equal((107656, 41992, 106624, 1032, 9216, 64),
        (LevelServices.RAYCAST_ALL, LevelServices.RAYCAST_BLOCK_SIGHT_ENEMY, LevelServices.RAYCAST_TARGET_LAYER,
        LevelServices.RAYCAST_BLOCK_SIGHT_LAYER, LevelServices.RAYCAST_OBSTACLE_N_CONSTRUCT, LevelServices.RAYCAST_PLAYER));

    [Fact]
    public void What_is_put_off_waits_for_game_time_and_can_be_cancelled()
    {
        _game.Open("Start");
        int runs = 0;
        using var cancellation = new CancellationTokenSource();
        // A delay of zero runs at once, before any frame.
        LevelServices.Delay(() => runs++, 0);
        Assert.Equal(1, runs);

        LevelServices.Delay(() => runs++, 1.5f);
        // Would add 100 if cancelling failed, which no other step here could hide.
        LevelServices.Delay(() => runs += 100, 1, cancellation.Token);
        cancellation.Cancel();
        _game.World.Loop.Frames(60);
        _game.World.Time.Scale = 0;
        _game.World.Loop.Frames(60);
        Assert.Equal(1, runs);
        _game.World.Time.Scale = 1;
        // 60 + 31 frames make just over 1.5 s; the 60 frames at scale 0 do not count.
        _game.World.Loop.Frames(31);
        Assert.Equal(2, runs);
    }

    [Fact]
    public void A_script_that_is_gone_does_not_start_what_it_put_off()
    {
        _game.Open("Start");
        var (stays, goes) = (Add(), Add());
        LevelServices.Delay(stays, 1);
        LevelServices.Delay(goes, 1);
        goes.Object.Destroy();
        // 70 frames outlast the one second, so the destroyed script had its chance to run.
        _game.World.Loop.Frames(70);
        Assert.Equal((1, 0), (stays.Runs, goes.Runs));
    }

    static CountedAction Add() => new SceneObject("unit").Add<CountedAction>();

    sealed class CountedAction : ABaseAction
    {
        public int Runs;

        public override void Execute() => Runs++;
    }
}
