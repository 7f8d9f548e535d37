namespace Drellix.Game.Tests.UI.Home;

/// <summary>What the home scene offers to all its screens.</summary>
public sealed class HomeServiceTests : HomeRun
{
    [Fact]
    public void A_vehicle_can_evolve_once_all_of_its_cost_is_there()
    {
        OpenHome();
        var enhance = Service<EnhanceManager>();
        var cost = Game.Get<LegacyEvoBlueprint>().GetItemRecords(0, 0)!;
        Assert.NotEmpty(cost);
        Assert.False(enhance.CheckEnhanceCarWithID(0));
        foreach (var item in cost) Player.AddResource(item, "test");
        Assert.True(enhance.CheckEnhanceCarWithID(0));
        Assert.True(enhance.CheckEnhanceCurrentVehicleID());
        Assert.False(enhance.CheckEnhanceCarWithID(11));
    }

    [Fact]
    public void The_view_before_the_milestone_of_a_pack_leads_to_its_great_reward()
    {
        OpenHome();
        var ads = Service<RewardAdsManager>();
        int milestone = Game.Get<AdsPackBlueprint>().GetMilestoneView();
        Assert.True(milestone > 1);
        Assert.Contains(ads.GetRandomResource().Type, new[] { ResourceType.Coin, ResourceType.Cash });
        while (Player.GetTotalViewedAdsPack() < milestone - 1) Player.IncreaseAdsPackView(milestone);
        Assert.True(ads.CheckCanReceiveGun());
        Assert.False(ads.CheckReceivedAllReward());
        Player.IncreaseAdsPackView(milestone);
        Assert.True(ads.CheckReceivedAllReward());
    }

    [Fact]
    public void The_first_look_into_the_shop_counts_also_on_another_day()
    {
        Player.SetCompleteStep((int)TutorialIndex.IntroGuide);
        // As the next start does.
        Game.Signals.Fire<LoadBlueprintDataSucceededSignal>();
        OpenHome();
        Signals.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop });
        Assert.Equal(1, InsecureDataServices.GetInt(InsecureAnalytic.Shop));
    }

    T Service<T>() where T : class => Game.World.Scenes.Active.Container.Resolve<T>();
}
