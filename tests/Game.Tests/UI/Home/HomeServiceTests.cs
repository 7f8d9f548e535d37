/*
 * Checks what the home scene's services and a few related parts tell about the player: whether a
 * vehicle can evolve or be tuned, what ad views lead to, whether a rank is news and whether a look
 * into the shop is counted. Most tests ask the same question before and after a change of the
 * player's record. Service takes from the container of the active scene, so OpenHome has to come
 * before it.
 */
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
        // With an empty cost the vehicle would lack nothing, and the refusal below could not be
        // put down to missing resources.
        Assert.NotEmpty(cost);
        Assert.False(enhance.CheckEnhanceCarWithID(0));
        foreach (var item in cost) Player.AddResource(item, "test");
        Assert.True(enhance.CheckEnhanceCarWithID(0));
        Assert.True(enhance.CheckEnhanceCurrentVehicleID());
        Assert.False(enhance.CheckEnhanceCarWithID(11));
    }

    [Fact]
    public void The_dot_of_enhancing_shows_while_a_vehicle_can_be_tuned()
    {
        OpenHome();
        var enhance = Service<EnhanceManager>();
        var cost = Game.Get<VehicleTuningBlueprint>().GetTuningLevel(0, 0, 0)!.ResourceRecord;
        Assert.False(enhance.CanTune(0));
        foreach (var item in cost) Player.AddResource(item, "test");
        Assert.True(enhance.CanTune(0));
        Assert.False(enhance.CanTune(11));
        // Paying the cost and unlocking the node together stand for one tuning. What was added is
        // gone again, so the next step cannot be paid and the dot has to go out.
        Player.MinusResources(cost, "test");
        Player.UnlockNodeVehicle(0, 0);
        Assert.False(enhance.CanTune(0));
    }

    [Fact]
    public void A_new_rank_is_told_once_until_the_next_one()
    {
        while (Player.GetPlayerLevel() < 3) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        var tracker = Game.Get<GameClientTracker>();
        Assert.True(RankUpNotify.IsNews(Player, tracker));
        // Asking is not without effect: the first call notes the rank in the tracker, so the same
        // question gets false until the level rises from 3 to 4.
        Assert.False(RankUpNotify.IsNews(Player, tracker));
        while (Player.GetPlayerLevel() < 4) Player.CompleteLevel(Player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
        Assert.True(RankUpNotify.IsNews(Player, tracker));
    }

    [Fact]
    public void The_view_before_the_milestone_of_a_pack_leads_to_its_great_reward()
    {
        OpenHome();
        var ads = Service<RewardAdsManager>();
        int milestone = Game.Get<AdsPackBlueprint>().GetMilestoneView();
        // A milestone of 1 would leave no view before it, and the loop below would have nothing to
        // do.
        Assert.True(milestone > 1);
        Assert.Contains(ads.GetRandomResource().Type, new[] { ResourceType.Coin, ResourceType.Cash });
        while (Player.GetTotalViewedAdsPack() < milestone - 1) Player.IncreaseAdsPackView(milestone);
        // One view is missing here. With a milestone of 10 the player would have 9, so the next
        // view brings the great reward, and only then has he received everything.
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
