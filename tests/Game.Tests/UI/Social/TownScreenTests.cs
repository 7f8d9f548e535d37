/*
 * Plays the screens for friends, mail, chat, ranking and player cards against the test server of
 * TownRun, mostly on slow, lost or silent connections. A test opens a screen with Open or Find,
 * shapes the line through Server.Faults or DropLine, acts, and waits with Until for a state of the
 * view, the network cache or the server. Server.Realm.Received lists the names of the messages
 * that arrived, which shows whether something was sent once, twice or in order. A delay must be
 * set before the action whose answer it is to slow. Several tests keep a view across closing and
 * reopening, as the screens show the same view again.
 */
namespace Drellix.Game.Tests.UI.Social;

/// <summary>The screens about other people, with the town of the game server behind them.</summary>
public sealed class TownScreenTests : TownRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void Friends_answer_and_get_their_gifts()
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        // Rows alone are not enough: the loading sign must be gone too, or the answer to the first
        // look is still on its way.
        Until(() => popup.FriendListScroll.Data.Count == 3 && !popup.LoadingObject.Object.IsActive);
        int points = Network.CachedFriendData!.FriendPoint;
        popup.SendAllBtn.Click();
        // DailyLimit counts the gifts sent today upwards, so 3 means that each of the three
        // friends has got one.
        Until(() => Network.CachedFriendData.DailyLimit == 3);
        Assert.True(Network.CachedFriendData.FriendPoint > points);
        Assert.DoesNotContain(popup.Object.GetAllBelow<Button>(), static button => button.Object.Name == "giftAvailable");
        popup.Tabs[1].Click();
        Game.World.Loop.Frames(3);
        // Searched among inactive objects as well. Accepting turns the three friends into four.
        popup.Object.GetAllBelow<Button>(withInactive: true).First(button => button.Object.Name == "acceptBtn").Click();
        Until(() => Network.CachedFriendData.FriendList!.Count == 4);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_gift_that_came_while_the_friends_were_open_is_claimed_with_the_others()
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => popup.FriendListScroll.Data.Count == 3 && !popup.LoadingObject.Object.IsActive);
        int coins = Player.GetCoin();
        // Addressed to the player's own code, so the server lays a gift of 70 coins before him
        // that the open popup has not heard of.
        var gift = new NetworkFriendGift { Type = (int)ResourceType.Coin, Amount = 70 };
        Network.SendMessage(new CSSendGiftToFriend([new() { CodePlayer = Server.Realm.Players[0].Code, Gift = gift }]));
        popup.SendAllBtn.Click();
        Until(() => Network.CachedFriendData!.DailyLimit > 0);
        // The gifts that were there already bring 100, the late one 70.
        Assert.Equal(coins + 100 + 70, Player.GetCoin());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Gifts_leave_once_also_when_the_friends_are_closed_right_after_the_tap(bool isBack)
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => popup.FriendListScroll.Data.Count == 3 && !popup.LoadingObject.Object.IsActive);
        // With the slow line the first sending is unanswered when the popup closes, opens again
        // and is tapped a second time.
        if (isBack) Server.Faults.Delay = 300;
        popup.SendAllBtn.Click();
        Screens.GetPresenterByType<PopUpFriendPresenter>()!.CloseView();
        if (isBack)
        {
            Game.World.Loop.Frames(30);
            Open<PopUpFriendPresenter, PopUpFriendView>();
            Until(() => !popup.LoadingObject.Object.IsActive);
            popup.SendAllBtn.Click();
        }
        // Waits for both halves of the tap: three gifts sent and none left to claim.
        Until(() => Network.CachedFriendData is { DailyLimit: 3, Gifts.Count: 0 } && !popup.LoadingObject.Object.IsActive);
        if (isBack) Assert.True(popup.SendAllBtn.IsOff);
        // The second tap must join the sending that is under way instead of asking the server
        // again.
        Assert.Single(Server.Realm.Received, static name => name == "c13.2");
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_gift_counts_also_when_news_of_the_friends_come_before_its_answer()
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => popup.FriendListScroll.Data.Count == 3 && !popup.LoadingObject.Object.IsActive);
        Server.Faults.Delay = 200;
        int looks = Server.Realm.Received.Count(static name => name == "c13.0");
        // A refresh puts a new object in the cache, so comparing with this one tells when the news
        // has arrived.
        var before = Network.CachedFriendData;
        Network.RefreshCachedFriendData();
        // The tap must come after the server has got the question. Its answer then knows nothing
        // of the gift and arrives while the gift is still unanswered.
        Until(() => Server.Realm.Received.Count(static name => name == "c13.0") > looks);
        popup.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "giftAvailable").Click();
        Until(() => Network.CachedFriendData != before && !popup.LoadingObject.Object.IsActive);
        // The stale list may not wipe out the gift: one is counted and one friend is marked.
        Assert.Equal((1, 1), (Network.CachedFriendData!.DailyLimit, Network.CachedFriendData.FriendList!.Count(static friend => friend.GiftSent)));
    }

    /// <summary>Such as when somebody asks for friendship just then.</summary>
    [Fact]
    public void Friends_show_also_when_the_game_looks_at_them_anew_meanwhile()
    {
        OpenHome();
        // Slow from before the opening, so the popup's own look and the refresh are both
        // unanswered at once.
        Server.Faults.Delay = 300;
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Network.RefreshCachedFriendData();
        Until(() => !popup.LoadingObject.Object.IsActive);
        Assert.Equal(3, popup.FriendListScroll.Data.Count);
    }

    [Fact]
    public void The_tasks_of_a_new_day_show_as_soon_as_the_server_has_told_the_time()
    {
        OpenHome();
        var tasks = Open<PlayerTaskPresenter, PlayerTaskView>();
        tasks.Object.GetAllBelow<Button>().First(static button => button.Object.Name == "statusButton").Click();
        Until(() => tasks.TextCompleted.Text == "Complete: 1/9");
        // Makes the last login a day old before the signal. The label is awaited here, since the
        // new day waits for the server's time.
        Game.Get<UserRecord>().Data.Time.LastLoginTimestamp -= 86400;
        Game.Signals.Fire<DayChangedSignal>();
        Until(() => tasks.TextCompleted.Text == "Complete: 0/9");
        Game.World.Loop.Frames(3);
        // The counter alone is not enough: the reward must be there to claim again.
        Assert.Contains(tasks.Object.GetAllBelow<Button>(), static button => button.Object.Name == "statusButton");
    }

    [Fact]
    public void The_gifts_of_a_new_day_can_be_sent_without_another_look()
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => !popup.LoadingObject.Object.IsActive && Network.CachedFriendData is { DailyLimit: 0 });
        // Yesterday each friend has got one.
        Network.CachedFriendData!.DailyLimit = 20;
        // The cache is changed by hand, so the rows are redrawn below to show it before the day
        // changes.
        foreach (var friend in Network.CachedFriendData.FriendList!) friend.GiftSent = true;
        popup.FriendListScroll.RefreshActiveCellView();
        Assert.Equal(0, CountGifts());
        Game.Signals.Fire<DayChangedSignal>();
        // The popup stays open throughout; the change of day itself must fetch the friends again
        // and bring back three gift buttons.
        Until(() => Network.CachedFriendData.DailyLimit == 0 && !popup.LoadingObject.Object.IsActive);
        Assert.Equal(3, CountGifts());

        int CountGifts() => popup.Object.GetAllBelow<Button>().Count(static button => button.Object.Name == "giftAvailable");
    }

    [Fact]
    public void A_mail_opens_also_when_the_mailbox_comes_anew_during_the_tap()
    {
        OpenHome();
        // Fetched while the line is still quick, so the popup has rows to press while the slow
        // answer is under way.
        Refresh(Game.Get<MailGifts>().Refresh);
        Server.Faults.Delay = 500;
        var box = Open<PopUpMailBoxPresenter, PopUpMailBoxView>();
        TapUntilLoaded(box, "accessMailBtn", box.LoadingObject);
        // The check is in the waiting: the mail view has to appear although the rows were loaded
        // anew under the finger.
        Find<PopUpReadMailView>();
    }

    [Fact]
    public void The_card_of_a_friend_opens_also_when_the_friends_come_anew_during_the_tap()
    {
        OpenHome();
        // As with the mailbox, the friends are known before the line slows, so an avatar can be
        // pressed during the second load.
        Refresh(Network.RefreshCachedFriendData);
        Server.Faults.Delay = 500;
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        TapUntilLoaded(popup, "avatarBtn", popup.LoadingObject);
        Find<PlayerInfoEditorView>();
    }

    [Fact]
    public void Friends_and_mails_stand_where_they_were_after_a_look_at_one()
    {
        OpenHome();
        const int people = 12;
        // Codes 101 to 112. Together with the requests and mails below this gives lists long
        // enough to scroll.
        for (int who = 0; who < people; who++) Network.SendMessage(new CSSendFriendRequest(101 + who));
        Until(() => Server.Realm.Received.Count(static name => name == "c13.7") == people);
        for (int who = 0; who < people; who++)
        {
            Server.Realm.SeekFriendship(who);
            Server.Realm.Players[0].Receive($"mail{who}", []);
        }
        var friends = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => friends.FriendListScroll.Data.Count > 5 && !friends.LoadingObject.Object.IsActive);
        AssertStays(friends.FriendListScroll,
            () => Screens.GetPresenterByType<PopUpFriendPresenter>()!.InspectPlayerInfo(103), Find<PlayerInfoEditorView>);
        var box = Open<PopUpMailBoxPresenter, PopUpMailBoxView>();
        Until(() => box.MailScrollView.Data.Count > 12 && !box.LoadingObject.Object.IsActive);
        AssertStays(box.MailScrollView,
            () => Screens.OpenScreen<PopUpReadMailPresenter, MailToReadModel>(new MailToReadModel("mail3")), Find<PopUpReadMailView>);

        // Scrolls to 60, looks at one entry and comes back, which must keep the place. Then it
        // closes the screen itself and opens it again, which must start at 0.
        void AssertStays(DataScrollView rows, Action look, Func<Component> find)
        {
            var list = rows.Object.GetBelow<RecyclingList>()!;
            list.Offset = new Vector2(0, 60);
            // Taken before the look, because the window on top becomes the current screen.
            var below = Screens.CurrentScreen!;
            look();
            find();
            // The list is only put to the test once its screen was really hidden and has to be
            // shown again.
            Until(() => below.ScreenStatus == ScreenStatus.Hide);
            Screens.CloseCurrentScreen();
            Game.World.Loop.Frames(5);
            Assert.Equal(60, list.Offset.Y);
            below.CloseView();
            Screens.OpenScreen<IScreenPresenter>(below.GetType());
            Game.World.Loop.Frames(3);
            Assert.Equal(0, list.Offset.Y);
            // Leaves no screen behind for the next list that is checked.
            below.CloseView();
        }
    }

    [Fact]
    public void Requests_for_friendship_stand_where_they_were_after_an_answer()
    {
        OpenHome();
        for (int who = 0; who < 12; who++) Server.Realm.SeekFriendship(who);
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        popup.Tabs[1].Click();
        Until(() => popup.RequestScroll.Data.Count > 8 && !popup.LoadingObject.Object.IsActive);
        var list = popup.RequestScroll.Object.GetBelow<RecyclingList>()!;
        list.Offset = new Vector2(0, 60);
        int count = popup.RequestScroll.Data.Count;
        // Turning down one request makes the list shorter and loads it anew, which may not throw
        // it back to the top.
        Screens.GetPresenterByType<PopUpFriendPresenter>()!.SolveFriendRequestAction(101, isAccepted: false);
        Until(() => popup.RequestScroll.Data.Count < count);
        Assert.Equal(60, list.Offset.Y);
    }

    [Fact]
    public void A_mail_that_is_opened_again_before_its_gifts_have_come_shows_them_too()
    {
        OpenHome();
        Refresh(Game.Get<MailGifts>().Refresh);
        // Half a second lets the letter be closed and opened again while its claim is unanswered.
        Server.Faults.Delay = 500;
        var letter = Read();
        letter.ClaimBtn.Click();
        letter.CloseButtons.Click();
        Game.World.Loop.Frames(3);
        letter = Read();
        letter.ClaimBtn.Click();
        // The second tap waits along with the first claim. When that is answered, the reopened
        // letter must show the reward and offer deletion.
        Assert.True(letter.LoadingObject.Object.IsActive);
        Find<PopupRewardInfo>();
        Assert.Equal((false, true), (letter.LoadingObject.Object.IsActive, letter.DeleteBtn.Object.IsActive));

        PopUpReadMailView Read()
        {
            Screens.OpenScreen<PopUpReadMailPresenter, MailToReadModel>(new MailToReadModel("welcome"));
            return Find<PopUpReadMailView>();
        }
    }

    /// <summary>The server does not say which mail it has marked.</summary>
    [Fact]
    public void A_claim_that_got_lost_is_not_paid_when_another_mail_is_read()
    {
        OpenHome();
        bool hasFailed = false;
        var gifts = Game.Get<MailGifts>();
        Refresh(gifts.Refresh);
        int coins = Player.GetCoin();
        // Claimed while the line drops, so the request is lost and the claim stays open on this
        // side.
        DropLine(() => gifts.Claim(Network.FindMailByID("welcome")!, _ => { }, _ => hasFailed = true));
        Until(() => SocketClient.IsSessionActive);
        // Reading this mail makes the server mark one. That answer must not be taken for the
        // answer to the lost claim.
        Screens.OpenScreen<PopUpReadMailPresenter, MailToReadModel>(new MailToReadModel("news"));
        // Either outcome ends the wait, so a wrong payment shows up in the comparison below.
        Until(() => hasFailed || Player.GetCoin() > coins);
        Assert.Equal(coins, Player.GetCoin());
    }

    [Fact]
    public void Who_was_found_is_still_there_after_a_look_at_his_card()
    {
        OpenHome();
        var popup = Open<PopUpAddFriendPresenter, PopUpAddFriendView>();
        // The popup first lists suggestions. They must be there before the search, or they could
        // arrive later and pass for its result.
        Until(() => popup.ResultScroll.Data.Count > 1);
        popup.FindFriendInputField.Text = "103";
        popup.FindFriendButton.Click();
        Until(() => popup.ResultScroll.Data.Count == 1);
        Game.World.Loop.Frames(3);
        popup.Object.GetAllBelow<Button>().First(button => button.Object.Name == "avatarBtn").Click();
        var card = Find<PlayerInfoEditorView>();
        Game.World.Loop.Frames(10);
        card.BackBtn.Click();
        Game.World.Loop.Frames(10);
        // The row must still be the one that was searched for, not the suggestions loaded again.
        Assert.Equal(103, Assert.IsType<AddFriendCellData>(Assert.Single(popup.ResultScroll.Data)).person.CodePlayer);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_line_in_the_chat_arrives_and_somebody_answers()
    {
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        // Three rows are two spoken lines and one row of another kind, which is why the lines are
        // picked out with OfType below.
        Until(() => rows.Data.Count == 3);
        // If the tag took effect the letters would be huge; the height check below shows that it
        // does not.
        chat.InputField.Text = "<size=900>Hi</size>";
        chat.ButtonSend.Click();
        Until(() => rows.Data.Count == 5);
        // The player's own line ends as Sent, and the answer from somebody else has no sending
        // state.
        Assert.Equal([CellSentType.Sent, CellSentType.None], rows.Data.OfType<ChatLine>().TakeLast(2).Select(line => line.sendState));
        Assert.True(chat.ChatScroll.Object.GetAllBelow<Label>(withInactive: true).All(label => label.TextSize.Y < 400));
        chat.CloseBtn.Click();
        Until(() => Server.Realm.Received.Contains("c10.1"));
        // Entering sends c10.0 and closing sends c10.1, once each and in that order.
        Assert.Equal(["c10.0", "c10.1"], Server.Realm.Received.Where(static name => name is "c10.0" or "c10.1"));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_speaker_is_named_once_until_he_pauses_or_a_day_begins()
    {
        // Milliseconds since 1970: 15 November 2023, 12:00 UTC. Minute 719 is therefore 23:59 of
        // that day and 721 is 00:01 of the next.
        const long Noon = 1_700_049_600_000, Minute = 60_000;
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        var presenter = Screens.GetPresenterByType<ChatPresenter>()!;
        (int Code, int Minutes)[] said = [(1, 0), (1, 2), (2, 3), (2, 30), (2, 31), (2, 719), (2, 721)];
        ChatLine[] lines = [.. said.Select(each => new ChatLine
        {
            presenter = presenter, playerCode = each.Code, date = Noon + each.Minutes * Minute, messageString = "Hi",
        })];
        chat.ChatScroll.Load(lines);
        // Same speaker after 2 minutes goes on (true), another speaker does not. A pause of 27
        // minutes breaks the run, 1 minute does not. The last line follows after 2 minutes but
        // begins a new day, so the name returns.
        Assert.Equal([false, true, false, false, true, false, false], lines.Select(static line => line.continuous));
        // The date stands only at the first line of a day.
        Assert.Equal(["15-11-2023", "", "", "", "", "", "16-11-2023"], lines.Select(static line => line.day));
    }

    [Fact]
    public void What_came_before_the_old_lines_of_a_room_is_not_doubled_by_them_nor_lost()
    {
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var scroll = Find<ChatView>().ChatScroll;
        var translated = Line("Hallo");
        translated.SetTranslation("Hello");
        scroll.Load([translated, Line("ok"), Line("ok")]);
        // Old lines come after the newer ones are in place. Hallo must be known again although it
        // was translated, and the one old ok stands for only one of the two, so 3 + 2 lines make
        // 3.
        scroll.LoadBefore([Line("Hallo"), Line("ok")]);
        Assert.Equal(["Hallo", "ok", "ok"], scroll.Get<AdvanceScrollView>()!.Data.OfType<ChatLine>().Select(static line => line.messageString));

        // Speaker and time are the same throughout, so only text and number can tell the lines
        // apart.
        ChatLine Line(string text)
        {
            var line = new ChatLine { presenter = Screens.GetPresenterByType<ChatPresenter>()!, playerCode = 1, date = 1_700_049_600_000 };
            line.SetText(text);
            return line;
        }
    }

    [Fact]
    public void The_lines_end_where_one_writes_though_the_chat_was_left_with_its_pictures_open()
    {
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        // The open pictures make the area at the bottom higher. Changing the room and closing must
        // not leave that height behind in the list.
        chat.ButtonEmoji.Click();
        chat.Tabs[(int)NWChatType.Friend].Click();
        chat.CloseBtn.Click();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        Game.World.Loop.Frames(3);
        // The lower edge of the list has to lie exactly on the upper edge of the writing area.
        Assert.Equal(chat.BottomArea.SizeDelta.Y, ((UIRect)chat.ChatScroll.Transform).OffsetMin.Y);
    }

    [Fact]
    public void A_friend_who_was_removed_from_his_chat_is_gone_below_it()
    {
        OpenHome();
        var popup = Open<PopUpFriendPresenter, PopUpFriendView>();
        Until(() => popup.FriendListScroll.Data.Count == 3);
        // Taken from the first row, so the friend who is removed is one the popup really shows.
        int code = ((FriendListCellData)popup.FriendListScroll.Data[0]).friend.CodePlayer;
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel { ChatType = NWChatType.Friend, TargetInboxCode = code });
        var chat = Find<ChatView>();
        Screens.GetPresenterByType<ChatPresenter>()!.Inspect(code);
        var card = Find<PlayerInfoEditorView>();
        // The button appears only when the card knows that this player is a friend.
        Until(() => card.RemoveFriendBtn.Object.IsActive);
        card.RemoveFriendBtn.Click();
        Find<CWWithDescriptionView>().BtnYes!.Click();
        Until(() => Network.CachedFriendData!.FriendList!.Count == 2);
        Game.World.Loop.Frames(10);
        // The windows are closed from the top down, each with time to finish, until the friends
        // are uncovered and show two rows.
        card.BackBtn.Click();
        Game.World.Loop.Frames(10);
        chat.CloseBtn.Click();
        Game.World.Loop.Frames(10);
        Assert.Equal(2, popup.FriendListScroll.Data.Count);
    }

    [Fact]
    public void What_is_written_before_a_chat_has_loaded_is_not_lost()
    {
        OpenHome();
        Server.Faults.Delay = 400;
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        // Written before the room has its lines. It has to survive their arrival, which gives the
        // usual three rows and this one.
        Write("early");
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        Until(() => rows.Data.Count > 3);
        Assert.Contains(rows.Data.OfType<ChatLine>(), static line => line is { isMine: true, messageString: "early" });

        Screens.GetPresenterByType<ChatPresenter>()!.CloseView();
        // In the chat with one friend, a text that comes too early is not sent but stays in the
        // field.
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel { ChatType = NWChatType.Friend, TargetInboxCode = 101 });
        Write("too early");
        Assert.Equal("too early", chat.InputField.Text);

        void Write(string text)
        {
            chat.InputField.Text = text;
            chat.ButtonSend.Click();
        }
    }

    [Fact]
    public void A_line_that_got_lost_is_still_there_when_the_room_fills_again()
    {
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        Until(() => rows.Data.Count == 3);
        // Sent while the line drops, so the server does not have it, and only this side can keep
        // it.
        DropLine(() =>
        {
            chat.InputField.Text = "lost";
            chat.ButtonSend.Click();
        });
        Until(() => Network.Connected);
        Network.LeaveStart();
        // The second c10.0 shows that the room was entered anew. Its lines replace the rows, and
        // the lost one must be put back behind them.
        Until(() => Server.Realm.Received.Count(static name => name == "c10.0") == 2 && !chat.LoadingObj.Object.IsActive);
        Assert.Equal(["Anyone for the harbour?", "On my way.", "lost"], rows.Data.OfType<ChatLine>().Select(static line => line.messageString));
    }

    [Fact]
    public void The_card_of_a_player_leaves_the_chat_below_it_as_it_was()
    {
        OpenHome();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        var presenter = Screens.GetPresenterByType<ChatPresenter>()!;
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        Until(() => rows.Data.Count == 3);
        presenter.Translate(rows.Data.OfType<ChatLine>().First());
        // Fired by hand in place of a translation service, for the line that was passed to
        // Translate just before.
        Signals.Fire(new TranslateChatCellCompletedSignal { TranslatedContent = "Wer kommt mit?" });
        // A line that failed to send is known only to this screen, so a reload from the server
        // would lose it.
        var lost = new ChatLine { presenter = presenter, isMine = true, date = 1_700_049_600_000, sendState = CellSentType.Error };
        lost.SetText("lost");
        chat.ChatScroll.Add(lost);
        chat.ButtonEmoji.Click();
        presenter.Inspect(103);
        var card = Find<PlayerInfoEditorView>();
        Until(() => presenter.ScreenStatus == ScreenStatus.Hide);
        card.BackBtn.Click();
        // Three rows from the server and the failed line.
        Until(() => rows.Data.Count == 4);
        Assert.Equal(["Wer kommt mit?", "On my way.", "lost"], rows.Data.OfType<ChatLine>().Select(static line => line.messageString));
        Assert.True(chat.EmojiArea.Object.IsActive);
        // A real closing is the counterpart: the translation, the failed line and the open
        // pictures must all be gone afterwards.
        chat.CloseBtn.Click();
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        Until(() => rows.Data.Count > 1);
        Assert.Equal(["Anyone for the harbour?", "On my way."], rows.Data.OfType<ChatLine>().Select(static line => line.messageString));
        Assert.False(chat.EmojiArea.Object.IsActive);
    }

    /// <summary>The server has it then, and tells it with all others.</summary>
    [Fact]
    public void A_line_that_is_written_during_a_login_shows_once()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        Until(() => rows.Data.Count == 3);
        Server.Faults.Delay = 100;
        DropLine();
        // Counted first, so that the wait below ends with a new login and not with the one from
        // the start.
        int logins = Server.Realm.Received.Count(static name => name == "c0.12");
        // The login has reached the server, but the slow answer is not back. The line is written
        // in this gap.
        Until(() => Server.Realm.Received.Count(static name => name == "c0.12") > logins);
        // The clock here runs ahead until the answer has come.
        Game.Get<TimeUpdater>().Skip(TimeSpan.FromSeconds(5));
        chat.InputField.Text = "once";
        chat.ButtonSend.Click();
        // The room is entered a second time and the server tells the line as well. It must be
        // matched with the one already shown.
        Until(() => Server.Realm.Received.Count(static name => name == "c10.0") == 2 && !chat.LoadingObj.Object.IsActive);
        Assert.Single(rows.Data.OfType<ChatLine>(), static line => line.messageString == "once");
    }

    [Fact]
    public void Who_is_back_in_a_room_before_its_lines_have_come_joins_it_again()
    {
        OpenHome();
        Server.Faults.Delay = 300;
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        var chat = Find<ChatView>();
        // Both taps come before the first answer, so the room is left and entered again while its
        // lines are still under way.
        chat.Tabs[1].Click();
        chat.Tabs[0].Click();
        var rows = chat.ChatScroll.Get<AdvanceScrollView>()!;
        Until(() => rows.Data.Count > 1);
        // In, out and in again. Without the last c10.0 the player would see the room without being
        // in it.
        Assert.Equal(["c10.0", "c10.1", "c10.0"], Server.Realm.Received.Where(static name => name is "c10.0" or "c10.1"));
    }

    [Fact]
    public void A_room_that_opens_when_the_session_has_just_ended_stays_empty()
    {
        OpenHome();
        // Takes only the session away. The network still reports a connection, so the chat cannot
        // go by that alone.
        SocketClient.SetActiveSession(null!);
        Assert.True(Network.Connected);
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        // Nothing can be asked without a session, so the chat must not show that it is loading.
        Assert.False(Find<ChatView>().LoadingObj.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_missions_do_not_follow_a_player_who_has_left_the_map_meanwhile()
    {
        OpenHome();
        // A moment long past, so that a new day is due for the missions.
        Game.Get<UserRecord>().Data.Mission.LastViewTimestamp = 1;
        // Silent before the question is put, so the player has time to leave the map while it is
        // open.
        Server.Faults.IsMute = true;
        var map = Open<SelectLevelPresenter, SelectLevelPanelView>();
        bool hasFollowed = false;
        new MissionTickets(Player, new ServerSettings { Address = Server.Address }, Network, Signals, Screens).OnDay(() => hasFollowed = true);
        map.BtnBackHome.Click();
        // The tickets are renewed without an answer in the end. By then the player is at home, and
        // the callback may not run.
        Until(() => !Player.CanRefreshFreeTicket());
        Assert.False(hasFollowed);
    }

    [Fact]
    public void The_past_draws_do_not_wait_for_a_server_that_says_nothing()
    {
        OpenHome();
        Server.Faults.IsMute = true;
        var history = Open<GachaHistoryPresenter, GachaHistoryView>();
        // Shows that the screen did ask; the wait below then has to end although no answer comes.
        Assert.True(history.LoadingObj.Object.IsActive);
        Until(() => !history.LoadingObj.Object.IsActive);
    }

    [Fact]
    public void A_quick_change_of_the_board_shows_the_one_that_was_asked_for_last()
    {
        OpenHome();
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        var ranking = Find<RankingView>();
        // Three changes without a frame between them leave several answers under way, and only the
        // last choice may fill the list.
        foreach (int tab in (int[])[1, 0, 1]) ranking.Tabs[tab].Click();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
        Game.World.Loop.Frames(5);
        // 720 is the leading value of the board behind tab 1; the other board would show another
        // one.
        Assert.Equal(720, ((RankingCellData)ranking.RankingScrollView.Data[0]).info.factorValue);
        Assert.False(ranking.LoadingObject.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_first_look_at_the_ranking_knows_the_power_of_the_player()
    {
        OpenHome();
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        var ranking = Find<RankingView>();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
        // Compared as text in the player's own cell and as a value among the rows, so the server
        // must have learned it before it answered.
        string power = $"{Game.Get<SquadStats>().GetTotalPowerOfAll()}";
        Assert.Contains(ranking.MyRankInfoCell.Object.GetAllBelow<TextWidget>(), text => text.Text == power);
        Assert.Contains(ranking.RankingScrollView.Data, row => $"{((RankingCellData)row).info.factorValue}" == power);
    }

    [Fact]
    public void A_ranking_that_was_opened_without_a_signal_knows_the_power_too()
    {
        OpenHome();
        DropLine();
        // Opening the ranking without a line must leave this number as it is, so the screen itself
        // may not alter the record.
        long changes = Game.Get<UserRecord>().Other.Sequence;
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        var ranking = Find<RankingView>();
        Assert.Equal(changes, Game.Get<UserRecord>().Other.Sequence);
        Until(() => Network.Connected);
        Network.LeaveStart();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
        // Once the line is back and the rows are loaded, the own cell must still have the right
        // power.
        string power = $"{Game.Get<SquadStats>().GetTotalPowerOfAll()}";
        Assert.Contains(ranking.MyRankInfoCell.Object.GetAllBelow<TextWidget>(), text => text.Text == power);
    }

    [Fact]
    public void Every_screen_says_so_when_the_server_has_gone()
    {
        OpenHome();
        Network.LeaveStart();
        var mail = Open<PopUpMailBoxPresenter, PopUpMailBoxView>();
        Until(() => mail.MailScrollView.Data.Count > 0);
        Assert.True(mail.Gate.IsOpen);
        // Refusal is set before the drop, or the game could connect again at once.
        Server.Faults.Refuses = true;
        Server.Drop();
        Until(() => !mail.Gate.IsOpen);
        Game.World.Loop.Frames(2);
        // The mailbox was open when the server went; the screens below are opened afterwards. Both
        // ways must lead to the same notice.
        AssertClosed(mail);
        AssertClosed(Open<PopUpFriendPresenter, PopUpFriendView>());
        AssertClosed(Open<BindingThirdPartyPresenter, BindingThirdPartyView>());
        Screens.OpenScreen<ChatPresenter, ChatInfoModel>(new ChatInfoModel());
        AssertClosed(Find<ChatView>());
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        AssertClosed(Find<RankingView>());
    }

    /// <summary>The connection is there before the server knows again who asks.</summary>
    [Fact]
    public void A_screen_fills_again_when_the_server_is_back()
    {
        OpenHome();
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        var ranking = Find<RankingView>();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
        DropLine();
        // Closed and opened again without a connection, so the rows from before cannot answer for
        // the new visit.
        Screens.GetPresenterByType<RankingPresenter>()!.CloseView();
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        Until(() => Network.Connected);
        Network.LeaveStart();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
    }

    /// <summary>What is asked before the login gets no answer, and the wait for it outlasts the login.</summary>
    [Fact]
    public void A_screen_that_opens_before_the_server_knows_again_who_asks_fills_too()
    {
        OpenHome();
        // The server forgets the session, so a new connection alone does not tell it who is
        // asking.
        Server.Realm.ForgetSessions();
        DropLine();
        Until(() => Network.Connected && SocketClient.IsSessionActive);
        // Opened between connection and login, which is the gap in question; LeaveStart has to
        // come after it.
        Screens.OpenScreen<RankingPresenter, LeaderboardModel>(new LeaderboardModel());
        var ranking = Find<RankingView>();
        Network.LeaveStart();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
    }

    [Fact]
    public void The_card_of_the_player_and_those_of_others_open()
    {
        OpenHome();
        var home = Game.World.Scenes.FindFirst<HomePanelView>()!;
        home.PlayerInfo.PlayerInfoBtn!.Click();
        var card = Find<PlayerInfoEditorView>();
        Game.World.Loop.Frames(10);
        Assert.True(card.ChangeNameBtn.Object.IsActive);
        var requests = new ServerRequests(Network);
        // The requests get a loading sign of their own, since no screen stands behind this look at
        // the card.
        requests.Begin(UIRect.Make("Sign"));
        Game.World.Scenes.Active.Container.Resolve<PlayerCards>().Inspect(103, requests);
        Until(() => card.NameTMP.Text == "Aiko");
        // Either button will do, as it depends on whether the two are friends already.
        Until(() => card.AddFriendBtn.Object.IsActive || card.RemoveFriendBtn.Object.IsActive);
        // The card has shown the own player before, so what belongs only to him must be hidden
        // again.
        Assert.False(card.ChangeNameBtn.Object.IsActive);
        card.ExpandBtn.Click();
        // It speaks of the vehicles of the player who reads it.
        Assert.False(card.HintTMP.Object.IsActive);
        // The reverse change: the own card opened by code may not offer friendship.
        Screens.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(new PlayerInfoModel { Code = Player.GetUserCode() });
        Game.World.Loop.Frames(3);
        Assert.False(card.FriendSection.Object.IsActive);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void The_card_of_a_player_opens_above_a_ranking_that_came_from_the_own_card()
    {
        OpenHome();
        Game.World.Scenes.FindFirst<HomePanelView>()!.PlayerInfo.PlayerInfoBtn!.Click();
        var card = Find<PlayerInfoEditorView>();
        // Leads from the card to the ranking, so the one card view now lies below it.
        card.PowBtn.Click();
        var ranking = Find<RankingView>();
        Until(() => ranking.RankingScrollView.Data.Count > 0);
        var list = ranking.RankingScrollView.Object.GetBelow<RecyclingList>()!;
        list.Offset = new Vector2(0, 40);
        ranking.Leaders[0].Button.Click();
        Until(() => card.FriendSection.Object.IsActive);
        // Among siblings the later one is drawn on top, so the card has to move behind the ranking
        // in this order.
        Assert.True(card.RectTransform.SiblingIndex > ranking.RectTransform.SiblingIndex);
        Until(() => Screens.GetPresenterByType<RankingPresenter>()!.ScreenStatus == ScreenStatus.Hide);
        card.BackBtn.Click();
        Assert.NotEmpty(ranking.RankingScrollView.Data);
        // Going back uncovers the same rows at the same place, without a new load from the top.
        Assert.Equal(40, list.Offset.Y);
        ranking.CloseBtn.Click();
        Game.World.Loop.Frames(3);
        // The card opened first may not turn up again under the ranking, and no blur may be left
        // over the home screen.
        Assert.IsType<HomeScreenPresenter>(Screens.CurrentScreen);
        Assert.Null(Game.World.Scenes.FindFirst<Blur>());
        Assert.Equal("", Game.Errors);
    }

    /// <summary>Says that the server is missing, and waits for nothing.</summary>
    static void AssertClosed(Component view)
    {
        Assert.Contains(view.Object.GetAllBelow<Label>(), label => label.Text == LocalizationManager.GetTranslation("opens_with_signal"));
        // Looks at objects whose names begin with loading, so a new loading sign must keep to that
        // name to be found here.
        Assert.DoesNotContain(view.Object.GetAllBelow<Component>(), part => part.Object.Name.StartsWith("loading", StringComparison.Ordinal));
    }

    /// <summary>The finger goes up after the answer of the server.</summary>
    void TapUntilLoaded(Component view, string name, UIRect loading)
    {
        Game.World.Loop.Frames(30);
        // The place is worked out once and used for press and release, so the finger stays put
        // even if the rows are built anew under it.
        var place = UITree.ToScreen(view.Object.GetAllBelow<Button>().First(button => button.Object.Name == name).Rect.Centre);
        Game.World.Input.PressPointer(place);
        Until(() => !loading.Object.IsActive);
        Game.World.Input.ReleasePointer(place);
    }

    TView Open<TPresenter, TView>() where TPresenter : class, IScreenPresenter where TView : Component
    {
        Screens.OpenScreen<TPresenter>();
        return Find<TView>();
    }

    /// <summary>
    /// Waits until the view exists, then gives it three frames to settle and looks it up again, so
    /// the result is what stands in the scene at that point.
    /// </summary>
    TView Find<TView>() where TView : Component
    {
        Until(() => Game.World.Scenes.FindFirst<TView>() is not null);
        Game.World.Loop.Frames(3);
        return Game.World.Scenes.FindFirst<TView>()!;
    }
}
