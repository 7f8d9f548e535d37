/*
 * Links a player to an outside account and unlinks him, then signs in with that account from a
 * second device. An environment variable names the trial account, and without it the link button
 * stays hidden. The tests drive the binding popup as a player would and wait on the test server's
 * copy of the player before they compare.
 */
namespace Drellix.Game.Tests.UI.Social;

public sealed class LinkTests : TownRun
{
    const string Setting = "DRELLIX_TRIAL_ACCOUNT";

    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void Only_an_account_that_is_set_up_can_be_linked_and_unlinked()
    {
        // Null removes the variable from the process, so no account is set up whatever was there
        // before.
        Environment.SetEnvironmentVariable(Setting, null);
        OpenHome();
        var view = Open();
        Assert.False(view.GoogleBindingBtn.Object.IsActive);
        view.CloseBtn.Click();
        Environment.SetEnvironmentVariable(Setting, "anna");
        // The view from the first opening is used on below, so the popup must show the same view
        // again.
        Assert.True(Open().GoogleBindingBtn.Object.IsActive);
        view.GoogleBindingBtn.Click();
        Until(() => Player.IsBinding(AuthThirdPartyType.GooglePlayService));
        Until(() => view.UnBindInfo.Object.IsActive);
        view.UnBindBtn.Click();
        Until(() => !Player.IsBindingAny());
        Assert.True(view.BindingInfo.Object.IsActive);
    }

    /// <summary>The server goes on as him at once. What is done here before its answer has come would else be done to him.</summary>
    /// <param name="delay">Milliseconds; the longer one is too long for any answer.</param>
    /// <param name="question">By which the game learns who plays.</param>
    [Theory]
    [InlineData(0, "c0.3")]
    [InlineData(9000, "c1.1")]
    public void Who_signs_in_on_a_new_device_is_there_as_he_was_however_slow_the_line(int delay, string question)
    {
        Environment.SetEnvironmentVariable(Setting, "anna");
        OpenHome();
        Player.AddCoin(70_000, "test");
        var first = Open();
        first.GoogleBindingBtn.Click();
        // The server's copy must hold the coins before the device changes, or there would be
        // nothing to come back to.
        Until(() => Player.IsBindingAny() && KnowsAll(Server.Realm.Players[0].Copy));
        first.CloseBtn.Click();
        int coins = Player.GetCoin();
        BeginOnNewDevice();

        Open().GoogleBindingBtn.Click();
        Until(() => Screens.PresenterIsShowing<CWWithDescriptionPresenter>());
        // Set before the tap on yes, so that this answer is the slow one.
        Server.Faults.Delay = delay;
        Screens.GetPresenterByType<CWWithDescriptionPresenter>()!.View.BtnYes!.Click();
        Until(() => Server.Realm.Received.Contains(question));
        // This coin falls between question and answer. It must vanish, since the final count
        // equals the one noted before the device changed.
        Player.AddCoin(1, "test");
        Server.Faults.Delay = 0;
        Until(() => KnowsAll(Server.Realm.Players[0].Copy));
        Assert.Equal((coins, true), (Player.GetCoin(), Player.IsBindingAny()));
    }

    /// <summary>
    /// Wipes the local data and reconnects under another device ID, which makes the server keep a
    /// second player. It returns once that player is stored too.
    /// </summary>
    void BeginOnNewDevice()
    {
        Player.HardResetData();
        Game.Get<UserRecord>().AuthInfo.DeviceID = "new";
        DropLine();
        Until(() => Network.Connected);
        Network.LeaveStart();
        Until(() => Server.Realm.Players.Length == 2 && KnowsAll(Server.Realm.Players[1].Copy));
    }

    BindingThirdPartyView Open()
    {
        // A popup that is still closing would pass for the new one, so it must be gone first.
        Until(() => !Screens.PresenterIsShowing<BindingThirdPartyPresenter>());
        Screens.OpenScreen<BindingThirdPartyPresenter>();
        Until(() => Screens.PresenterIsShowing<BindingThirdPartyPresenter>());
        return Screens.GetPresenterByType<BindingThirdPartyPresenter>()!.View;
    }
}
