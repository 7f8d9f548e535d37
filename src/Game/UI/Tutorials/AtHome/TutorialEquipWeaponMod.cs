/*
 * Opens the level map, leads back from it and on to the garage, where a mod is fitted and
 * explained before the battle. The mod's map ID comes by signal, apart from the start, and is kept
 * in a field until Lead needs it.
 */
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

/// <summary>It meets the player on the level map, on his way to the next battle.</summary>
public sealed class TutorialEquipWeaponMod : EquipStep
{
    TutorialMapIDSignal? _itemSignalInfo;

    protected override bool KnowsTheWay => true;

    protected override void SubscribeNeededSignal()
    {
        base.SubscribeNeededSignal();
        _signalBus.Subscribe<TutorialMapIDSignal>(OnReceiveMapIDSignalInfo);
    }

    protected override async Task Lead()
    {
        Dim(CanvasTutorials.DARK_HOVER);
        await _screenManager.OpenScreen<SelectLevelPresenter>();
        var map = await Screen<SelectLevelPresenter>();
        await Go(map.GetBackBtn);
        await Rest();
        await GoToGarage();
        await Tap(Garage.CarInfo.ModBtn.Button);
        var panel = await Screen<WeaponModPresenter>();
        await Talk(0);
        // Read only now, after several awaited steps, so the signal may arrive while Lead is
        // already running. Without one the ID is -1.
        await Fit(panel, _itemSignalInfo?.MapID ?? -1);
        await Talk(1, lines: 1, panel.GetWMInforTransform);
        await Go(panel.GetBackBtn);
        await Rest();
        await GoToBattle();
    }

    void OnReceiveMapIDSignalInfo(TutorialMapIDSignal signal) => _itemSignalInfo = signal;
}
