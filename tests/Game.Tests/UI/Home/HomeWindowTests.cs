/*
 * Checks the windows and notices that open above home, with offers switched on for the whole
 * class. Tests open a window through Screens, let frames run and read its view, often opening the
 * same window twice to see what it keeps and what it forgets. Tests of offers add packs to the
 * shop data and then fire RefreshPackage, as the drawer and the notice line are only read after
 * that signal. Ask runs a question through each way of closing and gathers the replies in
 * _answers.
 */
using Drellix.Game.Tests.Net;

namespace Drellix.Game.Tests.UI.Home;

public sealed class HomeWindowTests() : HomeRun(withOffers: true)
{
    /// <summary>
    /// A list and not a flag, so that a missing answer and a second one are both noticed.
    /// </summary>
    readonly List<bool> _answers = [];

    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void A_question_gets_one_answer_however_it_closes()
    {
        OpenHome();
        Ask<ToastCWPresenter, ConfirmWindowBaseModel>(new() { hideButtons = false });
        Ask<CWWithDescriptionPresenter, CWWithDescriptionModel>(new() { description = "It cannot be undone.", negativeBtn = true });
        Assert.Equal("", Game.Errors);
    }

    /// <summary>An offer may open above the window that tells of the new copy.</summary>
    [Fact]
    public void What_a_new_copy_gets_before_home_opens_anew_stays()
    {
        OpenHome();
        var copy = new NetworkUserRecord().FetchLocal(Game.Get<UserRecord>());
        Game.WaitFor(Screens.OpenScreen<CWReloadGameWithDataPresenter, ReloadGameModel>(new() { NwMainRecord = copy }));
        // Covers the window with the copy, as an offer would, so that the coin below is earned
        // while both are open.
        Game.WaitFor(Screens.OpenScreen<UIPopupExitPresenter>());
        Game.World.Loop.Frames(5);
        int coins = Player.GetCoin();
        Player.AddCoin(1, "test");
        Screens.CloseCurrentScreen();
        // The coin has to survive the closing of the upper window. If the copy were put in place
        // at that moment, the count would fall back to that of the copy.
        Assert.Equal((true, coins + 1), (Screens.PresenterIsShowing<CWReloadGameWithDataPresenter>(), Player.GetCoin()));
    }

    [Fact]
    public void A_window_seen_before_speaks_the_language_chosen_since()
    {
        OpenHome();
        string english = Look();
        LocalizationManager.CurrentLanguageCode = "de";
        // The window has been built once in English by now, so its text has to be set again at
        // opening and not only when it is made.
        Assert.Equal(Game.World.Texts.Format("max_character", UIServices.MAX_CHARACTER_NAME), Look());
        // Rules out that both languages have the same text, in which case the check above would
        // pass with nothing translated.
        Assert.NotEqual(english, Look());

        string Look()
        {
            var window = Game.WaitFor(Screens.OpenScreen<PlayerNameEditorPresenter>())!;
            Game.World.Loop.Frames(3);
            string text = window.View.Transform.FindDeep("maxCharacterTMP")!.Object.Get<TextWidget>()!.Text;
            window.CloseView();
            // Lets the window go completely before it is opened again. Otherwise the second look
            // might meet one that is still closing.
            Game.World.Loop.Frames(30);
            return text;
        }
    }

