/*
 * Checks the two offers that interrupt a battle, the choice of an escort after a prison opens and
 * the reward for an ad from a box, and how escorts then ride and shoot. Prison tests go from
 * OpenPrison through WaitForChoice to Choose, and Escorts counts who has joined. Box tests fire a
 * TriggerPowerUpSignal and follow the window through the screen manager. Several tests read the
 * time scale, which is 0 while an offer is open and 1 once the battle goes on.
 */
namespace Drellix.Game.Tests.Battle;

public sealed class EscortTests
{
    /// <summary>
    /// Waits twice, up to 5 s for the window to show and up to 3 s for its transition to end, so
    /// that callers click on a window that has come to rest.
    /// </summary>
    static UIPopUpSelectMinionPresenter WaitForChoice(BattleRun battle)
    {
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopUpSelectMinionPresenter>(), 5);
        var popup = screens.GetPresenterByType<UIPopUpSelectMinionPresenter>()!;
        battle.RunUntil(() => !popup.InTransition, 3);
        return popup;
    }

    static void OpenPrison(BattleRun battle)
    {
        var prison = battle.World.Content.Make("Prison", battle.Level.Transform)!;
        prison.Transform.Position = new Vector3(14, 8, 0);
        battle.Level.RescuePOW(prison.Id, prison.Transform.Position);
    }

    /// <summary>
    /// The card is an index into the window's items. The 1.5 s afterwards let the choice take
    /// effect and, when a second prison is waiting, let the next offer open, as callers may choose
    /// again without another wait.
    /// </summary>
    static void Choose(BattleRun battle, UIPopUpSelectMinionPresenter popup, int card)
    {
        popup.View.SelectItems[card].Object.GetBelow<Button>()!.Click();
        battle.Run(1.5f);
    }

    static List<MinionVehicle> Escorts(BattleRun battle) => battle.World.Scenes.Active.Root.GetAllBelow<MinionVehicle>();

    [Fact]
    public void Where_a_prison_stands_the_offer_and_the_escorts_are_made_before_it_opens()
    {
        using var battle = new BattleRun(scene: "DroneField");
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // The presenter must exist here before anything is rescued; one more second leaves time
        // for the rest of the preparation.
        battle.RunUntil(() => screens.GetPresenterByType<UIPopUpSelectMinionPresenter>() is not null);
        battle.Run(1);
        // Ids serve as a counter of the objects made. If nothing were made in between, an Id of
        // 500 here would be followed by 501 below, a difference of 1, which is why the range
        // starts there.
        int before = new SceneObject("Before").Id;
        battle.Level.RescuePOW(0, new Vector3(14, 10, 0));
        Choose(battle, WaitForChoice(battle), 0);
        Assert.Single(Escorts(battle));
        // Some dust and shots; a single card has more.
        Assert.InRange(new SceneObject("After").Id - before, 1, 40);
    }

    [Fact]
    public void An_opened_prison_lets_one_choose_who_rides_along()
    {
        using var battle = new BattleRun();
        OpenPrison(battle);
        var popup = WaitForChoice(battle);
        Assert.Equal(0, battle.World.Time.Scale);
        // Three different guns and three different buffs must be on offer, so no card repeats
        // another in either respect.
        Assert.Equal(3, popup.Offers.DistinctBy(offer => offer.GunType).Count());
        Assert.Equal(3, popup.Offers.DistinctBy(offer => offer.BuffType).Count());
        Choose(battle, popup, 1);
        Assert.Equal(1, battle.World.Time.Scale);
        Assert.Single(Escorts(battle));

        battle.Drive(Key.W, 3);
        // After three seconds of driving the escort may neither stand inside the squad nor have
        // been left behind.
        Assert.InRange(Vector3.Distance(Escorts(battle)[0].Transform.Position, battle.Squad.Transform.Position), 0.8f, 6);
    }

    [Fact]
    public void Two_prisons_at_once_give_two_choices()
    {
        using var battle = new BattleRun();
        OpenPrison(battle);
        OpenPrison(battle);
        var popup = WaitForChoice(battle);
        Choose(battle, popup, 0);
        // The first choice brings nobody yet, since the second offer keeps the battle waiting. The
        // same presenter serves both, so the reference stays usable.
        Assert.Empty(Escorts(battle));
        Choose(battle, popup, 0);
        Assert.Equal(2, Escorts(battle).Count);
    }

    [Fact]
    public void Who_wins_meanwhile_is_offered_nobody()
    {
        using var battle = new BattleRun();
        OpenPrison(battle);
        // Victory comes after the rescue but before the offer is due, so an offer already on its
        // way must be dropped.
        battle.Run(0.2f);
        battle.Level.State = LevelState.Victory;
        battle.Run(0.8f);
        Assert.False(battle.World.Project.Resolve<IScreenManager>().PresenterIsShowing<UIPopUpSelectMinionPresenter>());
    }

    [Fact]
    public void A_box_offers_a_reward_for_an_ad_and_stops_the_battle_meanwhile()
    {
        using var battle = new BattleRun();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        // The box is asked for one unit beside the squad, within its pickup range of 1.5, so
        // nobody has to drive.
        battle.Signals.Fire(new TriggerPowerUpSignal { TriggerPosition = battle.Squad.Transform.Position + Vector3.UnitX, PickupRange = 1.5f });
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopupAdsInGame>(), 5);
        Assert.Equal(0, battle.World.Time.Scale);
        // The sum of coins, cash and energy is taken before the click, so whichever of them the
        // reward raises will show.
        int before = Owned();
        var offer = screens.GetPresenterByType<UIPopupAdsInGame>()!.View;
        offer.BtnAds.Click();
        battle.Run(3);
        // Three seconds after the click the battle must still stand; only then may the time scale
        // return to 1.
        Assert.Equal(0, battle.World.Time.Scale);
        battle.RunUntil(() => battle.World.Time.Scale == 1, 5);
        Assert.True(Owned() > before);
        // The next offer begins without those that were still on their way.
        Assert.DoesNotContain(offer.FlyIcons, static icon => icon.Object.IsSwitchedOn);

        int Owned() => battle.Player.GetCoin() + battle.Player.GetCash() + battle.Player.GetEnergy();
    }

    /// <summary>Its window loads for a moment when it opens for the first time.</summary>
    [Fact]
    public void A_box_offers_nothing_to_who_wins_meanwhile()
    {
        using var battle = new BattleRun();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Signals.Fire(new TriggerPowerUpSignal { TriggerPosition = battle.Squad.Transform.Position + Vector3.UnitX, PickupRange = 1.5f });
        battle.RunUntil(() => battle.World.Scenes.FindFirst<AdsPowerUpItem>() is not null);
        // The effect is triggered by hand and victory set in the same step, so the win falls into
        // the moment in which the window still loads.
        battle.World.Scenes.FindFirst<AdsPowerUpItem>()!.TakeEffect();
        battle.Level.State = LevelState.Victory;
        // Ten checks over one second also catch a window that opens only briefly.
        for (int i = 0; i < 10; i++)
        {
            battle.Run(0.1f);
            Assert.False(screens.PresenterIsShowing<UIPopupAdsInGame>());
        }
    }

    [Fact]
    public void A_box_keeps_its_offers_for_a_squad_that_is_lost_beside_it()
    {
        using var battle = new BattleRun();
        var screens = battle.World.Project.Resolve<IScreenManager>();
        battle.Signals.Fire(new TriggerPowerUpSignal { TriggerPosition = battle.Squad.Transform.Position + Vector3.UnitX, PickupRange = 1.5f });
        // The squad falls right after the box is called, with the box beside it. All three offers
        // must still come after the revival.
        battle.Squad.Get<PlayerCombat>()!.TakeDamage(new DamageInfo(1_000_000, 0, WMGunType.Neutral));
        battle.RunUntil(() => screens.PresenterIsShowing<UIPopupRevivePresenter>(), 5);
        battle.Revive();
        for (int offers = 0; offers < 3; offers++)
        {
            battle.RunUntil(() => screens.PresenterIsShowing<UIPopupAdsInGame>(), 5);
            screens.GetPresenterByType<UIPopupAdsInGame>()!.View.BtnCancel.Click();
            // Without waiting for the window to close, the next round would take the same window
            // for a new offer.
            battle.RunUntil(() => !screens.PresenterIsShowing<UIPopupAdsInGame>(), 5);
        }
    }

    [Fact]
    public void A_box_lands_where_one_can_drive()
    {
        using var battle = new BattleRun();
        var wall = battle.World.Content.Make("LedgeCover", battle.Level.Transform)!;
        wall.Transform.Position = new Vector3(10, 30, 0);
        // The paths have to learn of the wall before the signal, or the spot would still count as
        // open ground.
        battle.World.Paths.Update(wall.Get<Collider>()!.Bounds);
        battle.Run(0.1f);
        battle.Signals.Fire(new TriggerPowerUpSignal { TriggerPosition = wall.Transform.Position, PickupRange = 1.5f });
        var box = battle.World.Scenes.FindFirst<AItem>()!.Transform.Position;
        // The box must lie more than 0.5 from the wall's middle line, and the nearest point on the
        // paths must be the box's own place, which means one can drive there.
        Assert.True(MathF.Abs(box.Y - 30) > 0.5f && battle.World.Paths.Nearest(box)!.Value.ClosestPoint.Flat() == box.Flat());
    }

    [Theory, InlineData(WMGunType.Kinetic), InlineData(WMGunType.Energy), InlineData(WMGunType.Crush)]
    public void An_escort_fires_at_whom_the_squad_aims_at(WMGunType type)
    {
        using var battle = new BattleRun();
        battle.Run(1);
        // Spawns the escort directly, without a prison or a choice.
        PrisonMinionSpawner.Instance.SpawnMinion(type, 2);
        var enemy = battle.Put("Gunner", 10, 12);
        // The aim is set by hand to this enemy alone. As the squad holds its fire, the lost health
        // must be the escort's work.
        battle.Squad.Get<PlayerShooter>()!.ShooterInfo!.targets.Clear();
        battle.Squad.Get<PlayerShooter>()!.ShooterInfo!.targets.Add(enemy.GetColliderTarget());
        battle.HoldFire();
        float health = enemy.Health;
        battle.RunUntil(() => enemy.Health < health, 5);
    }
}
