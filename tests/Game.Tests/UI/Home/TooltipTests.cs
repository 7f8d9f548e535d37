/*
 * Works on the one BubbleTooltip of the home scene. Target makes something to point at, a Show
 * method opens the bubble there, and Press and PressBack play the player's input with the frames
 * it needs. What is left open or shown afterwards is then checked.
 */
namespace Drellix.Game.Tests.UI.Home;

/// <summary>The speech bubble of the real home scene, opened and closed as a player does it.</summary>
public sealed class TooltipTests : HomeRun
{
    static readonly ResourceRecord _coins = new(ResourceType.Coin, 0, 25);

    BubbleTooltip Tooltip => BubbleTooltip.Instance;

    UIRect Bubble => (UIRect)Tooltip.Transform.FindDeep("bubble")!;

    /// <summary>
    /// The pivot decides where the bubble reaches: at x = -400 it is 0.1, so most of it lies to the
    /// right. At y = 700 the pivot is 1 and the bubble hangs below its target with its pointer
    /// turned by 180 degrees.
    /// </summary>
    [Theory]
    [InlineData(-400, -300, 0.1f, 0, 0)]
    [InlineData(0, 300, 0.5f, 0, 0)]
    [InlineData(0, 700, 0.5f, 1, 180)]
    [InlineData(400, 700, 0.9f, 1, 180)]
    [InlineData(520, 0, 0.9f, 0, 0)]
    public void It_opens_away_from_the_edges_and_points_at_its_target(float x, float y, float pivotX, float pivotY, float turn)
    {
        OpenHome();
        Tooltip.ShowTooltipResource(Target(x, y), _coins, 0.75f);
        Assert.Equal(pivotX, Bubble.Pivot.X, 0.001f);
        Assert.Equal(pivotY, Bubble.Pivot.Y, 0.001f);
        // The sign is dropped, since 180 and -180 are the same turn.
        Assert.Equal(turn, MathF.Abs(Tooltip.Transform.FindDeep("subBubble")!.LocalEuler.Z), 0.1f);
        Game.World.Loop.Frames(30);
        // The canvas is 1080 wide with its zero in the middle. The target at 520 stands so near
        // the edge that the pivot alone may not be enough.
        Assert.InRange(Bubble.CanvasArea.Min.X, -540, 540);
        Assert.InRange(Bubble.CanvasArea.Max.X, -540, 540);
    }

    [Fact]
    public void A_second_tap_on_the_same_target_closes_it_and_one_on_another_moves_it()
    {
        OpenHome();
        UIRect first = Target(0, 0), second = Target(0, 300);
        Tooltip.ShowTooltip(first, "First", 0.8f, 35);
        Game.World.Loop.Frames(20);
        // A tap is played in two parts: the press, which the open bubble notices, and then the
        // call that the tapped target makes. That call must not open the bubble again for the same
        // target.
        Press(new Vector2(0, -900));
        Tooltip.ShowTooltip(first, "First", 0.8f, 35);
        Game.World.Loop.Frames(20);
        Assert.False(Tooltip.IsShowingTooltip);

        Tooltip.ShowTooltip(first, "First", 0.8f, 35);
        Press(new Vector2(0, -900));
        Tooltip.ShowTooltip(second, "Second", 0.8f, 35);
        Game.World.Loop.Frames(20);
        Assert.True(Tooltip.IsShowingTooltip);
        Assert.Equal("Second", Bubble.Object.GetBelow<Label>()!.Text);
    }

    [Fact]
    public void Its_button_acts_once_and_closes_it()
    {
        OpenHome();
        int bought = 0;
        Tooltip.ShowTooltipBattlePassReward(Target(0, 0), _coins, () => bought++, "Get it", "", 0.75f);
        Game.World.Loop.Frames(20);
        var button = (UIRect)Tooltip.Transform.FindDeep("purchaseBtn")!;
        // The second press comes three frames after the first, while the bubble may still be
        // closing.
        for (int i = 0; i < 2; i++) Press(button.Centre);
        Game.World.Loop.Frames(20);
        Assert.Equal(1, bought);
        Assert.False(Tooltip.IsShowingTooltip);
    }

    [Fact]
    public void The_back_key_closes_it_and_leaves_the_screen_behind_it_open()
    {
        OpenHome();
        var screens = Game.Get<IScreenManager>();
        Game.WaitFor(screens.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = ResourceType.PowerCell }));
        Tooltip.ShowTooltipResource(Target(0, 0), _coins, 0.75f);
        // The first press reaches only the bubble, the second the window behind it.
        PressBack();
        Assert.False(Tooltip.IsShowingTooltip);
        Assert.True(screens.PresenterIsShowing<ResourceInfoPresenter>());
        PressBack();
        Assert.False(screens.PresenterIsShowing<ResourceInfoPresenter>());
    }

    UIRect Target(float x, float y)
    {
        // Made beside the tooltip, under the same parent, so both are placed in the same
        // coordinates.
        var target = UIRect.Make("Target", Tooltip.Transform.Parent);
        target.Size = new Vector2(20);
        target.AnchoredPosition = new Vector2(x, y);
        return target;
    }

    void Press(Vector2 onCanvas)
    {
        var at = UITree.ToScreen(onCanvas);
        Game.World.Input.PressPointer(at);
        Game.World.Loop.Frames(2);
        Game.World.Input.ReleasePointer(at);
        Game.World.Loop.Frames(1);
    }

    void PressBack()
    {
        Game.World.Input.PressKey(Key.Escape);
        Game.World.Loop.Frames(3);
        // Released again, so that the next call counts as a new press.
        Game.World.Input.ReleaseKey(Key.Escape);
        Game.World.Loop.Frames(10);
    }
}
