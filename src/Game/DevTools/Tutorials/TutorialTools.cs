/*
 * Prepares the player's record so that a tutorial can begin, then opens the screen for it or loads
 * the scene again. The Begin methods call Win first to raise the reached level, then add what the
 * tutorial needs, and only then hand over to the screen or scene. On start, the label lists the
 * tutorials that are still to be seen.
 */
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.DevTools;

/// <summary>Begins the tutorials of the home scene as the levels do that lead to them. Open it with ./play --scene TutorialTools.</summary>
public sealed class TutorialTools : Component
{
    const string Where = "tutorial_tools";
    const int AllStars = 111, People = 20, Ranks = 3;

    /// <summary>No level leads to them.</summary>
    static readonly TutorialIndex[] _unused = [TutorialIndex.NavigateToSelectGun, TutorialIndex.EquipGun];

    [Setting("Names the tutorials that the player has not seen yet.")] readonly Label _left;
    [Inject] readonly IScreenManager _screens;
    [Inject] readonly UserRecordManager _player;
    [Inject] readonly BasementRecordManager _basement;
    [Inject] readonly SceneDirector _sceneDirector;

    public void BeginDrone()
    {
        Win(5);
        _player.AddDroneToInventory(0, 0, Where);
        _screens.OpenScreen<TutorialNavigateToDroneEquipPresenter>();
    }

    public void BeginMod()
    {
        Win(8);
        _player.AddModToInventory(TutorialNavigateToWMEquipPresenter.ID_WEAPON_MOD_CLAIMED, 0, Where);
        _screens.OpenScreen<TutorialNavigateToWMEquipPresenter>();
    }

    public void BeginSlot()
    {
        Win(20);
        _screens.OpenScreen<TutorialNavigateToUnlockVehicleSlotPresenter>();
    }

    /// <summary>Ten levels are won, people have come, and something was found. Home then calls by itself.</summary>
    public void BeginBase()
    {
        // The loop below ends only when there are 20 people and the barrack is full, so it can go
        // beyond 20. The rank follows the count: with 4 people the next one gets 4 % 3 = 1.
        Win(10);
        while (_basement.GetAllStaff().Count < People || !_basement.IsFacilityFull(FacilityType.Barrack))
            _basement.SaveNewStaff(_basement.CreateNewStaffWithRank(_basement.GetAllStaff().Count % Ranks, 0, -1));
        _player.AddAttachmentToInventory(0, 0, Where);
        _sceneDirector.LoadInnerLoadingScene("TutorialTools");
    }

    protected override void OnStarted()
    {
        var left = Enum.GetValues<TutorialIndex>().Where(tutorial => !_player.GetTutorialState((int)tutorial)).Except(_unused);
        // DefaultIfEmpty supplies the one entry "All seen" when nothing is left, so the label does
        // not go blank.
        _left.Text = string.Join(' ', left.Select(static tutorial => tutorial.ToString()).DefaultIfEmpty("All seen"));
    }

    /// <summary>
    /// Completes the level last reached until that number is at least the given one, so a player
    /// who is already there wins nothing more. The loop ends only because CompleteLevel raises the
    /// reached level.
    /// </summary>
    void Win(int levels)
    {
        while (_player.GetMaxReachedLevel() < levels) _player.CompleteLevel(_player.GetMaxReachedLevel(), LevelDifficulty.Easy, AllStars);
        _player.RefreshPromotedLevel();
    }
}
