using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

/// <summary>After the first boss, which has left a drone.</summary>
public sealed class TutorialLevel5NavigateEquipDrone : AfterVictoryStep
{
    const int LevelOfDrone = 4;

    protected override Type Popup => typeof(TutorialNavigateToDroneEquipPresenter);

    protected override bool IsTooLate => _recordManager.GetMaxReachedLevel() > LevelOfDrone;

    protected override UIRect ChooseExit(ScreenResultOuttroPresenter outro) => outro.Tutorial_HighlightAndGetButtonHomePos();
}

/// <summary>Gives the player a weapon mod, unless he has it.</summary>
public sealed class TutorialLevel5NavigateWM : AfterVictoryStep
{
    protected override Type Popup => typeof(TutorialNavigateToWMEquipPresenter);

    protected override async Task ShowReward()
    {
        if (_recordManager.GetMods().Exists(static mod => mod.ID == TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED)) return;
        var reward = new ResourceRecord(ResourceType.WeaponMod, TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED, 1);
        _recordManager.AddResource(reward, "level_result", "level_reward");
        Outro.Tutorial_AddSpecialItem(reward);
        await Rest();
    }
}

/// <summary>From here on the squad has a second vehicle.</summary>
public sealed class TutorialLevel19NavigateSlotUnlock : AfterVictoryStep
{
    protected override Type Popup => typeof(TutorialNavigateToUnlockVehicleSlotPresenter);
}
