/*
 * Plays mail gifts, friend trade and the syncing of the player's copy against a test server that
 * can stay mute, answer late or lose the line, and checks that what is given or paid counts once.
 * A test refreshes mail or friend data before it claims or buys, notes the balance, acts, waits
 * with Until for callbacks or a new state, and compares. Server.Realm shows the other side: its
 * players with their copies, and the names of the messages it has received. Tests of a restart
 * read the stored files into a second store through ReadWhatIsStored. Tests of two devices begin
 * with PlayElsewhere, which changes the server's copy while the line is down.
 */
using System.Reflection;
using Drellix.Game.Tests.Net;

namespace Drellix.Game.Tests.UI.Social;

/// <summary>What players give, get and buy by way of the game server.</summary>
public sealed class TownTests : TownRun
{
    FriendTrade Trade => Game.Get<FriendTrade>();

    MailGifts Mail => Game.Get<MailGifts>();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_gifts_of_a_mail_come_once_however_often_one_taps_and_however_late_the_server_is(bool isLate)
    {
        // Two refreshes give one object to claim now and an older one to claim at the end, when
        // the gifts have long been given.
        var (before, mail) = (FetchMail(), FetchMail());
        int coins = Player.GetCoin(), answers = 0;
        if (isLate) Server.Faults.Delay = 2500;
        for (int tap = 0; tap < 3; tap++) Mail.Claim(mail, _ => answers++, _ => answers++);
        // The delay has to last until the server has heard c16.2, the claim of the mail. Lifted
        // earlier, the late case would be the same as the prompt one.
        if (isLate) Until(() => Server.Realm.Received.Contains("c16.2"));
        Server.Faults.Delay = 0;
        Until(() => answers > 0);
        Refresh(Mail.Refresh);
        Mail.Claim(Network.FindMailByID("welcome")!, _ => { }, _ => { });
        // A window may still show the mailbox as it was.
        answers = 0;
        Mail.Claim(before, _ => answers++, _ => answers++);
        Until(() => answers > 0);
        // Five claims in all, three taps, one after the refresh and one with the old object, must
        // add 500 just once.
        Assert.Equal((coins + 500, true), (Player.GetCoin(), Network.FindMailByID("welcome")!.Status));
    }

    [Fact]
    public void A_mail_with_what_only_a_newer_game_knows_waits_for_that()
    {
        var mail = FetchMail();
        // The unknown item is put only into the game's own object. The claim has to be refused by
        // looking at the gifts, before anything is granted.
        mail.Gifts!.Add(new NetworkFriendGift { Type = (int)ResourceType.Drone, ItemID = 9999, Amount = 1 });
        string? reason = null;
        Mail.Claim(mail, _ => { }, why => reason = why);
        // There is no Until before this, so the refusal must come within Claim itself, and the
        // mail must not be left as being claimed.
        Assert.Equal((LocalizationManager.GetTranslation("update_needed"), false, 0), (reason, Mail.IsClaiming(mail), Player.GetDrones().Count));
    }

    [Fact]
    public void A_newer_copy_of_the_player_comes_with_his_VIP_points()
    {
        OpenHome();
        var known = Server.Realm.Players[0];
        Until(() => KnowsAll(known.Copy));
        known.VipPoints = 70;
        known.Copy.Record!["d"]!["r1"]!["g"] = 9000;
        // The compound assignment raises Copy.Sequence first and then writes the same sum into the
        // record, so that the two numbers agree and both are ahead of the game's.
        known.Copy.Record["o"]!["s"] = known.Copy.Sequence += Elsewhere;
        Server.Realm.Broadcast("s0.8");
        Until(() => Player.GetVipPoint() == 70);
        // Only the points are waited for. The coins are compared without a further wait, so both
        // must have arrived together.
        Assert.Equal(9000, Player.GetCoin());
    }

