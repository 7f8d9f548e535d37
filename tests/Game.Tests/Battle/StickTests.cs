/*
 * Holds a key in a running battle and checks that the stick's indicator turns the same way and
 * hides soon after the release.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class StickTests
{
    [Fact]
    public void The_stick_points_where_keys_drive_and_fades()
    {
        using var battle = new BattleRun();
        var stick = battle.World.Scenes.FindFirst<Joystick>()!;
        battle.World.Input.PressKey(Key.W);
        battle.Run(0.5f);
        Assert.True(stick.RotatingIndicator!.IsShown);
        // W drives up, 90 degrees from the x axis.
        Assert.Equal(90, stick.RotatingIndicator.LocalEuler.Z, 0.1f);
        Assert.InRange(stick.Background.Alpha, 0.5f, 0.7f);
        battle.World.Input.ReleaseKey(Key.W);
        battle.Run(0.1f);
        Assert.False(stick.RotatingIndicator.IsShown);
    }
}
