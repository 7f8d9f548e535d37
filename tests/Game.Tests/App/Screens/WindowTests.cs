/*
 * Checks how question, message and notice windows answer, close, stack and pause the game. Ask
 * opens or refills the question window with a callback that writes its name and the answer into
 * _answers and may then open something further. The tests click buttons, press back or tap
 * outside, and read _answers, the showing presenters and the time scale. Callbacks may run while a
 * window is closing, so the order of clicks and frames matters.
 */
namespace Drellix.Game.Tests.App.Screens;

/// <summary>
/// Adds nothing to the base; it only ties the "Ask" view below to a presenter type of its own.
/// </summary>
[PopupInfo("Ask", isCloseWhenTapOutside: true)]
public sealed class AskPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<ConfirmWindowBaseView, ConfirmWindowBaseModel>(signalBus);

public sealed class WindowTests : ScreenWorld
{
    readonly List<string> _answers = [];

    public WindowTests() : base("""<View name="Ask" is="ConfirmFrame" title=""><ConfirmWindowBaseView/></View>""") => Open(SceneNames.Home);

    [Fact]
    public void A_window_answers_once_and_closes_below_what_its_answer_opened()
    {
        Ask("Sure?", "first");
        // Filled again while it is open: only the newer question counts.
        Ask("", "second");
        var window = Screens.GetPresenterByType<AskPresenter>()!;
        // The second question had an empty title, so the title object must be switched off, not
        // merely blank.
        Assert.False(window.View.TmpTitle!.Object.IsActive);
        window.View.BtnYes!.Click();
        // A second click before the window has gone must not answer again. The question named
        // "first" never answers, because the refill replaced its callback.
        window.View.BtnYes.Click();
        Take();
        Assert.Equal("second True", string.Join(", ", _answers));
        Assert.False(Screens.PresenterIsShowing<AskPresenter>());

        // The answer opens a message over the question, which must still close underneath it. The
        // window variable from before stays valid, as the presenter is used again.
        Ask("Sure?", "third", () => Screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel()));
        window.View.BtnNo!.Click();
        Take();
        Assert.Equal("second True, third False", string.Join(", ", _answers));
        Assert.IsType<ToastConfirmPresenter>(Screens.CurrentScreen);
        Assert.Equal((false, 1), (Screens.PresenterIsShowing<AskPresenter>(), Screens.GetNumberOfScreenCurrentlyActive));
    }

    [Fact]
    public void A_message_reports_however_it_closes_and_a_question_only_by_its_buttons()
    {
        Ask("Sure?", "question");
        Screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel { title = "Look", callback = answer => _answers.Add($"message {answer}") });
        Take();
        // The message is on top, so back closes it and it reports True; the question below is then
        // closed without a button and stays silent.
        PressBack();
        Screens.CloseCurrentScreen();
        Assert.Equal("message True", string.Join(", ", _answers));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_stays_open_when_its_answer_asks_the_next_question(bool isYes)
    {
        // The first answer asks again through the same window. Closing after the callback would
        // shut the new question, so the window has to notice that it was refilled.
        Ask("Sure?", "first", () => Ask("Really?", "second"));
        var window = Screens.GetPresenterByType<AskPresenter>()!;
        Click();
        Assert.Equal((true, "Really?"), (Screens.PresenterIsShowing<AskPresenter>(), window.View.TmpTitle!.Text));
        Click();
        Assert.Equal($"first {isYes}, second {isYes}", string.Join(", ", _answers));
        Assert.False(Screens.PresenterIsShowing<AskPresenter>());

        // Messages follow the same rule: closing "one" runs its callback, which fills the window
        // with "two", and only the second close, with nothing to follow, ends it.
        Show("one", () => Show("two", null));
        Screens.CloseCurrentScreen();
        Assert.Equal("two", Screens.GetPresenterByType<ToastConfirmPresenter>()!.View.ContentTMP.Text);
        Screens.CloseCurrentScreen();
        Assert.False(Screens.PresenterIsShowing<ToastConfirmPresenter>());

        void Click() => (isYes ? window.View.BtnYes : window.View.BtnNo)!.Click();

        void Show(string text, Action? then)
        {
            Screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel { content = text, callback = _ => then?.Invoke() });
            Take();
        }
    }

    [Fact]
    public void The_game_goes_on_when_the_last_pausing_window_has_closed()
    {
        Screens.OpenScreen<NetworkErrorCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel());
        Take();
        // Two pausing windows are now stacked. Closing the upper one must leave the scale at 0,
        // since the lower one still needs the pause.
        Screens.OpenScreen<PopUpSelectDataPresenter, SelectDataCWModel>(new SelectDataCWModel());
        Take();
        Screens.CloseCurrentScreen();
        Take();
        Assert.Equal((1, 0f), (Screens.GetNumberOfScreenCurrentlyActive, World.Time.Scale));
        Screens.CloseCurrentScreen();
        Assert.Equal(1, World.Time.Scale);

        Screens.OpenScreen<NetworkErrorCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel());
        Take();
        // A scene change must set time going again even though the window was not closed by hand.
        World.Project.Signals.Fire<StartLoadingNewSceneSignal>();
        Assert.Equal(1, World.Time.Scale);
    }

    [Fact]
    public void A_notice_can_be_read_before_a_tap_outside_sends_it_away()
    {
        Notify();
        var notice = Screens.GetPresenterByType<NotifyConfirmPresenter>()!;
        // A notice does not count as the current screen.
        Assert.Null(Screens.CurrentScreen);
        Assert.Equal("in", Place());
        // Only 27 frames after opening, this tap is ignored. Before the next one 2 + 25 + 2 + 25 +
        // 130 = 184 frames have gone, about three seconds, and it works.
        TapOutside();
        Assert.Equal("in", Place());
        World.Loop.Frames(130);
        TapOutside();
        Assert.Equal("out", Place());

        Notify();
        notice.View.ConfirmBtn!.Click();
        notice.View.ConfirmBtn.Click();
        // The action waits until the notice is leaving: nothing is recorded right after the
        // clicks, and just one entry after the 25 frames in Place, despite two clicks.
        Assert.Empty(_answers);
        Assert.Equal("out", Place());
        Assert.Equal("confirmed", string.Join(", ", _answers));

        void Notify()
        {
            Screens.OpenScreen<NotifyConfirmPresenter, NotifyModel>(new NotifyModel { content = "News", confirmAction = () => _answers.Add("confirmed") });
            World.Loop.Frames(2);
        }

        string Place()
        {
            World.Loop.Frames(25);
            // The canvas runs from -540 to 540 across, so a right edge at or beyond -540 means
            // that the toast has left on the left side. Each call also moves time on by 25 frames.
            return notice.View.TmpToast.Rect.CanvasArea.Max.X > -540 ? "in" : "out";
        }
    }

    void Ask(string title, string name, Action? then = null)
    {
        Screens.OpenScreen<AskPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel
        {
            title = title,
            callback = answer =>
            {
                // Recorded before the follow-up runs, so a chained question cannot get its answer
                // into the list first.
                _answers.Add($"{name} {answer}");
                then?.Invoke();
            },
        });
        Take();
    }

    void TapOutside()
    {
        var place = new Vector2(540, 100);
        World.Input.PressPointer(place);
        World.Loop.Frames(1);
        World.Input.ReleasePointer(place);
        World.Loop.Frames(1);
    }
}