    /// <summary>Only he can tell which of the two is worth more to him, and he may err.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void Who_has_played_on_two_devices_chooses_and_the_other_copy_is_kept(bool isLoggedIn, bool isServer)
    {
        // The first flag decides whether the coin is added after the login or as soon as there is
        // a session; the second, which copy the player picks.
        PlayElsewhere();
        Until(() => isLoggedIn ? Network.IsLoggedIn : SocketClient.IsSessionActive);
        // This makes the game's own copy differ as well. With changes on the server alone, the
        // newer copy is taken without a question, as the test with the dropping line shows.
        Player.AddCoin(1, "test");
        int coins = Player.GetCoin();
        PopUpSelectDataPresenter? question = null;
        Until(() => (question = Game.Get<IScreenManager>().GetPresenterByType<PopUpSelectDataPresenter>()) is { ScreenStatus: ScreenStatus.Opened });
        Assert.Equal(("Coin:<sprite=1> 9000", $"Coin:<sprite=1> {coins}"), (question!.View.ServerTexts[1].Text, question.View.ClientTexts[1].Text));
        (isServer ? question.View.BtnYes : question.View.BtnNo)!.Click();
        Until(() => Network.IsInStep);
        Assert.Equal(isServer ? 9000 : coins, Player.GetCoin());
        // The choice must reach the server too: its copy has to end with the game's sequence
        // number and the game's coins, whichever side won.
        Until(() => Server.Realm.Players[0].Copy is { } copy && copy.Sequence == Game.Get<UserRecord>().Other.Sequence
            && (int)copy.Record!["d"]!["r1"]!["g"]! == Player.GetCoin());
        // The backup holds the copy that was not chosen: the local coins if the server's 9000 won,
        // and 9000 if the local ones did.
        Assert.Equal(isServer ? coins : 9000, ReadStored("game_state.backup").Load<UserRecord>(LocalLoadData.UserKey).Data.Resource.Gold);
    }

    /// <summary>The server gives them once, and the copy that comes from there does not have them.</summary>
    [Fact]
    public void Gifts_that_are_claimed_before_the_newer_copy_has_come_are_not_lost_with_the_older()
    {
        // Mail and friend data are fetched before the line drops, so that the claims below can be
        // made right after the login, while the older copy is still in use.
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        PlayElsewhere();
        Until(() => Network.IsLoggedIn);
        int answers = 0;
        Mail.Claim(mail, _ => answers++, _ => answers++);
        Trade.ClaimGifts(() => answers++);
        // Two answers alone could come before the newer copy does. The limit of 8000 is also met
        // by a bare 9000, so lost gifts show up as a wrong sum below and not as an endless wait.
        Until(() => answers == 2 && Player.GetCoin() > 8000);
        Assert.Equal(9000 + 500 + 100, Player.GetCoin());
    }

    /// <summary>Each answer gets lost with its line.</summary>
    [Fact]
    public void What_another_device_has_earned_comes_however_often_the_line_drops()
    {
        PlayElsewhere();
        // The delay leaves time to cut the line between the moment a question is heard and the
        // moment its answer would arrive.
        Server.Faults.Delay = 100;
        foreach (string question in (string[])["c0.12", "c1.0", "c1.1"])
        {
            // The same question may have been heard before, so each round notes the count first
            // and waits for one more.
            int asked = Count(question);
            Until(() => Count(question) > asked);
            DropLine();
        }
        Server.Faults.Delay = 0;
        Until(() => Player.GetCoin() == 9000);
        // One more coin shows that the game goes on from the newer copy: the server must get 9001,
        // not the old balance plus one.
        Player.AddCoin(1, "test");
        Until(() => (int)Server.Realm.Players[0].Copy.Record!["d"]!["r1"]!["g"]! == 9001);

        int Count(string name) => Server.Realm.Received.Count(heard => heard == name);
    }

    /// <summary>A slow answer to the question whether there is internet is enough.</summary>
    [Fact]
    public void What_was_claimed_before_another_device_took_over_is_in_its_copy_and_not_given_again()
    {
        var mail = FetchMail();
        int answers = 0;
        // A mute server still does what it is asked and only withholds the answer. The claim
        // therefore ends without one, though the mail is already marked as read there.
        Server.Faults.IsMute = true;
        Mail.Claim(mail, _ => answers++, _ => answers++);
        Until(() => answers == 1);
        Server.Faults.IsMute = false;
        PlayElsewhere();
        Until(() => Player.GetCoin() == 9000);
        Refresh(Mail.Refresh);
        // Here the claim came before the other device played, so its 9000 already counts the 500
        // and must not become 9500. In the test where the claim follows PlayElsewhere, the 500 is
        // added on top.
        Assert.Equal((9000, true), (Player.GetCoin(), Network.FindMailByID("welcome")!.Status));
    }

