using Drellix.Game.Battle.Level;
using Drellix.Game.UI.Garage.Enhance;
using Drellix.Game.UI.Home.Arrival;
using Drellix.Game.UI.Home.Tabs;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>The scene between battles: its screen, its services and the signals that its screens speak.</summary>
public sealed class UIModuleHomeInstaller : BaseSceneInstaller
{
    public override void Install(Container container)
    {
        base.Install(container);
        EnsureLoaded(container);
        container.BindAll<RewardAdsManager>();
        container.Bind<EnhanceManager>();
        container.Bind<NotEnoughPopupManager>();
        container.Bind<EnhancePayment>();
        container.Bind<EquipmentInfos>();
        container.Bind<ReceiveResourceManager>();
        container.Bind<Trade>();
        container.Bind<SpecialGoods>();
        container.Bind<TestDrive>();
        container.Bind<AdsPackWatcher>();
        container.Bind<IModeTarget, EmptyTarget>().AtStart();
        container.Bind<IProcessorInstaller, CampaignProcessorInstaller>().AtStart();
        container.Bind<PackageOffers>();
        container.Bind<ArrivalQueue>();
        container.Bind<PassSeason>();
        container.Bind<LevelPurchase>();
        container.Bind<LoginRewards>();
        container.Bind<GachaDraws>();
        container.InitScreenManually<HomeScreenPresenter>();

        var signals = container.Signals;
        signals.Declare<HomeInitSignal>(optional: true);
        DeclareGarage(signals);
        DeclareShop(signals);
        container.Install(new TutorialInstaller());
        DeclareBase(signals);
        DeclareProgress(signals);
    }

    static void DeclareGarage(SignalBus signals)
    {
        signals.Declare<EquipmentCarSignal>();
        signals.Declare<ChooseCarSignal>();
        signals.Declare<ShowVisualCarSignal>();
        signals.Declare<ChangeCarSignal>();
        signals.Declare<LockOptionSignal>();
        signals.Declare<ShowInfoCar>();
        signals.Declare<ChangeEquipmentSignal>();
        signals.Declare<RemoveEquipmentSignal>();
        signals.Declare<BackToEquipmentPanel>(optional: true);
        signals.Declare<ChooseEquipmentSignal>(optional: true);
        signals.Declare<ChooseResourceLimitBreakSignal>();
        signals.Declare<SwipePreview>();
        signals.Declare<ChangeRotatePreviewState>();
        signals.Declare<BackToGarage>();
        signals.Declare<EnhanceSuccessfulSignal>();
        signals.Declare<EvolveSignal>();
        signals.Declare<UpgradeEquipmentSignal>();
        signals.Declare<RemoveCarPopupSignal>();
        signals.Declare<CheckEnhanceSignal>();
        signals.Declare<UnlockSuccessSignal>();
        signals.Declare<UnlockSlotSignal>();
        signals.Declare<ChooseNodeSignal>();
        signals.Declare<RefreshTuningMapSignal>();
        signals.Declare<ClickSkillSignal>();
        signals.Declare<UpgradeModLevelSignal>();
    }

    static void DeclareShop(SignalBus signals)
    {
        signals.Declare<ChangeTabSignal>();
        signals.Declare<BackToBuyPackageSignal>(optional: true);
        signals.Declare<ResetAnimShop>(optional: true);
        signals.Declare<NotEnoughMoneySignal>(optional: true);
        signals.Declare<NotEnoughResourceSignal>(optional: true);
        signals.Declare<RefreshPackage>();
        signals.Declare<ShowAnimationGachaSignal>();
        signals.Declare<RefreshVisualGachaButton>();
    }

    static void DeclareBase(SignalBus signals)
    {
        signals.Declare<ShowInfoStaffSignal>();
        signals.Declare<ChangeStaffMngTabSignal>();
        signals.Declare<SelectDeploymentSignal>();
        signals.Declare<SelectPresetSignal>();
        signals.Declare<DispatchDeploymentSignal>(optional: true);
        signals.Declare<UpdateDeploymentScrollListSignal>();
        signals.Declare<DeploymentChangeStateSignal>(optional: true);
        signals.Declare<OnSelectFacility>();
        signals.Declare<CloseFacilityBox>();
        signals.Declare<CraftItemSignal>();
        signals.Declare<ChangeCraftTypeTabSignal>();
        signals.Declare<ChoosingFacilityToAssignSignal>();
        signals.Declare<SelectStaffToListSignal>();
        signals.Declare<RemoveStaffFromListSignal>();
        signals.Declare<ChooseItemInListSignal>();
        signals.Declare<RefreshCraftItemUI>();
        signals.Declare<RefreshSupplementItemUI>();
        signals.Declare<ChangeStateBasementArea>();
        signals.Declare<StartUpRankFacilitySignal>();
    }

    static void DeclareProgress(SignalBus signals)
    {
        signals.Declare<ChooseLevelSignal>();
        signals.Declare<ChangeLanguageSignal>();
        signals.Declare<ChooseAvatarSignal>();
        signals.Declare<RefreshAccLevelSignal>();
        signals.Declare<UIInspectOtherPlayerSignal>(optional: true);
        signals.Declare<UISelectEmojiSignal>(optional: true);
        signals.Declare<ScrolledToNewRewardBattlePassSignal>(optional: true);
        signals.Declare<ClaimBattlePassMission>();
        signals.Declare<ClaimBattlePassReward>();
        signals.Declare<ClaimAllRewardSignal>();
        signals.Declare<ScrollToCurrentLevelBattlePassSignal>();
    }
}
