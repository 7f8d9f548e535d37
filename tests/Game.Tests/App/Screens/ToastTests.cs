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
        World.Time.Scale = 0;

        ToastManager.Instance.ShowToast("first", Colour.White, 0.4f, 0.4f);
        World.Loop.Frames(45);
        ToastManager.Instance.ShowToast("second", endPos: -100, 0.4f, 0.4f);
        Assert.Equal(("second", -200f, 0f), (message.Text, toast.AnchoredPosition.Y, toast.LocalScale.X));
        World.Loop.Frames(45);
        Assert.Equal((true, -100f), (toast.Object.IsActive, MathF.Round(toast.AnchoredPosition.Y)));
        World.Loop.Frames(10);
        Assert.False(toast.Object.IsActive);
    }
}
