/*
 * Runs the home scene and checks the vehicle on its turntable through signals, pointer input and
 * counted frames. The tests open the home scene first, then fire a signal or press a finger, and
 * run frames so that the scene can react before it is read. Turning is measured by Moved on the
 * rotator, which is the parent of the view.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>The vehicle on its turntable, in the real home scene.</summary>
public sealed class PreviewTests : HomeRun
{
    VehicleView View => Game.World.Scenes.FindFirst<VehicleView>()!;

    [Fact]
    public void It_shows_any_vehicle_and_builds_each_model_once()
    {
        OpenHome();
        Assert.Equal("DustBuggy", View.Current!.Object.Name);
        Signals.Fire(new ShowVisualCarSignal { id = 8 });
        Game.World.Loop.Frames(5);
        Assert.Equal("Bulwark", View.Current!.Object.Name);
        Assert.True(View.Current.Object.IsActive);
        Assert.All(View.Current.Attachers, part => Assert.True(part.IsAttached));

        // This child is kept as a reference: after a change to vehicle 0 and back to 8 the very
        // same object must stand there, not a second build of it.
        var model = Assert.Single(View.Current.Transform.Children);
        Signals.Fire(new ShowVisualCarSignal { id = 0 });
        Signals.Fire(new ShowVisualCarSignal { id = 8 });
        Game.World.Loop.Frames(5);
        Assert.Same(model, Assert.Single(View.Current.Transform.Children));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void Other_screens_get_a_picture_that_follows_the_turntable()
    {
        OpenHome();
        Signals.Fire(new ShowVisualCarSignal { id = 8 });
        // Fetched once and kept. After the change of vehicle this same object must give the new
        // model and a new turn, without being asked for again.
        var picture = GarageViewer.Instance.GetVisual()!;
        Assert.Equal("Bulwark", picture.Model!.Name);
        Signals.Fire(new ShowVisualCarSignal { id = 0 });
        float turn = picture.Turn;
        Game.World.Loop.Frames(200);
        Assert.Equal("DustBuggy", picture.Model!.Name);
        Assert.NotEqual(turn, picture.Turn, 0.5f);
    }

    [Fact]
    public void A_squad_without_vehicles_shows_an_empty_turntable()
    {
        OpenHome();
        Player.SetEmptySlot(0);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
        Assert.Null(View.Current);
        Assert.Equal("", Game.Errors);
    }

    /// <param name="closes">The panel on which the finger was closes before that.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_finger_turns_it_and_a_while_later_it_turns_by_itself(bool closes)
    {
        OpenHome();
        var rotator = View.Transform.Parent!;
        // The 200 frames give the turntable time to start by itself. The third argument below is a
        // tolerance, so more than half a degree in 30 frames counts as turning.
        Game.World.Loop.Frames(200);
        float turning = Moved(rotator, 30);
        Assert.NotEqual(0, turning, 0.5f);

        var finger = Game.World.Input;
        finger.PressPointer(new Vector2(500, 900));
        Game.World.Loop.Frames(2);
        Assert.Equal(0, Moved(rotator, 30), 0.01f);
        var before = rotator.LocalRotation;
        finger.MovePointer(new Vector2(600, 900));
        Game.World.Loop.Frames(2);
        Assert.NotEqual(before, rotator.LocalRotation);
        finger.ReleasePointer(new Vector2(600, 900));
        // The rest outlasts the finger: from 30 to 60 frames after the release nothing may move.
        // The panel is hidden only then, in the middle of the wait, and 150 frames later the
        // turntable must be turning in both cases.
        Game.World.Loop.Frames(30);
        Assert.Equal(0, Moved(rotator, 30), 0.01f);
        if (closes) Game.World.Scenes.FindFirst<PreviewSwipeDetector>()!.Object.Hide();
        Game.World.Loop.Frames(150);
        Assert.NotEqual(0, Moved(rotator, 30), 0.5f);
    }

    /// <summary>The wait that began with the last finger at home is not over.</summary>
    [Fact]
    public void It_rests_under_a_finger_that_has_followed_it_to_the_garage()
    {
        OpenHome();
        Game.World.Loop.Frames(200);
        var finger = Game.World.Input;
        finger.PressPointer(new Vector2(500, 900));
        Game.World.Loop.Frames(2);
        finger.ReleasePointer(new Vector2(500, 900));
        Game.World.Loop.Frames(2);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
        // The second press comes 27 frames after the first release, while that wait still runs.
        // Its end must not set the turntable going under the finger that is now held down.
        Game.World.Loop.Frames(25);
        finger.PressPointer(new Vector2(540, 1510));
        Game.World.Loop.Frames(150);
        Assert.Equal(0, Moved(View.Transform.Parent!, 30), 0.01f);
    }

    /// <summary>Degrees in so many frames.</summary>
    float Moved(Transform rotator, int frames)
    {
        // The difference is signed, so callers only ask whether it is near zero.
        float before = rotator.LocalEuler.Y;
        Game.World.Loop.Frames(frames);
        return rotator.LocalEuler.Y - before;
    }
}
