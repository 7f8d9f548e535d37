/*
 * Checks when a toast leaves, where it comes to rest and how a new one replaces the old. Both
 * tests make the "ToastLayer" content first, then speak through ToastManager and step the loop
 * before they read the state of the toast rectangle.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class ToastTests : ScreenWorld
{
    [Fact]
    public void A_new_toast_takes_the_place_of_the_old_and_goes_even_while_the_game_stands_still()
    {
        Open("Room");
        var layer = World.Content.Make("ToastLayer")!;
        var toast = (UIRect)layer.Transform.FindDeep("toast")!;
        var message = layer.GetBelow<Label>(withInactive: true)!;
        // With game time frozen, the toast can only move and vanish if it runs on real time.
        World.Time.Scale = 0;

        ToastManager.Instance.ShowToast("first", Colour.White, 0.4f, 0.4f);
        // 45 frames are 0.75 s, just short of the 0.4 + 0.4 asked for, so the first toast is still
        // up when the second comes.
        World.Loop.Frames(45);
        ToastManager.Instance.ShowToast("second", endPos: -100, 0.4f, 0.4f);
        // Read before any frame passes: the second toast has started over, 100 below its end place
        // and at scale 0.
        Assert.Equal(("second", -200f, 0f), (message.Text, toast.AnchoredPosition.Y, toast.LocalScale.X));
        World.Loop.Frames(45);
        Assert.Equal((true, -100f), (toast.Object.IsActive, MathF.Round(toast.AnchoredPosition.Y)));
        World.Loop.Frames(10);
        Assert.False(toast.Object.IsActive);
    }

    [Fact]
    public void All_toasts_end_at_the_top_unless_they_would_hide_a_text_or_a_button()
    {
        Open("Room");
        var toast = (UIRect)World.Content.Make("ToastLayer")!.Transform.FindDeep("toast")!;
        var canvas = UIRect.Make("Canvas");
        canvas.Add<Button>("card", size: new Vector2(1000, 1500));
        float top = PlaceOf("Done.").Max.Y;
        Assert.InRange(top, 800, 860);
        // The top edge is compared, so a toast with a second line must grow downwards.
        Assert.Equal(top, PlaceOf("Done, and this takes so many words that they need another line.").Max.Y, 2f);
        ToastManager.Instance.ShowToast("Done.", endPos: -100, 0.4f, 0.4f);
        Assert.Equal(top, Rest().Max.Y, 2f);

        // The title spans 755 to 845 and the button 590 to 690, so the toast has to leave its
        // usual place and miss both.
        var title = canvas.Add<Label>("title", at: new Vector2(0, 800), size: new Vector2(600, 90));
        title.Text = "A title";
        var button = canvas.Add<Button>("button", at: new Vector2(150, 640), size: new Vector2(300, 100));
        World.Loop.Frames(2);
        var place = PlaceOf("Done.");
        Assert.False(place.Touches(title.TextPlace.Through(title.Rect.ToCanvas)) || place.Touches(button.Rect.CanvasArea));
        (title.Rect.Alpha, button.Rect.Alpha) = (0, 0);
        // Both are now fully transparent, so there is nothing left to hide and the toast returns
        // to the top.
        Assert.Equal(top, PlaceOf("Done.").Max.Y, 2f);

        Area PlaceOf(string message)
        {
            ToastManager.Say(message);
            return Rest();
        }

        Area Rest()
        {
            World.Loop.Frames(35);
            return toast.CanvasArea;
        }
    }
}
