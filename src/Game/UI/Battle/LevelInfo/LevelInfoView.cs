/*
 * Holds the labels, buttons and toggles of the popup before a battle, which UILevelInfoPresenter
 * fills and listens to. Its own logic is ShowLock, which swaps the offer to fight for the reason
 * why the level is closed.
 */
namespace Drellix.Game.UI.Battle;

public sealed class LevelInfoView : BaseView
{
    [Setting] public Label TmpLevelTitle { get; private set; }
    [Setting] public Label TmpQuestDesc { get; private set; }
    [Setting] public Label MyPowerTMP { get; private set; }
    [Setting] public Label TMPAmountEnergy { get; private set; }
    [Setting("Behind the title of a level with a boss.")] public SceneObject BossTitleBg { get; private set; }
    [Setting("Shown when the quest was done.")] public SceneObject QuestDone { get; private set; }
    [Setting("Says that the player can pay for the upgrade that he needs.")] public SceneObject Advice { get; private set; }
    [Setting("On the advice.")] public Button GarageBtn { get; private set; }
    [Setting("On the button that starts the battle.")] SceneObject _offer;
    [Setting("Stands in its place: why the difficulty is locked.")] SceneObject _locked;
    [Setting] Label _lockedReason;
    [Setting] public LevelPlace Place { get; private set; }
    [Setting] public Button BtnBack { get; private set; }
    [Setting] public Button BtnFight { get; private set; }
    [Setting] public Button BoosterInfoBtn { get; private set; }
    [Setting] public RewardRow Rewards { get; private set; }
    /// <summary>
    /// The index is the slot: the presenter calls ShowItemData(i) on card i, so the order set here
    /// decides which vehicle a card shows.
    /// </summary>
    [Setting("By slot.")] public VehicleCardItem[] VehicleCardItems { get; private set; } = [];
    [Setting("Easy, normal, hard.")] public LevelModeToggle[] ModeToggles { get; private set; } = [];
    [Setting] public BoosterToggle[] BoosterToggles { get; private set; } = [];

    /// <param name="reason">Null if the level may be played.</param>
    public void ShowLock(string? reason)
    {
        // Both are set from the same reason, so one of them is shown and the other hidden.
        _offer.SetActive(reason is null);
        _locked.SetActive(reason is not null);
        _lockedReason.Text = reason ?? "";
    }
}
