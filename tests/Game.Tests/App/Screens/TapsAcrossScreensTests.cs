/*
 * Plays touches frame by frame on two linked pages and checks which buttons answer while one page
 * opens over the other or closes again. Prepare opens both pages, goes back to the lower one and
 * wires the buttons, so that each click leaves a word in the shared _acts list. The tests then
 * press and release at screen places, step the loop between, and compare the list or ask whether
 * the popup shows. Since _acts keeps the order of clicks, setup clicks must be cleared before a
 * test counts its own.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class PageView : BaseView
{
    [Setting] public Button Act { get; private set; }

    [Setting] public Button Turn { get; private set; }
}

[ScreenInfo("Lower")]
public sealed class LowerPage(SignalBus signalBus) : BaseScreenPresenter<PageView>(signalBus)
{
    public override void BindData()
    {
    }
}

[ScreenInfo("Upper")]
public sealed class UpperPage(SignalBus signalBus) : BaseScreenPresenter<PageView>(signalBus)
{
    public override void BindData()
    {
    }
}

/// <summary>
/// Uses the same "Upper" view as UpperPage, so the popup cases and the screen cases run on one
/// layout and differ only in the kind of presenter.
/// </summary>
[PopupInfo("Upper", isCloseWhenTapOutside: true)]
public sealed class UpperPopup(SignalBus signalBus) : BasePopupPresenter<PageView>(signalBus)
{
    public override void BindData()
    {
    }
}

/// <summary>A page with a button that opens another one over it, and on that one a button that closes it.</summary>
public sealed class TapsAcrossScreensTests : ScreenWorld
{
    /// <summary>
    /// The upper page reaches only 400 from its centre, so the lower buttons at -700 and 700 lie
    /// outside it, and no button shares its place with another.
    /// </summary>
    const string Pages = """
        <View name="Lower" size="1000 1800"><PageView/><Button name="act" at="0 -700" size="300 100"/><Button name="turn" at="0 700" size="300 100"/></View>
        <View name="Upper" size="800 800"><PageView/><Button name="act" at="0 -200" size="300 100"/><Button name="turn" at="0 200" size="300 100"/></View>
        """;

    readonly List<string> _acts = [];

    public TapsAcrossScreensTests() : base(Pages) => Open("Room");

    /// <summary>Frames count from the one in which the first finger turns the page.</summary>
    [Theory]
    [InlineData("popup opens", "lower", 0, 0, false)]
    [InlineData("popup opens", "lower", -2, 1, false)]
    [InlineData("popup opens", "lower", 1, 1, false)]
    [InlineData("popup opens", "upper", 1, 3, false)]
    [InlineData("popup opens", "upper", 2, 2, true)]
    [InlineData("popup closes", "upper", 0, 0, false)]
    [InlineData("popup closes", "lower", 1, 3, false)]
    [InlineData("popup closes", "lower", 2, 2, true)]
    [InlineData("screen opens", "lower", 0, 0, false)]
    [InlineData("screen opens", "upper", 1, 1, false)]
    [InlineData("screen opens", "upper", 2, 2, true)]
    [InlineData("screen closes", "lower", 0, 1, false)]
    [InlineData("screen closes", "lower", 2, 2, true)]
    public void A_second_finger_acts_only_on_what_it_could_see(string turn, string page, int down, int up, bool counts)
    {
        var (lower, upper) = turn.StartsWith("popup", StringComparison.Ordinal) ? Prepare<UpperPopup>() : Prepare<UpperPage>();
        // A closing case needs the upper page open first; the "turn" which that tap records is
        // cleared on the next line.
        if (turn.EndsWith("closes", StringComparison.Ordinal)) Tap(lower.Turn);
        _acts.Clear();
        // With the upper page active its own Turn closes it, otherwise the lower Turn opens it.
        var turning = UITree.ToScreen((upper.Object.IsActive ? upper : lower).Turn.Rect.Centre);
        var place = UITree.ToScreen((page == "upper" ? upper : lower).Act.Rect.Centre);
        // The range covers the earliest press, at -2, and the latest release, at 3.
        for (int frame = -2; frame <= 3; frame++)
        {
            if (frame == 0)
            {
                // Press and release go in together, so the turn falls wholly into frame 0, and
                // ahead of anything the second finger does in that frame.
                World.Input.PressPointer(turning);
                World.Input.ReleasePointer(turning);
            }
            // The press stands before the release so that a row with equal numbers is a full tap
            // within one frame. A press at frame 1 does not count even if it is held until 3; a
            // press at 2 does.
            if (frame == down) World.Input.PressPointer(place, 1);
            if (frame == up) World.Input.ReleasePointer(place, 1);
            World.Loop.Frames(1);
        }
        Assert.Equal(counts ? ["turn", page] : ["turn"], _acts);
    }

    /// <summary>Ten taps a second, each where the player knows that the next button comes.</summary>
    [Fact]
    public void Who_hurries_on_through_known_screens_loses_no_tap()
    {
        var (lower, upper) = Prepare<UpperPopup>();
        // The lower page must answer right after the popup closes, and the popup right after it
        // opens; a swallowed tap would leave a gap in the expected words.
        foreach (var button in new[] { lower.Act, lower.Turn, upper.Act, upper.Turn, lower.Act, lower.Turn, upper.Turn, lower.Act }) Tap(button);
        Assert.Equal("lower turn upper turn lower turn turn lower", string.Join(' ', _acts));
    }

    [Fact]
    public void The_back_key_closes_nothing_that_opens_in_the_same_frame()
    {
        var (lower, _) = Prepare<UpperPopup>();
        var place = UITree.ToScreen(lower.Turn.Rect.Centre);
        // No frame is stepped between this tap and the back key, so both wait for the same one.
        // The popup must survive the first back press and close on the second.
        World.Input.PressPointer(place);
        World.Input.ReleasePointer(place);
        PressBack();
        Assert.True(Screens.PresenterIsShowing<UpperPopup>());
        PressBack();
        Assert.False(Screens.PresenterIsShowing<UpperPopup>());
    }

    /// <summary>Both pages are there, and the lower one is open.</summary>
    (PageView Lower, PageView Upper) Prepare<T>() where T : class, IScreenPresenter
    {
        Screens.OpenScreen<LowerPage>();
        Screens.OpenScreen<T>();
        World.Loop.Frames(3);
        // Closing the upper page leaves its view in the scene but inactive, which is why the
        // search below includes inactive ones.
        Screens.CloseCurrentScreen();
        World.Loop.Frames(3);
        var lower = Screens.GetPresenterByType<LowerPage>()!.View;
        // Both pages have the same view type, so the upper one is found as the one that is not the
        // lower.
        var upper = World.Scenes.FindAll<PageView>(withInactive: true).First(view => view != lower);
        Wire(lower, "lower", () => Screens.OpenScreen<T>());
        Wire(upper, "upper", Screens.CloseCurrentScreen);
        return (lower, upper);
    }

    void Wire(PageView view, string name, Action turn)
    {
        view.Act.OnClick.Add(() => _acts.Add(name));
        view.Turn.OnClick.Add(() => _acts.Add("turn"));
        // Added after the recording handler, so that "turn" is noted before the page changes.
        view.Turn.OnClick.Add(turn);
    }

    void Tap(Button button)
    {
        // Taken once, before the press, so that the release lands on the same spot even if the
        // page has moved. The 3 + 3 frames make a tenth of a second at sixty frames a second.
        var place = UITree.ToScreen(button.Rect.Centre);
        World.Input.PressPointer(place);
        World.Loop.Frames(3);
        World.Input.ReleasePointer(place);
        World.Loop.Frames(3);
    }
}
