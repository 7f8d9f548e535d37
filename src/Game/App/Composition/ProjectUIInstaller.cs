/*
 * Declares signal types on the bus of the container it is given; it binds no service and fires
 * nothing itself. ProjectInstaller runs it before the catalogue, task, social and shop installers,
 * so those steps can rely on these declarations.
 */
namespace Drellix.Game.App.Composition;

/// <summary>Signals of the meta-game that any scene may fire.</summary>
public sealed class ProjectUIInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<AddEquipmentSignal>();
        signals.Declare<RevealItemSignal>();
        signals.Declare<ClaimedRewardAdsSignal>();
        signals.Declare<AddNewStaffSignal>();
        signals.Declare<ChangePlayerNameSignal>();
        signals.Declare<UpdateVehicleSlotSignal>();
        signals.Declare<UpdateInventoryItemSignal>();
        signals.Declare<UpdateLevelNodeSignal>();
        // BattlePassSeasonOverSignal, ReloadTabStaffMng and ChangeEndMissionSignal carry the same
        // flag, while the other types take the default of Declare, so keep the flag with its type
        // when lines move.
        signals.Declare<AwaitLoadingSignal>(optional: true);
        signals.Declare<BuyBaseExpansionPackSignal>();
        signals.Declare<AdsWatchSignal>();
        signals.Declare<BattlePassSeasonOverSignal>(optional: true);
        signals.Declare<UpdateBmStaffSignal>();
        signals.Declare<UpdateBarrackDeploymentSignal>();
        signals.Declare<UpdateBarrackNoDeploymentSignal>();
        signals.Declare<UpdateFactorySupplementItemSignal>();
        signals.Declare<UpdateFactoryNoSupplementItemSignal>();
        // Several types from here on lack the Signal ending but are declared like the rest, so a
        // search for that ending misses them.
        signals.Declare<UpdateTechLabCraftItem>();
        signals.Declare<UpdateTechLabNoCraftItem>();
        signals.Declare<UpdateServiceCenterSupplement>();
        signals.Declare<UpdateServiceCenterNoSupplement>();
        signals.Declare<UpdateMedicalBayStaffRecord>();
        signals.Declare<FacilityChangeLevelSignal>();
        signals.Declare<ResourceProcessAmountSignal>();
        signals.Declare<FacilityQuantityStaffChangeSignal>();
        signals.Declare<ReloadTabStaffMng>(optional: true);
        signals.Declare<ChangeEndMissionSignal>(optional: true);
    }
}
