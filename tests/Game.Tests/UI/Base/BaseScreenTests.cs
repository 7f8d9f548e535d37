/*
 * Opens the screens of the base, clicks their buttons and compares what they show with the records
 * behind them. A test starts with OpenBase, which fills the player's stores and staff before the
 * home scene opens, then opens a screen through Screens and lets Frames pass so that lists and
 * popups can settle. GetPresenterByType fetches the popups that a click has opened. Waiting times
 * are jumped with TimeUpdater.Skip, and an empty Game.Errors at the end of many tests shows that
 * nothing went wrong unnoticed.
 */
namespace Drellix.Game.Tests.UI.Base;

/// <summary>The screens of the base over the home scene, used as a player does, with a clock that jumps.</summary>
public sealed class BaseScreenTests : HomeRun
{
    const string Where = "test";

    IScreenManager Screens => Game.Get<IScreenManager>();

    BasementRecordManager Base => Game.Get<BasementRecordManager>();

    /// <summary>
    /// Buttons are clicked twice in a row, with no frame between, as an impatient player would. The
    /// second click must neither send out another party nor fetch the same one again.
    /// </summary>
    [Fact]
    public void People_are_sent_out_and_fetched_once()
    {
        OpenBase();
        var barrack = Game.WaitFor(Screens.OpenScreen<BarrackPresenter>())!;
        Frames(3);
        barrack.View.ConfirmBtn.Button.Click();
        Frames(20);
        barrack.View.DispatchBtn.Click();
        barrack.View.DispatchBtn.Click();
        Assert.Equal(0, Base.GetDeploymentCanDoLeft());
        Assert.Single(Base.GetBarrackRecord().GetListDeployment(), deployment => deployment.State == DeploymentState.PROCESSING);

        Game.Get<TimeUpdater>().Skip(TimeSpan.FromHours(10));
        // The jump alone changes no screen; the frames after it let the updater and the open view
        // take notice of the finished deployment.
        Frames(90);
        Assert.True(barrack.View.ReceiveAllBtn.Button.Interactable);
        int left = Base.GetBarrackRecord().GetListDeployment().Count;
        barrack.View.ReceiveAllBtn.Button.Click();
        barrack.View.ReceiveAllBtn.Button.Click();
        Frames(3);
        // One record fewer after two clicks, and the report below lists a single result, so the
        // reward was given once.
        Assert.Equal(left - 1, Base.GetBarrackRecord().GetListDeployment().Count);
        var report = Screens.GetPresenterByType<DeploymentReportPresenter>()!;
        Assert.Single(report.View.ReportList.Data.OfType<CompleteDeploymentData>());
        report.View.BtnYes!.Click();
        Frames(3);
        Assert.False(barrack.View.ReceiveAllBtn.Button.Interactable);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// Follows attachment 0 from payment to fetching. Two clicks on the craft button may take the
    /// metal only once, and after fetching the node returns to PENDING, so it can be built again.
    /// </summary>
    [Fact]
    public void A_thing_is_paid_once_built_in_its_time_and_fetched_once()
    {
        OpenBase();
        var lab = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment }))!;
        Frames(3);
        var map = lab.View.MapsCraftNodeView.Single(each => each.Object.IsActive);
        var row = Base.GetCraftBlueprintByID(ItemType.Attachment, 0);
        int metal = Player.GetResourceWithType(ResourceType.CommonMetal, 0);
        map.GetNodeWithID(0)!.SelfBtn.Click();
        Frames(3);
        var info = Screens.GetPresenterByType<InfoAttachmentCraftItemPresenter>()!;
        info.View.CraftBtn.Button.Click();
        info.View.CraftBtn.Button.Click();
        Assert.Equal(metal - row.RequireResources.Single(each => each.Type == ResourceType.CommonMetal).Amount,
            Player.GetResourceWithType(ResourceType.CommonMetal, 0));
        Assert.Equal(CraftItemState.CRAFTING, Base.GetCraftItemState(ItemType.Attachment, 0));

        // One second more than the building time, so that the end has surely passed.
        Game.Get<TimeUpdater>().Skip(TimeSpan.FromSeconds(row.TimeRequired + 1));
        Frames(90);
        // Finishing node 0 also opens node 6, which was waiting for it.
        Assert.Equal((CraftItemState.CRAFTED, CraftItemState.PENDING),
            (Base.GetCraftItemState(ItemType.Attachment, 0), Base.GetCraftItemState(ItemType.Attachment, 6)));
        int owned = Player.GetAttachments().Count;
        // The same button that opened the info popup before now fetches the thing, because its
        // state is CRAFTED.
        map.GetNodeWithID(0)!.SelfBtn.Click();
        Frames(3);
        Assert.Equal((owned + 1, CraftItemState.PENDING), (Player.GetAttachments().Count, Base.GetCraftItemState(ItemType.Attachment, 0)));
        var built = Screens.GetPresenterByType<CraftSuccessCWPresenter>()!;
        Assert.Equal(1, Assert.Single(built.View.CraftIconInfo.Object.GetAllBelow<Stars>()).Lit);
        Assert.Equal("", Game.Errors);
    }

    [Fact]
    public void A_locked_attachment_calls_the_one_before_it_by_the_name_on_its_card()
    {
        OpenBase();
        var lab = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment }))!;
        Frames(3);
        lab.View.MapsCraftNodeView.Single(each => each.Object.IsActive).GetNodeWithID(6)!.SelfBtn.Click();
        Frames(3);
        var info = Screens.GetPresenterByType<InfoAttachmentCraftItemPresenter>()!;
        // The lock text of node 6 has to hold the name shown on its own card, then a space and 1;
        // the "<" directly after it starts a markup tag, so 10 would not match.
        Assert.Contains($"{info.View.NameTMP.Text} 1<", info.View.LockTMP.Text);
    }

    [Fact]
    public void A_thing_that_was_looked_at_while_locked_calls_once_it_can_be_built()
    {
        OpenBase();
        // With the level requirement met, only the unfinished node 0 still locks node 6.
        Base.GetTechLabRecord().Level = Base.GetCraftBlueprintByID(ItemType.Attachment, 6).LevelReq;
        var lab = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Attachment }))!;
        var locked = lab.View.MapsCraftNodeView.Single(each => each.Object.IsActive).GetNodeWithID(6)!;
        // This look happens while the node is locked and must not use up the mark that it should
        // get once it can be built.
        locked.SelfBtn.Click();
        var first = Base.GetCraftBlueprintByID(ItemType.Attachment, 0);
        Base.SetStateToCraftItem(Base.GetCraftItemRecord(first).ID, CraftItemState.CRAFTED);
        // Changing the state of node 0 does not by itself reach the nodes after it; this call
        // passes it on, and the signal then redraws the open map.
        Base.UpdateOutgoingNodeRecords(first);
        Signals.Fire<RefreshCraftItemUI>();
        Assert.True(locked.Transform.FindDeep("notifyObject")!.Object.IsActive);
    }

    /// <summary>
    /// The level of the vehicle in the inventory must be the StartingLevel of its blueprint row,
    /// which is looked up by vehicle id.
    /// </summary>
    [Fact]
    public void A_vehicle_leaves_the_tech_lab_with_the_stars_that_it_showed_there()
    {
        var (built, vehicle) = ShowBuiltVehicle();
        built.Click();
        Assert.Equal(Game.Get<PlayerVehicleBlueprint>()[vehicle].StartingLevel, Player.GetVehicleItemByID(vehicle)!.Level);
    }

    [Fact]
    public void Who_has_got_a_vehicle_elsewhere_is_told_what_the_tech_lab_gives_in_its_place()
    {
        var (built, vehicle) = ShowBuiltVehicle();
        // The vehicle is added after the lab shows it as built, so fetching it meets one that the
        // player already owns and gives cash in its place.
        Player.AddVehicleToInventory(vehicle, 0, Where);
        int cash = Player.GetCash();
        built.Click();
        Game.RunUntil(() => Screens.CurrentScreen is { IsPopup: true });
        // The expected text is made from the cash that was really gained, so the toast is held to
        // the payment and not to a fixed number.
        string gained = UIServices.ToResourceText(new ResourceRecord(ResourceType.Cash, 0, Player.GetCash() - cash));
        Assert.Contains(gained, Assert.IsType<ToastCWPresenter>(Screens.CurrentScreen).View.TmpTitle!.Text);
    }

    /// <summary>The Mole leaves the lab at a level at which it gives four percent.</summary>
    [Fact]
    public void A_vehicle_to_be_built_tells_what_it_will_do()
    {
        const int Mole = 3;
        OpenBase();
        var lab = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel()))!;
        Frames(3);
        lab.View.MapsCraftNodeView.Single(map => map.Object.IsActive).GetNodeWithID(Mole)!.SelfBtn.Click();
        Frames(3);
        string told = Screens.GetPresenterByType<InfoVehicleCraftItemPresenter>()!.View.InfoTMP.Text;
        // The first line has to stay free of percentages, so the bonus checked next must stand on
        // a later line.
        Assert.DoesNotContain("%", told.Split('\n')[0]);
        Assert.Contains("+4% Damage, +4% Health", told);
    }

    /// <summary>
    /// The open model sends the factory to page 1 and on to the wanted supplement, whose info popup
    /// appears without a click. Two clicks on buy may take 150 fuel only once, and node 12 being
    /// unlocked makes node 13 PENDING.
    /// </summary>
    [Fact]
    public void A_supplement_is_bought_once_and_opens_the_next_one()
    {
        OpenBase();
        var factory = Game.WaitFor(Screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(
            new FactoryOpenModel { page = 1, typeMoveTo = SupplementItemType.FacilityRankCapIncrease, isMoveToType = true }))!;
        Frames(30);
        var info = Screens.GetPresenterByType<SupplementInfoPresenter>()!;
        Assert.Equal(1, factory.View.ParentPanel.Page);
        int fuel = Player.GetResourceWithType(ResourceType.FuelResource, 0), node = 12;
        info.View.BuyBtn.Button.Click();
        info.View.BuyBtn.Button.Click();
        Assert.Equal(fuel - 150, Player.GetResourceWithType(ResourceType.FuelResource, 0));
        Assert.Equal((SupplementItemState.UNLOCKED, SupplementItemState.PENDING), (StateOf(node), StateOf(node + 1)));
        // Directly after the purchase the popup refuses to close and stays Opened. The same call
        // closes it 200 frames later.
        info.CloseView();
        Assert.Equal(ScreenStatus.Opened, info.ScreenStatus);
        Frames(200);
        info.CloseView();
        Assert.Equal(ScreenStatus.Closed, info.ScreenStatus);
        Assert.Equal("", Game.Errors);

        SupplementItemState StateOf(int id) => Base.GetSupplementItemRecord(id, FacilityType.Factory)!.State;
    }

    /// <summary>
    /// The label with the plus sign must promise exactly what the rise in rank adds, with a
    /// capacity supplement already unlocked. If the supplement were counted into the promise, the
    /// difference measured after UpRankFacility would not match.
    /// </summary>
    [Fact]
    public void The_next_rank_promises_its_own_room_beside_that_of_supplements()
    {
        OpenBase();
        var row = Base.GetAllSupplementItemDatas().First(each => each.TypeID == (int)SupplementItemType.FacilityCapacityIncrease);
        Base.UnlockSupplement(Base.CreateNewSupplementItemRecord(row, FacilityType.ServiceCenter), FacilityType.ServiceCenter);
        int before = Base.GetFacilityCapacity(FacilityType.Barrack);
        var barrack = Game.WaitFor(Screens.OpenScreen<OverviewBarrackPresenter>())!;
        // Single fails when no label, or more than one, starts with a plus sign, so the promise
        // cannot be mistaken for another text.
        string promised = barrack.View.Capacity.Object.GetAllBelow<TextWidget>().Select(label => label.Text).Single(text => text.StartsWith('+'));
        Base.UpRankFacility(FacilityType.Barrack, 1);
        Assert.Equal($"+{Base.GetFacilityCapacity(FacilityType.Barrack) - before}", promised);
        Assert.True(before > Base.GetFacilityCapacity(FacilityType.Barrack, 1));
    }

    /// <summary>
    /// Moves two people, then dismisses one, first answering no and then yes. The no must leave the
    /// staff as it was and the choice standing, since the confirm button is pressed again without
    /// choosing anew. The barrack ends with three fewer: two moved and one dismissed.
    /// </summary>
    [Fact]
    public void Chosen_people_move_together_and_leave_only_after_a_question()
    {
        OpenBase();
        var staff = Game.WaitFor(Screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel()))!;
        Frames(3);
        int working = Base.GetStaffQuantity(FacilityType.Barrack), waiting = Base.GetStaffQuantity(FacilityType.WaitingRoom);
        Assert.False(staff.View.ManualAssignBtn.Interactable);
        Choose(2);
        var move = Screens.GetPresenterByType<ManualAssignStaffCWPresenter>()!;
        // The signal stands for picking the target in the list of facilities; the confirm button
        // then acts on that choice.
        Signals.Fire(new ChoosingFacilityToAssignSignal { type = FacilityType.WaitingRoom });
        move.View.ConfirmAssignBtn.Button.Click();
        Assert.Equal((working - 2, waiting + 2), (Base.GetStaffQuantity(FacilityType.Barrack), Base.GetStaffQuantity(FacilityType.WaitingRoom)));

        int all = Base.GetAllStaff().Count;
        Choose(1);
        move.View.DismissBtn.Click();
        move.View.ConfirmAssignBtn.Button.Click();
        Frames(3);
        var question = Screens.GetPresenterByType<DismissStaffCWPresenter>()!;
        question.View.BtnNo!.Click();
        Frames(3);
        Assert.Equal(all, Base.GetAllStaff().Count);
        move.View.ConfirmAssignBtn.Button.Click();
        Frames(3);
        question.View.BtnYes!.Click();
        Frames(3);
        Assert.Equal((all - 1, working - 3), (Base.GetAllStaff().Count, Base.GetStaffQuantity(FacilityType.Barrack)));
        Assert.Equal((ScreenStatus.Closed, ScreenStatus.Opened), (move.ScreenStatus, staff.ScreenStatus));
        Choose(1);
        // The popup is the same object as before and was last used to dismiss. Its button has to
        // offer moving again, or the next confirm would mislead the player.
        Assert.Equal(ScriptLocalization.move_staff, move.View.ConfirmAssignBtn.Button.Text);
        Assert.Equal("", Game.Errors);

        // Clicks the first cards in the list and opens the popup for them. It relies on nobody
        // being chosen beforehand, since a click on a chosen card could undo the choice.
        void Choose(int count)
        {
            foreach (var card in staff.View.StaffScrollView.Object.GetAllBelow<StaffInfoView>().Take(count)) card.GetSelectBtn().Click();
            staff.View.ManualAssignBtn.Click();
            Frames(3);
        }
    }

    [Fact]
    public void A_card_at_the_edge_of_the_list_comes_into_view_when_it_is_chosen()
    {
        OpenBase();
        // With the whole staff in one place the list is longer than its viewport, so a card can
        // lie across the edge.
        foreach (var each in Base.GetAllStaff()) Base.SetFacility(each, FacilityType.Barrack);
        var staff = Game.WaitFor(Screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel()))!;
        Frames(3);
        var list = staff.View.StaffScrollView.Object.Get<RecyclingList>()!;
        // Starting half a cell down leaves the last cell cut off by the edge of the viewport.
        list.JumpToDataIndex(0, cellOffset: 0.5f);
        Frames(1);
        var card = list.Cells[^1].Object.GetBelow<StaffInfoView>()!;
        // Confirms the starting position: the card reaches past the viewport. Without this, the
        // check after the click would pass even if nothing had scrolled.
        Assert.True(((UIRect)card.Transform).AreaIn(list.Rect).Min.Y < list.Viewport.Min.Y);
        card.Object.GetBelow<Button>()!.Click();
        // Scrolling takes some frames, so the position is compared only after them.
        Frames(20);
        Assert.True(((UIRect)card.Transform).AreaIn(list.Rect).Min.Y >= list.Viewport.Min.Y);
    }

    /// <summary>
    /// The whole staff is sent to the factory, so both places are empty. The barrack shows its
    /// limit as "0/6", the medical bay only "0", and the words for an empty list differ too.
    /// </summary>
    [Theory]
    [InlineData(FacilityType.MedicalBay, "0", "Whoever is ill")]
    [InlineData(FacilityType.Barrack, "0/6", "Nobody is here")]
    public void An_empty_place_tells_of_its_beds_only_where_they_are_few(FacilityType place, string people, string words)
    {
        OpenBase();
        foreach (var each in Base.GetAllStaff()) Base.SetFacility(each, FacilityType.Factory);
        var view = Game.WaitFor(Screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel { Type = place }))!.View;
        Frames(3);
        Assert.Equal(people, view.StaffQuantityTMP.Text);
        Assert.StartsWith(words, view.NobodyTMP.Text);
    }

    /// <summary>
    /// The default model shows the barrack, so only its dot goes out and that of the factory stays
    /// at 1.
    /// </summary>
    [Fact]
    public void One_look_at_a_place_ends_the_red_dot_of_its_new_people()
    {
        OpenBase();
        var dots = NotifyManager.Instance;
        Assert.Equal((1, 1), (dots.Count(Notify.NewStaffBarrack), dots.Count(Notify.NewStaffFactory)));
        Game.WaitFor(Screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel()));
        Frames(3);
        Assert.Equal((0, 1), (dots.Count(Notify.NewStaffBarrack), dots.Count(Notify.NewStaffFactory)));
        // Whoever comes next gets the id of the newest one who has left.
        Base.DismissStaffById(Base.GetAllStaff().Max(staff => staff.ID));
        var recruit = Base.CreateNewStaffWithRank(9, 0, -1);
        Base.SaveNewStaff(recruit);
        Base.SetFacility(recruit, FacilityType.Barrack);
        // The recruit has an id that was already seen with its former owner. The dot must light
        // again, so the mark of having been seen has to go with the person who left.
        Assert.Equal(1, dots.Count(Notify.NewStaffBarrack));
    }

    /// <summary>
    /// Leaves screens lying on top of one another and changes the tab in between. After each change
    /// the home screen itself must be the current one, with nothing from the earlier pile over it.
    /// </summary>
    [Fact]
    public void Nothing_that_lay_below_comes_back_over_another_tab()
    {
        OpenBase();
        Game.WaitFor(Screens.OpenScreen<OverviewBarrackPresenter>());
        Game.WaitFor(Screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel()));
        ChangeTab(NavigateBtnEnum.Garage);
        Game.WaitFor(Screens.OpenScreen<OverviewBarrackPresenter>());
        Game.WaitFor(Screens.OpenScreen<StaffManagerPresenter, StaffMngScreenModel>(new StaffMngScreenModel()));
        ChangeTab(NavigateBtnEnum.Shop);
        Game.WaitFor(Screens.OpenScreen<BarrackPresenter>());
        Game.WaitFor(Screens.OpenScreen<GachaPanelPresenter>());
        ChangeTab(NavigateBtnEnum.Garage);
        Assert.Equal("", Game.Errors);

        void ChangeTab(NavigateBtnEnum tab)
        {
            Signals.Fire(new ChangeTabSignal { targetTab = tab });
            Frames(3);
            Assert.IsType<HomeScreenPresenter>(Screens.CurrentScreen);
        }
    }

    /// <summary>
    /// The selection is made on the second entry and must survive another screen being opened and
    /// closed on top. Ids are compared on freshly read data, because the list may have been filled
    /// anew, and Single demands that only one entry is chosen.
    /// </summary>
    [Fact]
    public void A_deployment_stays_chosen_while_the_player_looks_for_people()
    {
        OpenBase();
        var list = Game.WaitFor(Screens.OpenScreen<BarrackPresenter>())!.View.DeploymentList;
        var chosen = (DataDeployment)list.Data[1];
        Signals.Fire(new SelectDeploymentSignal { data = chosen });
        Game.WaitFor(Screens.OpenScreen<SelectLevelPresenter>());
        Screens.CloseCurrentScreen();
        Assert.Equal(chosen.id, list.Data.Cast<DataDeployment>().Single(static each => each.isChoose).id);
    }

    /// <summary>
    /// OpenBase buys no supplement, so no node on the second map may show the effect of an unlocked
    /// one.
    /// </summary>
    [Fact]
    public void A_map_that_a_finger_draws_into_view_marks_nothing_as_bought()
    {
        OpenBase();
        var factory = Game.WaitFor(Screens.OpenScreen<FactoryPresenter, FactoryOpenModel>(new FactoryOpenModel()))!;
        Frames(3);
        Assert.DoesNotContain(factory.View.MapList[1].NodesBaseUI, static node => node.Transform.FindDeep("unlockedFx")!.Object.IsActive);
    }

    /// <summary>Both happen while the player looks around in the valley.</summary>
    [Fact]
    public void A_screen_that_is_being_prepared_opens_at_once_or_ends_with_its_scene()
    {
        OpenBase();
        Screens.PrepareScreen<OverviewFactoryInfoPresenter>();
        var factory = Game.WaitFor(Screens.OpenScreen<OverviewFactoryInfoPresenter>())!;
        Frames(10);
        // Opened with full alpha and at position 0 means that the opening has run to its end,
        // although the screen was still being prepared when it was asked for.
        Assert.Equal((ScreenStatus.Opened, 1f, 0f), (factory.ScreenStatus, factory.View.RectTransform.Alpha, factory.View.RectTransform.Position.X));

        Screens.PrepareScreen<OverviewBarrackPresenter>();
        // The scene changes while the preparation is under way, and no presenter may be left over
        // from it afterwards.
        Game.Open(SceneNames.Home);
        Frames(10);
        Assert.False(Screens.IsExistPresenter<OverviewBarrackPresenter>());
        Assert.Equal("", Game.Errors);
    }

    /// <summary>One that waits in the tech lab to be fetched.</summary>
    (Button Built, int Vehicle) ShowBuiltVehicle()
    {
        const int Node = 5;
        OpenBase();
        // The state is set to CRAFTED in the record before the lab opens, so the map is drawn with
        // the vehicle ready and no building time has to pass.
        var row = Base.GetCraftBlueprintByID(ItemType.Car, Node);
        Base.SetStateToCraftItem(Base.GetCraftItemRecord(row).ID, CraftItemState.CRAFTED);
        var lab = Game.WaitFor(Screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel()))!;
        Frames(3);
        // The node number finds the button, but the vehicle is known elsewhere by the ItemID of
        // its row, so that is what callers get.
        return (lab.View.MapsCraftNodeView.Single(map => map.Object.IsActive).GetNodeWithID(Node)!.SelfBtn, row.ItemID);
    }

    /// <summary>
    /// Has to come first in a test: the records are filled before OpenHome, so the scene starts
    /// with them. Player gets 20,000 of four resources, enough for the purchases here, and thirty
    /// people whose rank argument runs from 0 to 6 over and over.
    /// </summary>
    void OpenBase()
    {
        ResourceType[] kinds = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal, ResourceType.Cash];
        foreach (var kind in kinds) Player.AddResourceWithType(kind, 0, 20_000, 0, Where);
        for (int i = 0; i < 30; i++) Base.SaveNewStaff(Base.CreateNewStaffWithRank(i % 7, 0, -1));
        Base.CheckNewDayInBarrack();
        OpenHome();
    }

    /// <summary>
    /// Moves the loop on by frames alone; hours of building or deployment need TimeUpdater.Skip
    /// first.
    /// </summary>
    void Frames(int count) => Game.World.Loop.Frames(count);
}
