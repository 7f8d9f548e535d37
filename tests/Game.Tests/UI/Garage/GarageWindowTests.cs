/*
 * Opens the windows that the garage uses for questions and notices, and checks that each answer
 * counts once and only when it was meant. `Open` shows a window with its model and waits for its
 * presenter; `Tap` finds a button by name below a component and clicks it, and both then run a few
 * frames. Two tests of option locks share `OpenLocks`, which prepares a drone's option before the
 * panel reads it, and `TapRow`, which finds that option by its displayed name. Results are read
 * from callbacks, the player's belongings or the labels on show.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>The questions of the garage, answered as a player does.</summary>
public sealed class GarageWindowTests : HomeRun
{
    const string Where = "test";

    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// With null no button is pressed and the window is simply closed, which has to count as a no.
    /// </summary>
    [Theory]
    [InlineData("btnYes", true)]
    [InlineData("btnNo", false)]
    [InlineData(null, false)]
    public void The_offer_of_a_slot_gets_one_answer_however_it_closes(string? button, bool answer)
    {
        OpenHome();
        var answers = new List<bool>();
        var window = Open<UnlockSlotPresenter, UnlockCWModel>(new UnlockCWModel { title = "?", price = "5", callback = answers.Add }).View;
        if (button is null) Screens.CloseCurrentScreen();
        else Tap(window, button);
        // Closing once more after the answer must not call the callback a second time, hence the
        // list and not a single value.
        Screens.CloseCurrentScreen();
        Assert.Equal([answer], answers);
    }

    [Fact]
    public void A_window_shows_nothing_of_its_last_opening()
    {
        OpenHome();
        // Fills the window first, so that the empty model opened next would reveal any text or
        // icon left over.
        var full = new LimitBreakModel { title = "?", level = 4, rank = 1, name = "Popper", icon = "drone", bg = "frame1" };
        var view = Open<LimitBreakSuccessCWPresenter, LimitBreakModel>(full).View;
        Screens.CloseCurrentScreen();
        Open<LimitBreakSuccessCWPresenter, LimitBreakModel>(new LimitBreakModel());
        Assert.Equal(("", null), (view.NameTMP.Text, view.IconImg.Icon));
    }

    [Fact]
    public void Attachments_are_filtered_only_by_a_choice()
    {
        OpenHome();
        int answers = 0;
        var window = Open<FilterCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { callback = _ => answers++ }).View;
        // Confirming without having picked a filter must not call back and leaves the filter on
        // all perks.
        Tap(window, "btnYes");
        Assert.Equal((0, CachedAttachmentFilter.AllPerks), (answers, CachedAttachmentFilter.Current.PerkType));

        // The buttons stand one place behind the perk values, so the perk with value n has button
        // n + 1.
        window.ButtonFilters[(int)PerkStatType.DefPercent + 1].Button.Click();
        Tap(window, "btnYes");
        Assert.Equal((1, (int)PerkStatType.DefPercent), (answers, CachedAttachmentFilter.Current.PerkType));
    }

    [Fact]
    public void A_saved_lock_is_given_up_for_free_but_never_by_mistake()
    {
        OpenHome();
        // The lock is set before the panel opens, as if it had been stored earlier. A tap on its
        // row then asks first: no keeps it, yes gives it up.
        var (panel, option) = OpenLocks(static option => option.Locked = true);
        TapRow(panel, option.ID);
        Tap(Screens.GetPresenterByType<ToastCWPresenter>()!.View, "btnNo");
        Assert.True(option.Locked);
        TapRow(panel, option.ID);
        Tap(Screens.GetPresenterByType<ToastCWPresenter>()!.View, "btnYes");
        Assert.False(option.Locked);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_lock_on_an_option_that_sleeps_is_not_sold()
    {
        OpenHome();
        Player.AddResourceWithType(ResourceType.OptionLockPart, 0, 5, 0, Where);
        // The option is owned but not available. Even after the lock is confirmed and the question
        // answered with yes, all 5 parts must remain.
        var (panel, option) = OpenLocks(static option => option.Available = false);
        TapRow(panel, option.ID);
        Tap(panel, "confirmLockBtn");
        Tap(Screens.GetPresenterByType<ToastCWPresenter>()!.View, "btnYes");
        Assert.Equal(5, Player.GetResourceWithType(ResourceType.OptionLockPart, 0));
    }

    [Fact]
    public void A_vehicle_is_paid_for_once_and_only_with_enough_money()
    {
        const int Vehicle = 3, Price = 40;
        OpenHome();
        // The game's own vehicles all come with levels of the campaign.
        var vehicles = Game.Get<PlayerVehicleBlueprint>();
        string table = Game.Get<SDataSet>().GetDataText(vehicles.GetType());
        // Swaps the price text in the vehicle table and loads the table again, so the vehicle
        // costs 40 cash. The text to replace is built from the loaded price, and every place where
        // it occurs is changed.
        vehicles.DeserializeFromCsv(table.Replace($"Coin:0:{vehicles[Vehicle].Price.Amount}", $"Cash:0:{Price}", StringComparison.Ordinal));
        Player.MinusCash(Player.GetCash(), Where);
        var window = Open<UnlockCWPresenter, UnlockVehicleCWModel>(new UnlockVehicleCWModel { vehicleID = Vehicle }).View;
        Tap(window, "btnYes");
        Assert.False(Player.IsVehicleInInventory(Vehicle));
        Assert.True(Screens.PresenterIsShowing<ShopGemPresenter>());

        // Closes the shop that the lack of money had opened, so that the same window can be
        // answered again.
        Screens.CloseCurrentScreen();
        // Enough for two purchases, so that a second charge would go through: 80 less one price
        // leaves 40, less two would leave 0.
        Player.AddCash(2 * Price, Where);
        for (int i = 0; i < 2; i++) Tap(window, "btnYes");
        Assert.True(Player.IsVehicleInInventory(Vehicle));
        Assert.Equal(Price, Player.GetCash());
        Assert.True(Screens.PresenterIsShowing<ReceiveVehiclePresenter>());
    }

    /// <summary>An attachment gives its damage to the gun alone.</summary>
    [Fact]
    public void The_damage_of_the_drone_is_shown_as_it_fights()
    {
        const int Charge = 26;
        Player.SetDroneMapIDAtSlot(Player.AddDroneToInventory(0, 20, Where), 0);
        OpenHome();
        // The shown text and the computed value are both taken before the attachment is fitted,
        // and neither may change afterwards.
        string before = DroneDamage();
        float fought = Game.Get<SquadStats>().CurrentDroneStats!.damage.Value;
        Player.AddAttachmentMapIDAtSlot(Player.AddAttachmentToInventory(Charge, 0, Where), 0);
        Assert.Equal((before, fought), (DroneDamage(), Game.Get<SquadStats>().CurrentDroneStats!.damage.Value));

        string DroneDamage()
        {
            // Opened anew for each reading, so that the text comes from the current stats, and
            // closed again to leave the screen as it was.
            var view = Open<InfoCarPresenter, InfoCarModel>(new InfoCarModel { vehicleID = VehicleConstants.JEEP }).View;
            string shown = view.DroneAtkInfo.Object.GetAllBelow<Label>()[^1].Text;
            Screens.CloseCurrentScreen();
            return shown;
        }
    }

    [Fact]
    public void Questions_hear_the_finger()
    {
        OpenHome();
        AssertTappable(Open<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = "?", hideButtons = false }).View);
        Screens.CloseCurrentScreen();
        AssertTappable(Open<LimitBreakCWPresenter, LimitBreakModel>(new LimitBreakModel { title = "?", hideButtons = false }).View);
        Screens.CloseCurrentScreen();
        AssertTappable(Open<UnlockSlotPresenter, UnlockCWModel>(new UnlockCWModel { title = "?" }).View);
    }

    void AssertTappable(ConfirmWindowBaseView view)
    {
        // Gives the window time to finish appearing before the middle of its button is probed.
        Game.World.Loop.Frames(30);
        var top = Game.World.UI.TopAt(view.BtnYes!.Rect.Centre);
        // The topmost element may be a child of the button, so the search goes upwards from it. If
        // nothing or something else lies there, the comparison fails.
        Assert.Same(view.BtnYes, top?.Object.GetAbove<Button>());
    }

    /// <summary>The locks of a new drone, and one of its options.</summary>
    /// <param name="prepare">That option, before the locks are shown.</param>
    (LockRollStatPanel Panel, RollStat Option) OpenLocks(Action<RollStat> prepare)
    {
        int drone = Player.AddDroneToInventory(3, 0, Where);
        // Drone 3 has to carry this option; otherwise nothing is found and `prepare` receives
        // null.
        var option = Player.GetDroneItemByMapID(drone)!.RollStats.Find(static stat => stat.ID == (int)PerkStatType.DefPenetrationPercent)!;
        prepare(option);
        var panel = Open<EnhanceEquipmentPanelPresenter, EnhanceModel>(new EnhanceModel { mapId = drone, itemType = ItemType.Drone })
            .View.Object.GetBelow<LockRollStatPanel>(withInactive: true)!;
        // The lock panel may still be inactive, which is why it is searched for with inactive
        // objects and told to read the options here.
        panel.RefreshLockOption();
        return (panel, option);
    }

    /// <summary>Rows stand in the order of the options; the critical rate follows the damage.</summary>
    void TapRow(LockRollStatPanel panel, int option)
    {
        // Rows carry no ID, so the option is found by its translated name. The first row whose
        // text contains that name is taken, which makes the order of the rows matter when one name
        // is part of another.
        string name = LocalizationManager.GetTranslation(Game.Get<IconRollStatSO>().GetNameWithID(option)!);
        var row = panel.Object.GetAllBelow<StatInfoView>().Find(view => NameOf(view).Contains(name, StringComparison.Ordinal))!;
        Tap(row, "button");

        static string NameOf(StatInfoView view) => view.Transform.FindDeep("textStatName")!.Object.Get<Label>()!.Text;
    }

    TPresenter Open<TPresenter, TModel>(TModel model) where TPresenter : class, IScreenPresenter, IScreenPresenter<TModel> where TModel : class
    {
        var presenter = Game.WaitFor(Screens.OpenScreen<TPresenter, TModel>(model))!;
        Game.World.Loop.Frames(3);
        return presenter;
    }

    void Tap(Component within, string button)
    {
        within.Transform.FindDeep(button)!.Object.Get<Button>()!.Click();
        Game.World.Loop.Frames(3);
    }
}
