/*
 * Checks when the red dots on the home screen come and go. The tests change the player's record or
 * the base, mostly fire a signal that has the dots worked out again, and let a few frames pass
 * before IsShown looks at the dot. The test of the tech lab's tabs reads the count in
 * NotifyManager instead.
 */
namespace Drellix.Game.Tests.UI.Home;

public sealed class RedDotTests : HomeRun
{
    [Fact]
    public void A_new_thing_shows_on_its_button_until_it_was_seen()
    {
        OpenHome();
        Assert.False(IsShown("newDot", "modBtn"));
        Player.AddModToInventory(1, 0, "test");
        Game.World.Loop.Frames(2);
        Assert.True(IsShown("newDot", "modBtn"));

        // The flags are cleared before the signal, which would otherwise find the mod still new.
        foreach (var mod in Player.GetMods()) mod.IsNew = false;
        Signals.Fire(new RevealItemSignal());
        Game.World.Loop.Frames(2);
        Assert.False(IsShown("newDot", "modBtn"));
    }

    [Fact]
    public void The_dot_of_the_shop_is_gone_once_it_was_opened()
    {
        OpenHome();
        // Makes sure that the dot is there at first, or its absence below would prove nothing.
        Assert.True(IsShown("shopDot"));
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Game.World.Loop.Frames(2);
        Assert.False(IsShown("shopDot"));
    }

    /// <summary>Crafts and raw materials would want him at once.</summary>
    [Fact]
    public void The_base_calls_nobody_who_does_not_know_it()
    {
        OpenHome();
        Assert.False(IsShown("baseDot"));
        // Only this step changes between the two looks, so it alone decides whether the base may
        // call.
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        Signals.Fire(new CheckEnhanceSignal());
        Game.World.Loop.Frames(2);
        Assert.True(IsShown("baseDot"));
    }

    [Fact]
    public void One_look_at_each_kind_of_things_to_build_ends_the_dot_of_the_tech_lab()
    {
        // Done before home opens, so the tech lab already has something to tell by then.
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        OpenHome();
        Assert.NotEqual(0, NotifyManager.Instance.Count(Notify.TechLab));
        var lab = Game.WaitFor(Game.Get<IScreenManager>().OpenScreen<TechLabPresenter, FocusModel>(new FocusModel()))!;
        // The count falls to zero only when the tabs have all been clicked.
        foreach (var kind in lab.View.Object.GetAllBelow<CraftTypeTabButton>()) kind.Object.Get<Button>()!.Click();
        Assert.Equal(0, NotifyManager.Instance.Count(Notify.TechLab));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void What_is_being_built_or_was_looked_at_calls_no_longer(bool isBuilt)
    {
        var basement = Game.Get<BasementRecordManager>();
        // The strong engineer works in the lab, and the levels are worked out anew after he is
        // placed there.
        var engineer = new StaffRecord(false, [500, 500, 500, 500], rank: 6) { ID = basement.GetNextStaffID(), Passive = -1 };
        basement.SaveNewStaff(engineer);
        basement.SetFacility(engineer, FacilityType.TechLab);
        basement.CalculateAllFacilityLevel();
        Player.SetCompleteStep((int)TutorialIndex.StaffManagement);
        OpenHome();
        var node = basement.GetCraftItemCollectionWithType(ItemType.Drone)[0];
        // Exactly what the first drone costs, so that it can be built and its dot lights up.
        Player.AddResources(node.RequireResources, "test");
        var screens = Game.Get<IScreenManager>();
        var lab = Game.WaitFor(screens.OpenScreen<TechLabPresenter, FocusModel>(new FocusModel { tab = ItemType.Drone }))!;
        Signals.Fire(new CheckEnhanceSignal());
        Game.World.Loop.Frames(3);
        var dot = lab.View.Transform.FindDeep("newsDrone")!.Object;
        Assert.True(dot.IsActive);

        // Single also checks that only the map of the chosen kind is open.
        lab.View.MapsCraftNodeView.Single(static map => map.Object.IsActive).GetNodeWithID(node.NodeID)!.SelfBtn.Click();
        Game.RunUntil(screens.PresenterIsShowing<InfoCraftItemPresenter>);
        if (isBuilt) screens.GetPresenterByType<InfoCraftItemPresenter>()!.View.CraftBtn.Button.Click();
        Game.World.Loop.Frames(3);
        // Looking without building leaves the item PENDING, and building makes it CRAFTING. The
        // dot goes out in both cases.
        var state = isBuilt ? CraftItemState.CRAFTING : CraftItemState.PENDING;
        Assert.Equal((state, false), (basement.GetCraftItemState(ItemType.Drone, 0), dot.IsActive));
    }

    [Fact]
    public void The_missions_call_as_soon_as_their_new_week_begins()
    {
        while (!Player.IsOpen(Feature.Missions)) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        OpenHome();
        // With the missions marked as seen, the dot can only come back through the new week.
        foreach (var mission in Game.Get<MissionBlueprint>()) Player.SetInspectedNewPhaseMission(mission.ID);
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Home });
        Assert.False(IsShown("eventDot"));
        Game.SkipDays(7);
        Assert.True(IsShown("eventDot"));
    }

    [Fact]
    public void A_dot_that_goes_with_its_button_is_forgotten()
    {
        OpenHome();
        // The signal below would reach the destroyed dot if it were still registered, and the
        // error would show up in Game.Errors.
        Game.World.Scenes.FindFirst<NotifyObject>()!.Object.Destroy();
        Game.World.Loop.Frames(2);
        Signals.Fire(new CheckEnhanceSignal());
        Game.World.Loop.Frames(2);
        Assert.Equal("", Game.Errors);
    }

    /// <summary>
    /// Searches only below the named button. A name that is not found ends in an exception and is
    /// not taken for a hidden dot.
    /// </summary>
    bool IsShown(string dot, string button = "Navigation") =>
        Game.World.Scenes.FindFirst<HomeScreenView>()!.Transform.FindDeep(button)!.FindDeep(dot)!.Object.IsActive;
}
