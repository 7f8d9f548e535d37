/*
 * Drives the main camera of the "Field" scene with simulated pointers and checks where it moves
 * and how far it zooms. The constructor loads the real game content and the scene, and runs frames
 * until it is ready. Each test then presses and moves pointers, lets frames pass so that the
 * camera can react, and reads View.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Base;

public sealed class LedCameraTests : IDisposable
{
    /// <summary>
    /// Limits of the field of view: Origin is the widest, where pinching leaves it, and Narrowest
    /// is where spreading stops.
    /// </summary>
    const float Origin = 41, Narrowest = 21;

    static readonly Vector2 _middle = new(540, 960);

    readonly PlayerRun _game = new();

    public LedCameraTests()
    {
        _game.World.UseContent(ContentIndex.Read(ContentFolder.Find()), new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        var load = _game.World.Scenes.Load("Field");
        // The load moves on while frames run, so each check runs one frame first. After two
        // minutes the wait gives up and the test fails instead of hanging.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            _game.World.Loop.Frames(1);
            return load.IsDone;
        }, TimeSpan.FromSeconds(120)));
        _game.World.Loop.Frames(2);
    }

    Camera View => _game.World.Scenery.Cameras.Main!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_view_follows_a_finger_softly()
    {
        var before = View.Position;
        _game.World.Input.PressPointer(_middle);
        // The finger goes 200 to the left in 20 steps, and the view answers by moving to the
        // right.
        for (int i = 1; i <= 20; i++) _game.World.Input.MovePointer(_middle - new Vector2(10 * i, 0));
        _game.World.Loop.Frames(1);
        float soon = View.Position.X - before.X;
        _game.World.Loop.Frames(120);
        float late = View.Position.X - before.X;
        Assert.InRange(late, 1.5f, 4);
        // Softly means that the first frame covers at most half of the way reached after 120 more.
        Assert.InRange(soon, 0, late / 2);
        Assert.Equal(before.Z, View.Position.Z);
    }

    [Theory]
    [InlineData(-60, Origin)]
    [InlineData(100, Narrowest)]
    public void It_comes_nearer_and_back_but_never_further_away(float spread, float angle)
    {
        var input = _game.World.Input;
        var aside = new Vector2(200, 0);
        input.PressPointer(_middle - aside);
        input.PressPointer(_middle + aside, 1);
        // The fingers start 400 apart and each step changes that by spread: -60 ends at 100 apart,
        // 100 ends at 900. Both moves go far enough to run into a limit.
        for (int i = 1; i <= 5; i++)
        {
            input.MovePointer(_middle - aside - new Vector2(i * spread / 2, 0));
            input.MovePointer(_middle + aside + new Vector2(i * spread / 2, 0), 1);
        }
        _game.World.Loop.Frames(2);
        Assert.Equal(angle, View.FieldOfView, 0.01f);
    }
}
