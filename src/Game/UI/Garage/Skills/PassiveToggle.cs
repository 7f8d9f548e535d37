/*
 * Ties a tab to a vehicle and shows the passive at the tab's place, its level, its lock and its
 * mark for something new. SetVehicle must come first, since everything else works with the ids it
 * stores. An empty level text is what makes a tab locked, so subclasses decide on the lock by
 * overriding LevelText. The locked look also depends on whether the tab is chosen, and is worked
 * out again at each change of the toggle.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The tab of a passive, with its level.</summary>
public class PassiveToggle : Component
{
    [Setting] Toggle _passiveToggle;
    [Setting] Image _iconPassive;
    [Setting("Marks a passive that the player has not seen yet.")] UIRect _notifyObj;
    [Setting("Its place among the passives, from 0.")] int _uiID;
    [Setting] UIRect _lock;
    [Setting] TextWidget _levelTMP;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly AbilitySO _abilitySo;
    [Inject] readonly PlayerSkillBlueprint _playerSkillBlueprint;
    [Inject] protected readonly PlayerVehicleBlueprint _vehicles;
    [Inject] protected readonly UserRecordManager _userRecordManager;

    bool _isLocked;

    protected int VehicleID { get; private set; }

    /// <summary>-1 when the vehicle has none at this place.</summary>
    public int PassiveID { get; private set; }

    public void SetVehicle(int id)
    {
        VehicleID = id;
        // The same place can lead to a different passive for each vehicle, so the id is looked up
        // anew before the refresh.
        PassiveID = _playerSkillBlueprint.GetPassiveIDByIDFromUI(id, _uiID);
        RefreshUI();
    }

    public void RefreshUI()
    {
        _iconPassive.Icon = PictureOf(_abilitySo);
        _notifyObj.Object.SetActive(_userRecordManager.HasNewVehicleSkill(VehicleID, PassiveID));
        string level = LevelText();
        _levelTMP.Text = level.Length == 0 ? "" : Figures.Level(level);
        // Kept in a field because ShowLocked also runs on toggle changes, when no level text is at
        // hand.
        _isLocked = level.Length == 0;
        _lock.Object.SetActive(_isLocked);
        ShowLocked();
    }

    /// <summary>The player looks at it.</summary>
    public void RevealNotify()
    {
        _notifyObj.Object.Hide();
        // The mark is hidden in any case, but the record is written and the signal fired only if
        // the skill was still new.
        if (!_userRecordManager.HasNewVehicleSkill(VehicleID, PassiveID)) return;
        using var passage = Meanwhile.Begin();
        // Recorded before the signal, so that listeners who ask the record find the skill already
        // seen.
        _userRecordManager.SetSkillInspectedByMapID(VehicleID, PassiveID);
        _signalBus.Fire(new RevealItemSignal { itemType = Notify.Skill });
    }

    protected override void OnCreated() => _passiveToggle.OnChange.Add(ShowLocked);

    protected virtual string? PictureOf(AbilitySO pictures) => pictures.GetImgPassive(VehicleID, PassiveID);

    /// <summary>Empty while it is locked. A vehicle that is not owned shows what it would bring along.</summary>
    protected virtual string LevelText()
    {
        // Levels count from 0, so level 2 of 5 reads "3/5".
        if (_userRecordManager.IsUnlockPassive(VehicleID, PassiveID))
            return $"{_userRecordManager.GetLevelPassive(VehicleID, PassiveID) + 1}/{_userRecordManager.GetMaxLevelPassiveOfVehicle(VehicleID, PassiveID)}";
        // PassiveID is checked before the blueprint is asked, so an empty place is never looked up
        // there and stays locked.
        bool comesAlong = !_userRecordManager.IsVehicleInInventory(VehicleID) && PassiveID >= 0
            && _playerSkillBlueprint.IsUnlockPassiveWithLevelVehicle(VehicleID, PassiveID, _vehicles[VehicleID].StartingLevel);
        return comesAlong ? "1" : "";
    }

    /// <summary>The chosen tab looks chosen, whatever it is about.</summary>
    void ShowLocked() => _passiveToggle.IsOff = _isLocked && !_passiveToggle.Value;
}
