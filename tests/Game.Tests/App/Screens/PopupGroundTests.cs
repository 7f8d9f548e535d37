/*
 * Checks the dimmed ground that lies behind popups: its place among its siblings, its darkness,
 * the amounts lifted above it, taps on it, and when leaving the program brings no pause popup.
 * Tests open and close screens, let Take run the frames in which the ground follows, and then
 * compare sibling indices.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class PopupGroundTests : ScreenWorld
{
    public PopupGroundTests() : base("""
        <View name="Plain" size="400 300"><PlainView/><Panel name="amounts"><StaysSharp/></Panel></View>
        <Scene name="Level_3" is="Room"><Object><LevelManager/></Object></Scene>
        <Scene name="Level_tut" is="Level_3"/>
        """) => World.Project.BindInstance(Trace);

    /// <summary>
    /// Looked up at each use, since the ground comes and goes with the popups; use it only while
    /// one is there.
    /// </summary>
    Blur Ground => World.Scenes.FindFirst<Blur>()!;

    [Fact]
    public void The_ground_lies_directly_below_the_top_popup_and_grows_darker()
    {
        Open("Room");
        Screens.OpenScreen<S>();
        Screens.OpenScreen<A>();
        Take();
        float first = Ground.Look.Plate.Face.Top.A;
        // Two below, because the amounts lie between: with the popup at index 5 the ground is at 3
        // and the amounts at 4.
        Assert.Equal(Screens.CurrentScreen!.ViewSiblingIndex - 2, Ground.Rect.SiblingIndex);
        Screens.OpenScreen<B>();
        Take();
        Assert.Equal(Screens.CurrentScreen!.ViewSiblingIndex - 2, Ground.Rect.SiblingIndex);
        // One more popup adds 0.08 to the opacity, and closing it below takes the same off again.
        Assert.Equal(first + 0.08f, Ground.Look.Plate.Face.Top.A, 0.001f);
        Screens.CloseCurrentScreen();
        Take();
        Assert.Equal(Screens.CurrentScreen!.ViewSiblingIndex - 2, Ground.Rect.SiblingIndex);
        Assert.Equal(first, Ground.Look.Plate.Face.Top.A, 0.001f);
    }

    [Fact]
    public void The_amounts_of_a_screen_stay_above_the_ground_until_its_last_popup_closes()
    {
        Open("Room");
        Screens.OpenScreen<S>();
        Take();
        var amounts = World.Scenes.FindFirst<StaysSharp>()!.Transform;
        // Kept from before the first popup, because the amounts change their parent while they are
        // lifted.
        var screen = amounts.Parent;
        foreach (var open in (ReadOnlySpan<Action>)[() => Screens.OpenScreen<A>(), () => Screens.OpenScreen<B>()])
        {
            open();
            Take();
            // One index is held against two expected ones, so the amounts must be directly above
            // the ground and directly below the popup at once.
            Assert.Equal((Ground.Rect.SiblingIndex + 1, Screens.CurrentScreen!.ViewSiblingIndex - 1), (amounts.SiblingIndex, amounts.SiblingIndex));
        }
        // Both popups close without a frame between them, so the amounts must find their way back
        // from the upper one too.
        Screens.CloseCurrentScreen();
        Screens.CloseCurrentScreen();
        Take();
        Assert.Same(screen, amounts.Parent);
    }

    [Fact]
    public void The_ground_stays_with_the_popups_that_want_it()
    {
        Open("Room");
        Screens.OpenScreen<S>();
        Screens.OpenScreen<A>();
        Screens.OpenScreen<C>();
        Take();
        Screens.OpenScreen<B>();
        Screens.CloseCurrentScreen();
        Take();
        // C is still open, but the ground goes back below A and not below C; once A closes, it
        // goes away altogether.
        Assert.Equal(Screens.GetPresenterByType<A>()!.ViewSiblingIndex - 2, Ground.Rect.SiblingIndex);
        Screens.CloseScreen<A>();
        Take();
        Assert.True(Screens.PresenterIsShowing<C>());
        Assert.False(IsDimmed);
    }

    [Fact]
    public void A_tap_on_the_ground_closes_the_popup_unless_it_refuses()
    {
        Open("Room");
        Screens.OpenScreen<B>();
        Take();
        var popup = Screens.GetPresenterByType<B>()!;
        var outside = Ground.Object.GetBelow<Button>()!;
        popup.Refuses = true;
        outside.Click();
        Assert.True(Screens.PresenterIsShowing<B>());
        popup.Refuses = false;
        // The same button is clicked again, so a refusal must leave the ground able to take the
        // next tap.
        outside.Click();
        Assert.False(Screens.PresenterIsShowing<B>());
    }

    /// <summary>
    /// Each case lacks one condition for the pause popup: Level_3 is a battle but an ad is on,
    /// Level_tut is built like Level_3 and differs by its name, and Room has no LevelManager.
    /// </summary>
    [Theory]
    [InlineData("Level_3", true)]
    [InlineData("Level_tut", false)]
    [InlineData("Room", false)]
    public void Leaving_the_program_outside_of_a_battle_or_for_an_ad_opens_no_pause(string scene, bool isForAd)
    {
        Open(scene);
        if (isForAd) World.Project.Signals.Fire<AdsWatchSignal>();
        World.Pause(true);
        Take();
        Assert.False(Screens.IsExistPresenter<UIPopupPausePresenter>());
    }
}
