namespace Drellix.Game.DevTools;

/// <summary>The tutorials that stand in levels. Whoever measures battles plays without them.</summary>
public static class LevelTutorials
{
    static readonly TutorialIndex[] _all =
    [
        TutorialIndex.SelectSkill, TutorialIndex.ShowShootingFence, TutorialIndex.NavigateToEquipDrone, TutorialIndex.NavigateToEquipWM,
        TutorialIndex.NavigateUnlockVehicleSlot, TutorialIndex.SlotSwap,
    ];

    public static void Skip(UserRecordManager player)
    {
        foreach (var tutorial in _all) player.SetCompleteStep((int)tutorial);
    }
}
