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
        Assert.Equal(90, stick.RotatingIndicator.LocalEuler.Z, 0.1f);
        Assert.InRange(stick.Background.Alpha, 0, 0.5f);
        battle.World.Input.ReleaseKey(Key.W);
        battle.Run(0.1f);
        Assert.False(stick.RotatingIndicator.IsShown);
    }

    [Fact]
    public void A_button_grows_pale_over_a_mark_of_danger()
    {
        using var battle = new BattleRun();
        battle.Run(2);
        var button = (UIRect)battle.World.Scenes.FindFirst<VehicleSkillUI>()!.Skill.Object.GetAbove<FadeOverFight>()!.Transform;
        Assert.Equal(1, button.Alpha);
        var mark = battle.World.Content.Make("WarnCircle", battle.Level.Transform)!;
        mark.Transform.Position = battle.World.Scenery.Cameras.Main!.ScreenToPlane(UITree.ToScreen(button.Centre), 0)!.Value;
        battle.Run(1);
        Assert.InRange(button.Alpha, 0.1f, 0.6f);
        mark.SetActive(false);
        battle.Run(1);
        Assert.Equal(1, button.Alpha);
    }
}
