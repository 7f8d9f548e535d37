/*
 * Plays through the garage as a user would: it opens a panel from the card of the car, chooses
 * items and compares the card, the list and the data of the player. Open is the way in; it goes to
 * the garage first if that is not there yet, clicks a button and waits for the panel. Choices are
 * mostly made by firing ChooseEquipmentSignal with the map ID of an item instead of clicking its
 * cell. Items have to be in the inventory before the panel opens, since the lists are read right
 * after.
 */
namespace Drellix.Game.Tests.UI.Garage;

/// <summary>Lists of the garage, their cells, and the cards that describe what is chosen in them.</summary>
public sealed class CardTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    /// <summary>
    /// Looked up anew at each use, because the panel exists only once the garage has been opened.
    /// </summary>
    GaragePanelView View => Game.World.Scenes.FindFirst<GaragePanelView>()!;

    [Fact]
    public void A_drone_is_compared_with_the_fitted_one()
    {
        int weak = Player.AddDroneToInventory(0, 0, "test"), strong = Player.AddDroneToInventory(0, 9, "test");
        Player.SetDroneMapIDAtSlot(weak, 0);
        Open<DronePanelPresenter>(card => card.DroneBtn.Button);
        // The ratio is cut to whole percent before 100 is taken off: a drone with 1.576 times the
        // damage gives 157, so the badge reads +57%.
        int gain = (int)(Player.GetDroneDPS(strong) / Player.GetDroneDPS(weak) * 100) - 100;
        Assert.Equal(($"+{gain}%", ""), (BadgeOf(strong), BadgeOf(weak)));

        Player.SetDroneMapIDAtSlot(strong, 0);
        Assert.StartsWith("-", BadgeOf(weak), StringComparison.Ordinal);
        // With the slot empty there is nothing to compare with, so the badge has to vanish instead
        // of dividing by a missing drone.
        Player.SetEmptyDroneMapIDAtSlot(0, true);
        Assert.Equal("", BadgeOf(weak));
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_panel_begins_with_its_first_item_which_stays_new_until_it_is_used()
    {
        int drone = Player.AddDroneToInventory(0, 0, "test");
        var panel = Open<DronePanelPresenter>(card => card.DroneBtn.Button);
        Assert.Equal((drone, true), (panel.View.ItemInfo.CurrentID, Player.GetDroneItemByMapID(drone)!.IsNew));
        // Being shown on the card leaves the item new; fitting it is what clears the mark.
        panel.GetFitButton(drone)!.Click();
        Assert.Equal((drone, false), (Player.GetDroneMapIDAtSlot(0), Player.GetDroneItemByMapID(drone)!.IsNew));
    }

    [Fact]
    public void The_way_back_from_the_options_leads_to_their_drone()
    {
        int fitted = Player.AddDroneToInventory(0, 0, "test"), other = Player.AddDroneToInventory(1, 0, "test");
        Player.SetDroneMapIDAtSlot(fitted, 0);
        var panel = Open<DronePanelPresenter>(card => card.DroneBtn.Button);
        // Chooses the drone that is not fitted, as the fitted one would also be shown by a panel
        // that had merely started afresh.
        Signals.Fire(new ChooseEquipmentSignal { mapID = other });
        panel.View.EnhanceBtn.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<EnhanceEquipmentPanelPresenter>());
        Screens.CloseCurrentScreen();
        Game.RunUntil(() => Screens.PresenterIsShowing<DronePanelPresenter>());
        Assert.Equal((other, other), (panel.View.ItemInfo.CurrentID, panel.View.ItemScrollView.ChosenID));

        Screens.CloseCurrentScreen();
        // A real new visit does start afresh, with the fitted drone. Only the way back from the
        // options keeps the choice.
        Assert.Equal(fitted, Open<DronePanelPresenter>(card => card.DroneBtn.Button).View.ItemInfo.CurrentID);
    }

    [Fact]
    public void The_card_and_the_options_give_a_drone_the_same_damage()
    {
        Player.AddDroneToInventory(3, 20, "test");
        var panel = Open<DronePanelPresenter>(card => card.DroneBtn.Button);
        string card = panel.View.ItemInfo.Transform.FindDeep("dpsTMP")!.Object.Get<Label>()!.Text;
        panel.View.EnhanceBtn.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<EnhanceEquipmentPanelPresenter>());
        var options = Screens.GetPresenterByType<EnhanceEquipmentPanelPresenter>()!.View.EquipmentChangeOption;
        // Compares the written texts, so rounding and format must agree as well as the number.
        Assert.Equal(options.Transform.FindDeep("dps")!.Object.Get<Label>()!.Text, card);
    }

    [Fact]
    public void A_skill_marks_its_shares_as_the_language_writes_them()
    {
        int mod = Player.AddModToInventory(0, 0, "test");
        Open<WeaponModPresenter>(card => card.ModBtn.Button);
        Assert.Equal(("40.0%", "40,0 %", "%40,0"), (MarkedIn("en"), MarkedIn("de"), MarkedIn("tr")));

        string MarkedIn(string language)
        {
            Game.World.Texts.Language = language;
            // Choosing the item again makes the card write its text in the language just set.
            Signals.Fire(new ChooseEquipmentSignal { mapID = mod });
            string skill = Game.World.Scenes.FindFirst<WMCellView>()!.Object.Get<Label>()!.Text;
            // Takes what stands between the first pair of colour tags. A text without the tag has
            // no second part, and the test then fails with an index error.
            return skill.Split("<color=good>")[1].Split("</color>")[0];
        }
    }

    [Fact]
    public void The_way_to_the_shop_leaves_no_panel_above_it()
    {
        Player.AddDroneToInventory(0, 0, "test");
        Open<DronePanelPresenter>(card => card.DroneBtn.Button).View.EnhanceBtn.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<EnhanceEquipmentPanelPresenter>());
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Game.World.Loop.Frames(10);
        Assert.Equal("HomeScreenPresenter", Screens.CurrentScreen?.GetType().Name);
    }

    [Fact]
    public void The_chosen_slot_stays_while_the_list_makes_new_cells()
    {
        OpenGarage();
        Player.UnlockSlot(1);
        View.Slots.Buttons[1].Button.Click();
        // Scrolls far down and back so that the cells are made anew; none of them may reset the
        // slot chosen before.
        View.CarScrollView.MoveScrollViewToItem(99);
        Game.World.Loop.Frames(5);
        View.CarScrollView.MoveScrollViewToItem(0);
        Game.World.Loop.Frames(5);
        Assert.Equal(1, BaseItem.CurrentSlot);
    }

    [Fact]
    public void An_item_is_found_in_the_row_of_its_list()
    {
        int[] items = [.. Enumerable.Range(0, 10).Select(_ => Player.AddAttachmentToInventory(0, 0, "test"))];
        OpenGarage();
        // The index is that of a row, not of an item: the tenth vehicle stands in row 2, as with
        // four to a row, where 9 / 4 = 2.
        Assert.Equal(2, View.CarScrollView.GetIndexWithMapID(((ItemData)View.CarScrollView.Data[9]).MapID));
        var panel = Open<AttachmentPanelPresenter>(card => card.AttachmentBtn.Button);
        // The attachment added last comes first, in row 0, and the one added first has moved down
        // to row 1.
        Assert.Equal((0, 1), (panel.View.ItemScrollView.GetIndexWithMapID(items[^1]), panel.View.ItemScrollView.GetIndexWithMapID(items[0])));
    }

    [Fact]
    public void A_long_rack_begins_with_its_first_attachment_and_shows_what_is_fitted()
    {
        const int LargeArmour = 18, LargePlating = 19, Charge = 2, Scope = 3;
        while (Player.GetCapacityAtSlot(0) < 9) Player.UpgradeVehicleByMapID(0);
        int[] items = [.. new[] { LargeArmour, LargePlating, Charge, Scope }.Select(id => Player.AddAttachmentToInventory(id, 0, "test"))];
        // Three of the four are fitted; the last one is kept for the button below.
        foreach (int item in items[..3]) Player.AddAttachmentMapIDAtSlot(item, 0);
        var panel = Open<AttachmentPanelPresenter>(card => card.AttachmentBtn.Button);
        Assert.Equal(items[0], InRack()[0]);

        Signals.Fire(new ChooseEquipmentSignal { mapID = items[3] });
        panel.View.AttachmentEquipBtn.Click();
        Assert.Contains(items[3], InRack());
        Signals.Fire(new ChooseEquipmentSignal { mapID = items[0] });
        Game.World.Loop.Frames(30);
        // Choosing the first attachment again has to scroll the rack back to its beginning, after
        // the new one had drawn it away.
        Assert.Equal(items[0], InRack()[0]);

        // Cells are sorted by row because their order in the hierarchy need not be the order on
        // the screen. A place without an item gives -1.
        int[] InRack() => [.. panel.View.ItemInfo.Object.GetAllBelow<AttachmentItemInSlot>()
            .OrderBy(static place => place.RowIndex).Select(static place => place.Data?.MapID ?? -1)];
    }

    [Fact]
    public void A_rack_marks_the_chosen_attachment_however_it_was_scrolled()
    {
        const int LargeArmour = 18;
        while (Player.GetCapacityAtSlot(0) < 9) Player.UpgradeVehicleByMapID(0);
        foreach (int id in (int[])[LargeArmour, 0, 1, 2, 3, 4, 5]) Player.AddAttachmentMapIDAtSlot(Player.AddAttachmentToInventory(id, 0, "test"), 0);
        var rack = Open<AttachmentPanelPresenter>(card => card.AttachmentBtn.Button).View.ItemInfo.Object.GetBelow<AttachmentScrollView>()!;
        // Jumps in both directions, some to 99, past the end of seven attachments, so that cells
        // change their contents in many orders. After each jump the filled cells are chosen one by
        // one and must show the mark.
        foreach (int place in (int[])[99, 0, 99, 5, 0, 5, 99, 3, 0, 6, 2, 99])
        {
            rack.MoveScrollViewToItem(place);
            foreach (var cell in rack.Object.GetAllBelow<AttachmentItemInSlot>().Where(static cell => cell.Data is not null))
            {
                rack.Data.Choose(cell.Data!.MapID);
                Assert.True(cell.Object.GetBelow<Button>()!.Chosen);
            }
        }
    }

    [Fact]
    public void The_attachment_on_the_card_stays_marked_when_the_list_is_sorted()
    {
        int item = Player.AddAttachmentToInventory(0, 0, "test");
        Player.AddAttachmentToInventory(18, 0, "test");
        var panel = Open<AttachmentPanelPresenter>(card => card.AttachmentBtn.Button);
        Signals.Fire(new ChooseEquipmentSignal { mapID = item });
        panel.View.SortBtn.Click();
        // The card and the list each keep an ID of their own, and sorting may change neither.
        Assert.Equal((item, item), (panel.View.ItemInfo.CurrentID, panel.View.ItemScrollView.ChosenID));
    }

    [Fact]
    public void A_vehicle_that_comes_with_a_level_says_so()
    {
        OpenGarage();
        // A price below zero stands for a vehicle that cash does not buy.
        int wanted = View.CarScrollView.Data.Cast<ItemData>().First(data => Game.Get<PlayerVehicleBlueprint>()[data.id].Price.Amount < 0).id;
        // The cell can be fetched only while its row is in view, so the list is scrolled there
        // first.
        View.CarScrollView.MoveScrollViewToMapID(wanted);
        Game.World.Loop.Frames(3);
        var cell = View.CarScrollView.GetItemWithMapID(wanted)!;
        cell.GetSelectButton.Click();
        // The button looks switched off but still takes the click, which brings up a message and
        // adds no vehicle.
        Assert.True(cell.GetDropdownButton.IsOff);
        cell.GetDropdownButton.Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<ToastCWPresenter>());
        Assert.False(Player.IsVehicleInInventory(wanted));
    }

    /// <summary>What the badge says; empty while it is hidden.</summary>
    string BadgeOf(int drone)
    {
        // The badge belongs to the card of the chosen drone, so asking for it also changes the
        // choice.
        Signals.Fire(new ChooseEquipmentSignal { mapID = drone });
        var badge = Game.World.Scenes.FindFirst<DroneInfo>()!.Transform.FindDeep("powerIcon")!;
        return badge.Object.IsActive ? badge.FindDeep("powerTMP")!.Object.Get<Label>()!.Text : "";
    }

    void OpenGarage()
    {
        OpenHome();
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Garage });
        Game.World.Loop.Frames(20);
    }

    T Open<T>(Func<CarInfo, Button> way) where T : class, IScreenPresenter
    {
        // A second call within a test finds the garage standing and skips the way home.
        if (!Game.World.Scenes.FindAll<GaragePanelView>().Any()) OpenGarage();
        way(View.CarInfo).Click();
        Game.RunUntil(() => Screens.PresenterIsShowing<T>());
        Game.World.Loop.Frames(5);
        return Screens.GetPresenterByType<T>()!;
    }
}