    [Fact]
    public void What_was_chosen_in_a_window_stands_under_another_one_but_not_until_the_next_visit()
    {
        OpenHome();
        var levels = Game.WaitFor(Screens.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(new BattlePassModel()))!.View;
        levels.BonusLevelBtn.Click();
        CoverTop();
        // The view is kept from the first opening and read again later, since the window uses the
        // same one each time. Covered and uncovered it still says 2, opened anew it is back at 1.
        Assert.Equal(2, levels.BuyLevelSlider.Value);
        Screens.CloseCurrentScreen();
        Game.WaitFor(Screens.OpenScreen<PurchaseLevelPresenter, BattlePassModel>(new BattlePassModel()));
        Assert.Equal(1, levels.BuyLevelSlider.Value);
        Screens.CloseCurrentScreen();

        var card = Game.WaitFor(Screens.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(new PlayerInfoModel()))!.View;
        card.ExpandBtn.Click();
        CoverTop();
        Assert.True(card.Owned.Object.IsActive);
        Screens.CloseCurrentScreen();
        Game.WaitFor(Screens.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(new PlayerInfoModel()));
        Assert.False(card.Owned.Object.IsActive);

        void CoverTop()
        {
            var window = Screens.CurrentScreen!;
            Game.WaitFor(Screens.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel()));
            // Waits until the covered window is really hidden. Closing the upper one earlier would
            // spare it the hiding and the return, which are what could lose the choice.
            Game.RunUntil(() => window.ScreenStatus == ScreenStatus.Hide);
            Screens.CloseCurrentScreen();
        }
    }

    [Fact]
    public void Notices_take_turns_and_a_tap_opens_the_one_in_view()
    {
        OpenHome();
        var shop = Game.Get<UserRecord>().Data.Shop;
        var line = Game.World.Scenes.FindFirst<HomePanelView>()!.ScrollManager;
        Assert.False(line.Object.IsActive);

        // Chapters are counted from 0 here and from 1 in the text: 3 becomes "Chapter 4 reward"
        // and 4 becomes "Chapter 5 reward".
        shop.AddDynamicPack(PackageOffers.ChapterCompletion, 3, 1);
        shop.AddDynamicPack(PackageOffers.ChapterCompletion, 4, 1);
        Signals.Fire(new RefreshPackage());
        Assert.Equal("Chapter 4 reward", Shown());
        Game.World.Loop.Frames(60 * 5);
        Assert.Equal("Chapter 5 reward", Shown());
        Game.World.Loop.Frames(60 * 5);
        // With two notices the turn is back at the first after 600 frames.
        Assert.Equal("Chapter 4 reward", Shown());

        // Several items exist below the line at once. The one in view is that whose centre is
        // nearest in height to the centre of the line.
        string Shown() =>
            line.Object.GetAllBelow<UIScrollItem>()
                .MinBy(item => MathF.Abs(item.ThisTrans.Centre.Y - ((UIRect)line.Transform).Centre.Y))!.Object.GetBelow<Label>()!.Text;
    }

    [Fact]
    public void The_drawer_is_there_while_something_is_on_offer_and_presents_it()
    {
        OpenHome();
        // Searched with inactive objects, since the drawer is switched off as long as nothing is
        // on offer.
        var drawer = Game.World.Scenes.FindFirst<LeftFoldArea>(withInactive: true)!;
        Assert.False(drawer.Object.IsActive);
        Game.Get<UserRecord>().Data.Shop.AddDynamicPack(PackageOffers.ChapterCompletion, 3, 1);
        Signals.Fire(new RefreshPackage());
        Assert.True(drawer.Object.IsActive);

        Assert.Single(drawer.Object.GetAllBelow<DrawerOffer>());
        drawer.Transform.FindDeep("button")!.Object.Get<Button>()!.Click();
        Game.World.Loop.Frames(3);
        Assert.Equal("Chapter 4 pack", Screens.GetPresenterByType<PackageChapterCompletionPresenter>()!.View.TitleTMP.Text);
        Assert.Null(drawer.Object.GetBelow<PackageButton>());
    }

    [Fact]
    public void Offers_without_a_place_in_the_drawer_are_in_its_list()
    {
        OpenHome();
        for (int chapter = 0; chapter < 5; chapter++) Game.Get<UserRecord>().Data.Shop.AddDynamicPack(PackageOffers.ChapterCompletion, chapter, 1);
        Signals.Fire(new RefreshPackage());
        Game.World.Loop.Frames(3);
        var drawer = Game.World.Scenes.FindFirst<LeftFoldArea>()!;
        // The drawer has room for three of the five. The list behind its button shows all five,
        // and not just the two left over.
        Assert.Equal(3, drawer.Object.GetAllBelow<DrawerOffer>().Count());
        drawer.Transform.FindDeep("all")!.Object.Get<Button>()!.Click();
        Game.World.Loop.Frames(3);
        Assert.Equal(5, Screens.GetPresenterByType<UIPopupPackPresenter>()!.View.Offers.Count(button => button.Object.IsActive));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_new_account_level_shows_its_badge_and_then_its_message()
    {
        OpenHome();
        Screens.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(new RankUpNotify { level = 12, content = "Promoted", confirmText = "OK" });
        Game.World.Loop.Frames(60);
        var view = Screens.GetPresenterByType<RankUpNotifyPresenter>()!.View;
        // After 60 frames the badge still reads 11 for level 12, and the message is empty. The
        // text follows only when the badge has had its time, here within another 90 frames.
        Assert.Equal("11", Assert.Single(view.RankUpGroup.Object.GetAllBelow<RankUpAnim>()).Object.GetBelow<Label>()!.Text);
        Assert.Equal("", view.TmpToast.Text);
        Game.World.Loop.Frames(90);
        Assert.Equal("Promoted", view.TmpToast.Text);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_notice_whose_screen_is_left_while_it_slides_in_stays_silent()
    {
        OpenHome();
        Screens.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(new RankUpNotify { level = 12, content = "Promoted", confirmText = "OK" });
        Game.World.Loop.Frames(3);
        var view = Screens.GetPresenterByType<RankUpNotifyPresenter>()!.View;
        // Three frames are too few for the slide to end, so the view disappears in the middle of
        // it. What is left of the notice must not write its name to the log.
        view.Object.Hide();
        Game.World.Loop.Frames(60);
        Assert.DoesNotContain(Game.World.Log.Lines, static line => line.Text.Contains(nameof(RankUpNotify)));
    }

    /// <summary>It would lead him home from the battle that he has just paid for.</summary>
    [Fact]
    public void A_notice_that_was_confirmed_does_nothing_to_who_leaves_before_it_is_gone()
    {
        OpenHome();
        bool isHeard = false;
        Screens.OpenScreen<RankUpNotifyPresenter, RankUpNotify>(RankUpNotify.Of(12, () => isHeard = true));
        Game.World.Loop.Frames(60);
        Screens.GetPresenterByType<RankUpNotifyPresenter>()!.View.ConfirmBtn!.Click();
        // Fired right after the click with no frame between, so the notice is confirmed but not
        // yet gone. Its callback has to be dropped and not merely delayed, which the 60 frames
        // below make sure of.
        Signals.Fire<StartLoadingNewSceneSignal>();
        Game.World.Loop.Frames(60);
        Assert.False(isHeard);
    }

    [Fact]
    public void New_VIP_points_of_a_purchase_are_counted_up_and_the_notice_leaves()
    {
        OpenHome();
        Game.Get<UserRecord>().Data.MustGetServerData.VIPPoint = 90;
        // The server has to be connected before the purchase, because its reply is where the new
        // total of 150 comes from. The record holds 90 until then.
        var server = new ScriptedServer { Answers = { ["c14.0"] = new SCGetVipPoint { vipPoint = 150 } } };
        server.Connect(Signals);
        Game.Get<IAPManager>().OnPurchaseComplete(new Offer(OfferKind.CashPack));
        var notice = NotifyAutoHideManager.Instance;
        // The points have to arrive at 150 within 100 frames, while the notice is still there.
        // After another 100 it is switched off.
        Game.World.Loop.Frames(100);
        Assert.Equal("150", notice.Transform.FindDeep("points")!.Object.Get<Label>()!.Text);
        Game.World.Loop.Frames(100);
        Assert.False(notice.Transform.FindDeep("notice")!.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// Asks the same question four times with one model and expects a single reply each time. The
    /// first way is repeated at the end to show that a window closed by way of back still answers
    /// when it is opened again.
    /// </summary>
    void Ask<TPresenter, TModel>(TModel model) where TPresenter : class, IScreenPresenter where TModel : ConfirmWindowBaseModel
    {
        model.callback = _answers.Add;
        (string Way, bool Answer)[] cases = [("btnYes", true), ("btnNo", false), ("back", false), ("btnYes", true)];
        foreach (var (way, answer) in cases)
        {
            Screens.OpenScreen<TPresenter, TModel>(model);
            Game.World.Loop.Frames(3);
            // The type of the view is not known from TPresenter here, so View is looked up at run
            // time. The cast then gives access to the buttons by name.
            var view = (BaseView)((dynamic)Screens.GetPresenterByType<TPresenter>()!).View;
            if (way == "back") Screens.CloseCurrentScreen();
            else view.Transform.FindDeep(way)!.Object.Get<Button>()!.Click();
            Game.World.Loop.Frames(3);
            Assert.Equal([answer], _answers);
            Assert.False(Screens.PresenterIsShowing<TPresenter>());
            // Without this the next case would find the old answer beside its own.
            _answers.Clear();
        }
    }
}
