/*
 * Both packs take the same path: WatchDaily and Watch ask the rules first, ShowAd plays the ad,
 * and its callback gives the reward, counts the view and then tells the listeners through
 * RefreshPackage. A daily pack whose bonus is ready goes to TakeBonus instead, which shows no ad.
 * Give adds the reward to the player before it opens a screen for it, so the reward does not wait
 * for that screen to close.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>From a tap on the button of a pack of ads to its reward, wherever the button stands.</summary>
public sealed class AdsPackWatcher(
    IScreenManager screenManager, SignalBus signalBus, UserRecordManager player, RewardAdsManager rules, AdsPackBlueprint packs,
    ReceiveResourceManager receiver)
{
    const string Where = "by_ad_pack", DailyWhere = "by_daily_ad_pack";

    /// <param name="from">Where the reward comes from.</param>
    public void WatchDaily(UIRect from)
    {
        // The bonus comes before the daily limit, so it can be claimed on a day when no ad is
        // left.
        if (player.IsCompleteDailyAdsPack()) TakeBonus(from);
        else if (!rules.CheckDailyAdsViewedToday()) ToastManager.Say(ScriptLocalization.watch_all_ads_today);
        else
            ShowAd(DailyWhere, () =>
            {
                Give(rules.GetDailyAdsReward(), DailyWhere, from);
                player.IncreaseDailyAdsPackView(packs.GetDailyAdsRecord().MilestoneView);
            });
    }

    /// <summary>What enough ads of the daily pack bring, without another one.</summary>
    public void TakeBonus(UIRect from)
    {
        // Buttons may call this directly, so readiness is asked here too; a tap that comes too
        // early does nothing.
        if (!player.IsCompleteDailyAdsPack()) return;
        Give(rules.GetDailyAdsReward(), DailyWhere, from);
        player.ResetDailyAdsPack();
        player.Save();
        // ShowAd has no part in this path, so the signal is sent from here, after the reset, for
        // listeners to read the new state.
        signalBus.Fire<RefreshPackage>();
    }

    /// <summary>For the pack that ends with its great reward.</summary>
    /// <inheritdoc cref="WatchDaily"/>
    public void Watch(UIRect from)
    {
        // Asked before the daily limit, so that a player who has everything hears that and not the
        // notice about today's ads.
        if (rules.CheckReceivedAllReward())
        {
            var notice = new ConfirmWindowBaseModel { title = ScriptLocalization.have_received_all_rewards };
            screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(notice);
        }
        else if (!rules.CheckAdsViewedToday()) ToastManager.Say(ScriptLocalization.watch_all_ads_today);
        else
            ShowAd(Where, () =>
            {
                Give(rules.GetRandomResource(), Where, from);
                player.IncreaseAdsPackView(packs.GetMilestoneView());
            });
    }

    void ShowAd(string where, Action watched)
    {
        var ads = AdsManager.Instance;
        if (!ads.IsAdReady)
        {
            ToastManager.Say(ScriptLocalization.no_ads_available);
            return;
        }
        ads.ShowRewardedAd(() =>
        {
            // The reward and the count come first, so that whoever hears the signal reads numbers
            // that include this view.
            watched();
            signalBus.Fire<RefreshPackage>();
        }, null, player.GetMaxPassedLevel(), LevelDifficulty.Normal, where);
    }

    void Give(ResourceRecord reward, string where, UIRect from)
    {
        // Taken now, since the callback further down needs the place later, once the reward's
        // screen is up.
        var place = from.Centre.At(0);
        // Has to be asked before AddResource, after which a new vehicle could no longer be told
        // from one that was owned already.
        bool isOwned = reward.Type == ResourceType.Vehicle && player.IsVehicleInInventory(reward.ItemID);
        player.AddResource(reward, where);
        if (reward.Type == ResourceType.Vehicle)
        {
            // A vehicle has its own way of being shown, without the loot box sound and the flight
            // to a meter.
            receiver.ShowReceive(reward, place, isOwned);
            return;
        }
        AudioManager.Play2DSfx("ui_loot_box_open");
        screenManager.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
        {
            resource = reward,
            callback = _ =>
            {
                if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(reward, place);
            },
        });
    }
}