    [Fact]
    public void What_is_done_while_the_line_only_seems_down_reaches_the_server_later()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var known = Server.Realm.Players[0];
        Until(() => known.Copy.Base is not null);
        // Only the signal says that the line is down; the session itself is not touched. The
        // frames that follow let the game act on that belief while the vehicle is new.
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = false });
        Player.AddVehicleToInventory(3, 0, "test");
        Game.World.Loop.Frames(5);
        Signals.Fire(new InternetConnectionChangedSignal { IsConnected = true });
        Player.AddCoin(1, "test");
        // The vehicles are counted and not the coins, since the coin was added after the signal
        // and would arrive even if the vehicle had been forgotten.
        Until(() => known.Copy.Record!["d"]!["i"]!["v"]!.AsArray().Count == Player.GetVehicles().Count);
    }

    [Fact]
    public void A_purchase_whose_answer_gets_lost_is_made_good_with_the_next_news()
    {
        Refresh(Trade.Refresh);
        var product = Game.Get<FriendShopBlueprint>()[0];
        int energy = Player.GetEnergy();
        bool? isDone = null;
        Server.Faults.IsMute = true;
        Trade.Buy(product, isBought => isDone = isBought);
        Until(() => isDone is not null);
        // Without an answer the purchase is reported as not done, and nothing is granted on
        // suspicion.
        Assert.Equal((false, energy), (isDone, Player.GetEnergy()));
        Server.Faults.IsMute = false;
        // The first look may settle the open purchase, and the second must not grant it again: the
        // sum below allows for one product only.
        Refresh(Trade.Refresh);
        Refresh(Trade.Refresh);
        Assert.Equal((energy + product.Product.Amount, 1), (Player.GetEnergy(), Trade.BoughtOf(product)));
    }

    /// <summary>The server counts from 0 again, so only the points tell that it was paid. Friends may have given some meanwhile.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_purchase_whose_answer_gets_lost_as_the_week_ends_arrives(bool hasEarned)
    {
        // Points from a friend, claimed while the purchase is open, raise the balance that the
        // price lowers. The game has to tell the two changes apart.
        if (hasEarned) Server.Realm.Give(GameServer.Player.Gift((int)ResourceType.FriendPoint, 10));
        Refresh(Trade.Refresh);
        var product = Game.Get<FriendShopBlueprint>()[0];
        int energy = Player.GetEnergy();
        bool hasEnded = false;
        Server.Faults.IsMute = true;
        Trade.Buy(product, _ => hasEnded = true);
        if (hasEarned) Trade.ClaimGifts(static () => { });
        Until(() => hasEnded);
        // The week has to turn while the server is still mute. Otherwise the game could see the
        // count of 1 and would not need the points to know of the payment.
        Server.Realm.Players[0].BeginWeek();
        Server.Faults.IsMute = false;
        for (int look = 0; look < 2; look++) Refresh(Trade.Refresh);
        Assert.Equal((energy + product.Product.Amount, 0), (Player.GetEnergy(), Trade.BoughtOf(product)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_product_that_is_bought_again_before_the_answer_is_paid_once(bool isAnswered)
    {
        Refresh(Trade.Refresh);
        var product = Game.Get<FriendShopBlueprint>()[0];
        int energy = Player.GetEnergy(), answers = 0;
        Server.Faults.Delay = 300;
        // Only a success counts, so a second tap that is turned down would leave the sum at 1 and
        // the wait below would not end.
        Trade.Buy(product, isBought => answers += isBought ? 1 : 0);
        if (isAnswered)
        {
            Until(() => Server.Realm.Received.Contains("c13.6"));
            // The answer comes, but no frame in which the game could hear it.
            Thread.Sleep(600);
        }
        // The second tap must join the open purchase: both callbacks report success, yet the
        // server hears c13.6 once and one product is added.
        Trade.Buy(product, isBought => answers += isBought ? 1 : 0);
        Until(() => answers == 2);
        Assert.Equal((energy + product.Product.Amount, 1), (Player.GetEnergy(), Server.Realm.Received.Count(static name => name == "c13.6")));
    }

    [Fact]
    public void What_the_server_did_without_an_answer_is_made_good_after_a_restart()
    {
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        var product = Game.Get<FriendShopBlueprint>()[0];
        int energy = Player.GetEnergy(), coins = Player.GetCoin(), answers = 0;
        Server.Faults.IsMute = true;
        Trade.Buy(product, _ => answers++);
        Mail.Claim(mail, _ => answers++, _ => answers++);
        Trade.ClaimGifts(() => answers++);
        Until(() => answers == 3);
        Server.Faults.IsMute = false;

        using var stored = ReadWhatIsStored();
        // New objects over the stored data know of the open claims only what reached the disk, as
        // after a restart. The player is still the running one, so the sums can be compared with
        // those from before.
        Refresh(new FriendTrade(Network, Player, Game.Get<FriendShopBlueprint>(), stored).Refresh);
        Refresh(new MailGifts(Network, Player, stored).Refresh);
        Assert.Equal((energy + product.Product.Amount, coins + 500 + 100), (Player.GetEnergy(), Player.GetCoin()));
    }

    /// <summary>It may not answer at all, or with an error, or without mails and friends, whatever it has done.</summary>
    [Theory]
    [InlineData(false, null)]
    [InlineData(true, null)]
    [InlineData(true, 0)]
    [InlineData(true, SCMessage.Code_ServerFail)]
    public void A_server_in_trouble_ends_no_claim_and_no_purchase(bool isDone, int? status)
    {
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        var gifts = Network.CachedFriendData!.Gifts;
        var product = Game.Get<FriendShopBlueprint>()[0];
        int energy = Player.GetEnergy(), coins = Player.GetCoin(), answers = 0;
        // Friend data and mails are answered, but empty. With no status the purchase and the
        // claims get no answer at all; otherwise they get the given code without any data.
        var server = new ScriptedServer { Answers = { ["c13.0"] = new SCGetFriendData(), ["c16.0"] = new SCGetAllMails() } };
        if (status is { } code)
        {
            server.Answers["c13.6"] = new SCBuyFriendProduct { Status = code };
            server.Answers["c13.10"] = new SCUpdateGiftList { Status = code };
            server.Answers["c16.2"] = new SCMarkReadMail { StatusCode = code };
        }
        SocketClient.SetActiveSession(server);
        // The player tries again.
        for (int tries = 1; tries <= 2; tries++)
        {
            Trade.Buy(product, _ => answers++);
            Mail.Claim(mail, _ => answers++, _ => answers++);
            Trade.ClaimGifts(() => answers++);
            // Each try has to end all three callbacks, so the count stands at 3 after the first
            // and 6 after the second.
            Until(() => answers == 3 * tries);
        }
        Assert.Equal((energy, coins), (Player.GetEnergy(), Player.GetCoin()));

        // Now the server recovers and tells what it really did. If done, the mail is read, the
        // points are spent, the product counts as bought and the gifts are gone; if not, all is as
        // before the tries.
        mail.Status = isDone;
        server.Answers["c16.0"] = new SCGetAllMails { Data = new() { SystemMails = [mail] } };
        server.Answers["c13.0"] = new SCGetFriendData
        {
            FriendData = new()
            {
                FriendPoint = isDone ? 0 : product.Price.Amount,
                ShopFriendData = new() { ProductBoughtInWeek = isDone ? new() { [product.ID] = 1 } : [] },
                Gifts = isDone ? [] : gifts,
            },
        };
        // Two looks again, so that a grant repeated with each refresh would show in the sums.
        for (int looks = 0; looks < 2; looks++)
        {
            Refresh(Trade.Refresh);
            Refresh(Mail.Refresh);
        }
        // What was done is granted once despite two tries, and what was not done changes nothing.
        Assert.Equal(isDone ? (energy + product.Product.Amount, coins + 500 + 100) : (energy, coins), (Player.GetEnergy(), Player.GetCoin()));
    }

    /// <summary>Nothing else leads the player back to a mail that counts as read.</summary>
    [Fact]
    public void What_the_server_did_without_an_answer_comes_as_soon_as_home_opens()
    {
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        int coins = Player.GetCoin(), answers = 0;
        Server.Faults.IsMute = true;
        Mail.Claim(mail, _ => answers++, _ => answers++);
        Trade.ClaimGifts(() => answers++);
        Until(() => answers == 2);
        Server.Faults.IsMute = false;
        // As after a start, nothing is known of friends and mail.
        Signals.Fire<PlayerReplacedSignal>();
        OpenHome();
        // The test calls no Refresh of its own here. Opening home has to ask for both friends and
        // mail, or one of the two sums would be missing.
        Until(() => Player.GetCoin() == coins + 500 + 100);
    }

    /// <summary>Else they would be lost with a program that is killed right after the tap.</summary>
    [Fact]
    public void The_server_hears_of_a_claim_only_after_the_disk()
    {
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        var products = Game.Get<FriendShopBlueprint>();
        // The proxy that Create returns is both an ILocalDataServices and a SlowDisk, which is why
        // the cast below works. Store has to be set before anyone uses it, since calls are passed
        // on to it.
        var store = DispatchProxy.Create<ILocalDataServices, SlowDisk>();
        var disk = (SlowDisk)store;
        disk.Store = Game.Get<ILocalDataServices>();
        int answers = 0;
        // These objects are built on the slow store instead of being taken from the game, whose
        // own would write to the real one.
        new MailGifts(Network, Player, store).Claim(mail, _ => answers++, _ => answers++);
        var trade = new FriendTrade(Network, Player, products, store);
        trade.ClaimGifts(() => answers++);
        trade.Buy(products[0], _ => answers++);
        Game.World.Loop.Frames(30);
        // What the game has sent leaves without a frame.
        Thread.Sleep(200);
        Assert.DoesNotContain(Server.Realm.Received, static name => name is "c16.2" or "c13.10" or "c13.6");
        // From here on the disk counts as written, and all three requests must go out and be
        // answered.
        disk.Written.SetResult();
        Until(() => answers == 3);
    }

    /// <summary>
    /// Its copy of the player would win at the next start, and hold the gift, while the disk still knows of an open claim and grants it
    /// again.
    /// </summary>
    [Theory]
    [InlineData("mail", 500)]
    [InlineData("gifts", 100)]
    public void The_server_hears_of_a_gift_only_after_the_disk(string what, int amount)
    {
        OpenHome();
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        // Looks the copy up anew with each call, so a copy that has been replaced on the server is
        // seen as well.
        int CountThere() => (int)Server.Realm.Players[0].Copy.Record!["d"]!["r1"]!["g"]!;
        // Both sides must agree before the claim. Otherwise a difference found later could come
        // from an older change and not from the gift.
        Until(() => Server.Realm.Players[0].Copy.Base is not null && CountThere() == Player.GetCoin());
        int coins = Player.GetCoin();
        if (what == "mail") Mail.Claim(mail, _ => { }, _ => { });
        else Trade.ClaimGifts(() => { });
        Until(() => Player.GetCoin() == coins + amount);
        // On a busy machine the disk may have it before the frame ends, and the server at once.
        bool isWritten = Game.Get<ILocalDataServices>().WhenWritten().IsCompleted;
        // What the game has sent leaves without a frame.
        Thread.Sleep(200);
        if (!isWritten) Assert.Equal(coins, CountThere());
        Until(() => CountThere() == coins + amount);
        // Once the server knows of the gift, the disk must hold it too, so a program killed now
        // would start with the same coins.
        using var stored = ReadWhatIsStored();
        Assert.Equal(coins + amount, stored.Load<UserRecord>(LocalLoadData.UserKey).Data.Resource.Gold);
    }

    /// <summary>Its copy would win over a disk that has neither, if the program is killed in between.</summary>
    [Fact]
    public void The_server_hears_of_a_price_together_with_what_it_pays_for()
    {
        OpenHome();
        var copy = Server.Realm.Players[0].Copy;
        Until(() => copy.Base is not null && Network.IsInStep);
        // The first thing after a login leaves with the whole copy, and that later.
        Player.AddCoin(1, "test");
        int CountThere() => (int)copy.Record!["d"]!["r1"]!["g"]!;
        Until(() => CountThere() == Player.GetCoin());
        int coins = Player.GetCoin(), vehicles = Player.GetVehicles().Count, heardEarly = 0;
        // All of this runs within one frame. The pause after the payment gives a price that was
        // sent on its own time to arrive: heardEarly is then 1, and 0 if it was held back.
        Game.World.Queue.Post(() =>
        {
            Player.MinusResources(new ResourceRecord(ResourceType.Coin, 0, 1), "test");
            Thread.Sleep(200);
            heardEarly = coins - CountThere();
            Player.AddCash(5, "test");
            Player.AddVehicleToInventory(3, 0, "test");
        });
        Game.World.Loop.Frames(1);
        // Without another frame only what has left by now arrives.
        SpinWait.SpinUntil(() => copy.Record!["d"]!["i"]!["v"]!.AsArray().Count > vehicles, 60_000);
        Assert.Equal((0, coins - 1, vehicles + 1), (heardEarly, CountThere(), copy.Record!["d"]!["i"]!["v"]!.AsArray().Count));
    }

    [Fact]
    public void Gifts_of_friends_are_stored_at_once()
    {
        Refresh(Trade.Refresh);
        int coins = Player.GetCoin();
        bool hasEnded = false;
        Trade.ClaimGifts(() => hasEnded = true);
        Until(() => hasEnded);
        // Nothing but the callback is waited for, so the coins must be on the disk by the time the
        // claim reports its end.
        using var stored = ReadWhatIsStored();
        Assert.Equal((coins + 100, coins + 100), (Player.GetCoin(), stored.Load<UserRecord>(LocalLoadData.UserKey).Data.Resource.Gold));
    }

    /// <summary>The game tells the server how many points to pay.</summary>
    [Fact]
    public void Gifts_that_are_claimed_again_before_the_answer_are_paid_once()
    {
        Refresh(Trade.Refresh);
        int coins = Player.GetCoin(), answers = 0;
        for (int tap = 0; tap < 2; tap++) Trade.ClaimGifts(() => answers++);
        Until(() => answers == 2);
        // Both taps get their callback, but only one c13.10 may leave, and the 100 coins come
        // once.
        Assert.Equal((coins + 100, 1), (Player.GetCoin(), Server.Realm.Received.Count(static name => name == "c13.10")));
    }

    [Fact]
    public void Gifts_whose_answer_got_lost_are_not_claimed_again()
    {
        var mail = FetchMail();
        Refresh(Trade.Refresh);
        int coins = Player.GetCoin(), answers = 0;
        // The first round gets no answer and the second does. Each has two callbacks, so the
        // totals to wait for are 2 and 4.
        foreach (bool isMute in (ReadOnlySpan<bool>)[true, false])
        {
            Server.Faults.IsMute = isMute;
            Trade.ClaimGifts(() => answers++);
            Mail.Claim(mail, _ => answers++, _ => answers++);
            int all = isMute ? 2 : 4;
            Until(() => answers == all);
        }
        // Two messages over both rounds mean one claim of friends' gifts and one of the mail: the
        // second round settles them without sending either again.
        Assert.Equal((coins + 500 + 100, 2), (Player.GetCoin(), Server.Realm.Received.Count(static name => name is "c13.10" or "c16.2")));
    }

    [Fact]
    public void Gifts_whose_answer_got_lost_are_not_forgotten_for_another_that_came_since()
    {
        Refresh(Trade.Refresh);
        int coins = Player.GetCoin();
        bool hasEnded = false;
        Server.Faults.IsMute = true;
        Trade.ClaimGifts(() => hasEnded = true);
        Until(() => hasEnded);
        Server.Faults.IsMute = false;
        // The player sends this gift to himself, so it is in the list by the next refresh, where
        // the claimed one is already gone.
        var gift = new NetworkFriendGift { Type = (int)ResourceType.Coin, Amount = 70 };
        Network.SendMessage(new CSSendGiftToFriend([new() { CodePlayer = Server.Realm.Players[0].Code, Gift = gift }]));
        Refresh(Trade.Refresh);
        // The lost 100 are granted, while the new gift of 70 stays in the list unclaimed and is
        // not in the sum.
        Assert.Equal((coins + 100, 1), (Player.GetCoin(), Network.CachedFriendData!.Gifts!.Count));
    }

    [Fact]
    public void What_only_the_newer_game_of_a_friend_knows_does_not_get_into_the_garage()
    {
        var drone = new NetworkFriendGift { Type = (int)ResourceType.Drone, ItemID = 9999, Amount = 1 };
        Network.SendMessage(new CSSendGiftToFriend([new() { CodePlayer = Server.Realm.Players[0].Code, Gift = drone }]));
        Refresh(Trade.Refresh);
        // Makes sure that the drone has arrived. Without this, the empty garage below would prove
        // nothing.
        Assert.Contains(Network.CachedFriendData!.Gifts!, static gift => gift.ItemID == 9999);
        int coins = Player.GetCoin();
        bool hasEnded = false;
        Trade.ClaimGifts(() => hasEnded = true);
        Until(() => hasEnded);
        Assert.Equal((coins + 100, 0), (Player.GetCoin(), Player.GetDrones().Count));
    }

    [Fact]
    public void A_mission_waits_for_the_server_three_seconds_at_most_and_is_played()
    {
        var tickets = new MissionTickets(Player, new ServerSettings { Address = Server.Address }, Network, Signals, Game.Get<IScreenManager>());
        Server.Faults.IsMute = true;
        // Stays 0 until the callback runs, which is what the wait below looks for. The limit of
        // 3.5 leaves half a second for frames on top of the three.
        float start = Game.World.Time.RealNow, waited = 0;
        tickets.Refresh(() => waited = Game.World.Time.RealNow - start);
        Until(() => waited > 0);
        Assert.InRange(waited, 0, 3.5f);
    }

    [Fact]
    public void A_screen_that_has_closed_hears_no_late_answer()
    {
        var requests = new ServerRequests(Network);
        var sign = UIRect.Make("Sign");
        requests.Begin(sign);
        int answers = 0;
        Assert.True(requests.Ask<SCGetLeaderBoard>(new CSGetLeaderBoard(0), _ => answers++, () => answers++));
        Assert.True(sign.Object.IsActive);
        // A second question is refused while the first is open, so its callback must not run
        // either.
        Assert.False(requests.Ask<SCGetLeaderBoard>(new CSGetLeaderBoard(1), _ => answers++));
        requests.End();
        Assert.False(sign.Object.IsActive);
        bool isLater = false;
        requests.Begin(sign);
        // Asked after the first question and on the same line, this one serves as a mark: when its
        // answer is in, the late one has had its chance to be heard.
        requests.Ask<SCGetFriendData>(new CSGetFriendData(), _ => isLater = true);
        Until(() => isLater);
        Assert.Equal(0, answers);
    }

    /// <summary>The line drops, and meanwhile the same player earns a lot on another device.</summary>
    void PlayElsewhere()
    {
        OpenHome();
        SceneDirector.SetCurrentScene(SceneNames.Home);
        var known = Server.Realm.Players[0];
        // The server must know all of this device's doings before the line drops. Otherwise the
        // game would have changes of its own, and a test that expects a plain takeover would meet
        // the question which copy to keep.
        Until(() => KnowsAll(known.Copy));
        Server.Drop();
        Until(() => !Network.IsLoggedIn);
        // The copy is changed only after the game has noticed the loss, so that nothing it still
        // sends can overwrite the 9000.
        known.Copy.Record!["d"]!["r1"]!["g"] = 9000;
        known.Copy.Record["o"]!["s"] = known.Copy.Sequence += Elsewhere;
    }

    /// <summary>As the next run of the game finds it.</summary>
    LocalDataServices ReadWhatIsStored()
    {
        Game.Get<ILocalDataServices>().KeepBackup();
        return ReadStored("game_state");
    }

    /// <summary>
    /// Copies the named state and its key to a folder of their own and loads them there under the
    /// usual name, so a backup can be read like the main state. File.Copy does not overwrite, so
    /// this works once per game folder.
    /// </summary>
    LocalDataServices ReadStored(string state)
    {
        var now = Game.World.Folder;
        var next = new PlayerFolder(now["next"]);
        File.Copy(now[state], next["game_state"]);
        File.Copy(now["store.key"], next["store.key"]);
        var store = new LocalDataServices(next);
        store.Init();
        return store;
    }

    /// <summary>
    /// The refresh comes first because the mail is looked up in what the game has received, and the
    /// test server is expected to have one called welcome.
    /// </summary>
    NetworkMailData FetchMail()
    {
        Refresh(Mail.Refresh);
        return Network.FindMailByID("welcome")!;
    }

    /// <summary>Nothing has arrived there yet.</summary>
    public class SlowDisk : DispatchProxy
    {
        public ILocalDataServices Store { get; set; } = null!;

        /// <summary>
        /// Stays open until the test completes it, and with it everything that waits for the disk.
        /// </summary>
        public TaskCompletionSource Written { get; } = new();

        /// <summary>
        /// Only the question whether all is written gets the held-back task. Other calls go to the
        /// real store, so loading and saving work as usual.
        /// </summary>
        protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
            method!.Name == nameof(ILocalDataServices.WhenWritten) ? Written.Task : method.Invoke(Store, arguments);
    }
}
