/*
 * Declares the garage's signal types on the signal bus of the container it is given, so that its
 * screens can talk through the bus without knowing each other. It only declares: firing and
 * subscribing happen in the presenters and components. A signal added for the garage gets its line
 * here too.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>What the screens of the garage need and tell.</summary>
public sealed class GarageScreensInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<EquipmentCarSignal>();
        signals.Declare<ChooseCarSignal>();
        signals.Declare<ShowVisualCarSignal>();
        signals.Declare<ChangeCarSignal>();
        signals.Declare<LockOptionSignal>();
        signals.Declare<ShowInfoCar>();
        signals.Declare<ChangeEquipmentSignal>();
        signals.Declare<RemoveEquipmentSignal>();
        // This signal and the next are the only ones declared optional; the others take the
        // default of Declare, so keep the flag when moving these lines.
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
}
