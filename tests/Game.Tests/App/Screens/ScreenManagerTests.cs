/*
 * Checks the order in which screens and popups open, cover, uncover and close each other, and what
 * remains of them when views are destroyed or scenes change. Most of it is read from the trace
 * that ScreenWorld gathers: words before the line happened during the call, words behind it in the
 * two frames after. The steps of a test build on each other, since each starts with the screens
 * that the last one left open.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class ScreenManagerTests : ScreenWorld
{
    public ScreenManagerTests() : base("""<View name="Plain" size="400 300"><PlainView/></View>""") => World.Project.BindInstance(Trace);

    [Fact]
    public void Screens_and_popups_cover_and_uncover_each_other()
    {
        Open("Room");
        // Nothing stands before the line: the first screen is only shown in a later frame. The
        // steps below do their work within the call, and mainly the ground follows.
        Expect("| S.bind S.shown", () => Screens.OpenScreen<S>());
        Expect("A.up A.bind S.covered A.shown | ground", () => Screens.OpenScreen<A>());
        Expect("B.up B.bind A.covered B.shown | A.end ground", () => Screens.OpenScreen<B>());
        // Opening what is already on top must leave no trace.
        Expect("", () => Screens.OpenScreen<B>());

        // A had ended when B covered it, so it is bound again, and that happens before B is
        // closed.
        Expect("B.down A.focus A.up A.bind B.covered A.shown B.closed B.end | ground", Screens.CloseScreen<B>);
        Expect("", Screens.CloseScreen<B>);

        Expect("B.up B.bind A.covered B.shown | A.end ground", () => Screens.OpenScreen<B>());
        // A lies covered below B, so no other screen gets the focus when it closes.
        Expect("A.down A.closed A.end", Screens.CloseScreen<A>);
        Assert.True(IsDimmed, "the upper popup keeps its ground");
        // S was covered but had not ended, so it gets the focus without being bound again. After
        // T, which makes it end, it needs both.
        Expect("B.down S.focus B.covered B.closed B.end", Screens.CloseScreen<B>);
        Assert.False(IsDimmed);

        Expect("T.bind S.covered S.end T.shown", () => Screens.OpenScreen<T>());
        Expect("S.focus S.bind T.covered T.end S.shown T.closed T.end", Screens.CloseCurrentScreen);

        // A queue opens the next one as soon as the last one has closed.
        Screens.OpenScreen<A>();
        // Throws away the trace of this opening, so that the next step shows the closing alone.
        Take();
        World.Project.Signals.Subscribe<ScreenHideSignal>(OpenNext);
        // OpenNext runs inside the signal that A has closed, so B is up and shown before A ends.
        Expect("A.down S.focus A.covered A.closed B.up B.bind S.covered B.shown A.end | ground", Screens.CloseScreen<A>);
        Assert.True(IsDimmed);
    }

    /// <param name="wasOpen">Else only its view was there.</param>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_popup_opens_above_those_that_came_after_its_view(bool wasOpen)
    {
        Open("Room");
        Screens.OpenScreen<S>();
        if (wasOpen) Screens.OpenScreen<A>();
        else Screens.GetScreen<A>();
        Take();
        Screens.OpenScreen<B>();
        Take();
        Screens.OpenScreen<A>();
        Take();
        // Siblings with a higher index lie on top, so the view of A has to move up even though it
        // was made before that of B.
        Assert.True(Screens.CurrentScreen!.ViewSiblingIndex > Screens.GetPresenterByType<B>()!.ViewSiblingIndex);
    }

    [Fact]
    public void Two_requests_for_a_screen_share_one_view()
    {
        Open("Room");
        Screens.OpenScreen<A>();
        Screens.OpenScreen<A>();
        Assert.Equal("| A.up A.bind A.shown ground", Take());
        // Hidden views count too, so a spare one made by the second request would be found.
        Assert.Single(World.Scenes.FindAll<PlainView>(withInactive: true));
    }

    [Fact]
    public void The_back_key_closes_what_agrees_and_asks_before_it_leaves_the_game()
    {
        Open(SceneNames.Home);
        Screens.OpenScreen<S>();
        Screens.OpenScreen<B>();
        Take();
        var popup = Screens.GetPresenterByType<B>()!;
        popup.Refuses = true;
        PressBack();
        Assert.True(Screens.PresenterIsShowing<B>());
        // The refusal is lifted before the signal forbids closing, so each of the two has to hold
        // the popup open alone.
        popup.Refuses = false;
        World.Project.Signals.Fire(new ForceScreenEscapableSignal { Escapable = false });
        PressBack();
        Assert.True(Screens.PresenterIsShowing<B>());
        World.Project.Signals.Fire(new ForceScreenEscapableSignal { Escapable = true });
        PressBack();
        Assert.False(Screens.PresenterIsShowing<B>());
        // Only S is left now, and at home the key asks about leaving instead of closing it.
        PressBack();
        Assert.True(Screens.PresenterIsShowing<UIPopupExitPresenter>());
    }

    [Fact]
    public void A_destroyed_view_leaves_the_order_of_screens()
    {
        Open("Room");
        Screens.OpenScreen<S>();
        Screens.OpenScreen<A>();
        Take();
        var lost = Screens.GetPresenterByType<A>()!;
        lost.View.DestroySelf();
        Take();
        // The lost presenter remains the current screen, though it no longer counts as existing
        // and only S is still active. The next opening must make a new one.
        Assert.Equal((false, 1, lost), (Screens.IsExistPresenter<A>(), Screens.GetNumberOfScreenCurrentlyActive, Screens.CurrentScreen));
        Assert.False(IsDimmed);
        Screens.OpenScreen<A>();
        Take();
        Assert.NotSame(lost, Screens.CurrentScreen);
    }

    [Fact]
    public void Another_scene_begins_with_no_screens()
    {
        Open("Room");
        Screens.OpenScreen<S>();
        Take();
        var late = Screens.OpenScreen<A>();
        // Fired while A may still be opening: the screens are forgotten at once, and the task of A
        // must still complete, as the last line checks.
        World.Project.Signals.Fire<StartLoadingNewSceneSignal>();
        Assert.Equal((0, null, false), (Screens.GetNumberOfScreenCurrentlyActive, Screens.CurrentScreen, Screens.IsExistPresenter<S>()));

        // The old views end only when the new scene has opened its own.
        var old = World.Scenes.FindFirst<PlainView>()!;
        Screens.OpenScreen<S>();
        Take();
        // Belongs to the forgotten S. Its end must not take the new S, a presenter of the same
        // type, out of the order.
        old.DestroySelf();
        Take();
        Assert.True(Screens.PresenterIsShowing<S>());
        Assert.True(late.IsCompleted);
    }

    [Fact]
    public void A_screen_that_the_last_scene_made_at_its_end_is_not_used_in_the_next()
    {
        Open("Room");
        World.Scenes.Active.Root.Add<LateOpener>();
        Open(SceneNames.Home);
        Screens.OpenScreen<S>();
        Take();
        // Compares signals to see which scene the presenter belongs to: one left over from Room
        // would hold those of the old container.
        Assert.Same(World.Scenes.Active.Container.Signals, Screens.GetPresenterByType<S>()!.Signals);
    }

    /// <summary>
    /// Take empties the trace after each step, so whatever runs between two calls ends up in the
    /// next expected text.
    /// </summary>
    void Expect(string trace, Action step)
    {
        step();
        Assert.Equal(trace, Take());
    }

    void OpenNext(ScreenHideSignal signal)
    {
        // Answers to A alone; otherwise the closing of B would open B again.
        if (signal.ScreenPresenter is A) Screens.OpenScreen<B>();
    }

    sealed class LateOpener : Component
    {
        /// <summary>
        /// Runs while the old scene is being taken down and makes S only then, too late for a
        /// cleanup at the start of the load.
        /// </summary>
        protected override void OnDestroyed() => Container.Resolve<IScreenManager>().GetScreen<S>();
    }
}
