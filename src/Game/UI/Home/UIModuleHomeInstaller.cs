/*
 * Fills the container of the scene between battles. Install lets the base installer run first,
 * then binds the services, has BindHomeScreen put in the screen, and ends with the signals and the
 * installers of the garage, shop, tutorial, base and social screens. All of them write to the one
 * container that is handed in, so the screens can ask for the services bound here.
 */
using Drellix.Game.Battle.Missions;
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Social;

namespace Drellix.Game.UI.Home;

/// <summary>The scene between battles: its screen, its services and the signals that its screens speak.</summary>
public class UIModuleHomeInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        EnsureLoaded(container);
        container.BindAll<RewardAdsManager>();
        container.Bind<TuningPrices>();
        container.Bind<EnhanceManager>();
        container.Bind<NotEnoughPopupManager>();
        container.Bind<Till>();
        container.Bind<EquipmentInfos>();
        container.Bind<ReceiveResourceManager>();
        container.Bind<SpecialGoods>();
        container.Bind<TestDrive>();
        container.Bind<AdsPackWatcher>();
        // Code that asks for a mode target or a processor installer gets these two in this scene:
        // an empty target and the campaign's installer.
        container.Bind<IModeTarget, EmptyTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
        container.Bind<PackageOffers>();
        container.Bind<ArrivalQueue>();
        container.Bind<PassSeason>();
        container.Bind<LevelPurchase>();
        container.Bind<LoginRewards>();
        container.Bind<GachaDraws>();
        container.Bind<MissionTickets>();
        container.Bind<MissionSquad>();
        BindHomeScreen(container);

        var signals = container.Signals;
        signals.Declare<HomeInitSignal>(optional: true);
        container.Install(new GarageScreensInstaller());
        container.Install(new ShopScreensInstaller());
        container.Install(new TutorialInstaller());
        container.Install(new BaseScreensInstaller());
        container.Install(new SocialScreensInstaller());
        DeclareProgress(signals);
    }

    /// <summary>
    /// A derived installer can put in another home screen here and keep the other bindings. Install
    /// calls it after the services are bound and before this class declares its signals.
    /// </summary>
    protected virtual void BindHomeScreen(Container container) => container.InitScreenManually<HomeScreenPresenter>();

    /// <summary>
    /// Runs last in Install. ChangeLanguageSignal is the one that UILanguageSelectPresenter fires
    /// when another language is chosen.
    /// </summary>
    static void DeclareProgress(SignalBus signals)
    {
        signals.Declare<ChooseLevelSignal>(optional: true);
        signals.Declare<ChangeLanguageSignal>();
        signals.Declare<ScrolledToNewRewardBattlePassSignal>(optional: true);
        signals.Declare<ClaimBattlePassMission>();
        signals.Declare<ClaimBattlePassReward>();
        signals.Declare<ClaimAllRewardSignal>();
        signals.Declare<ScrollToCurrentLevelBattlePassSignal>();
    }
}
