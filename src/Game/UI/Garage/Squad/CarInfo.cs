/*
 * Fills the garage's vehicle card from the player's records and the blueprints: name, class icons,
 * skill, level, stars, power and the equipment buttons. ShowInfoCarWithID sets it all at once,
 * while UpgradeCar is for a level already gained and animates bar and power from what the card
 * displayed before. Both set CurrentID first, because Level, ShowPower and the tap handlers read
 * it. _prePower carries the last power of an owned vehicle from one call to the next, so
 * UpgradeCar needs the card to have shown that vehicle already.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The card of the vehicle that the garage shows, with what it carries.</summary>
public sealed class CarInfo : Component
{
    const int LevelsPerStar = VehicleFacts.LevelsPerStar, Unknown = -1;

    /// <summary>Seconds in which power and level rise, and how much the level grows meanwhile.</summary>
    const float RiseTime = 0.45f, Punch = 0.2f;

    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _levelTMP;
    [Setting] TextWidget _powerTMP;
    [Setting("How far the level is on its way to the next star.")] Bar _levelSlider;
    [Setting] StarViewUpgrade _starView;
    [Setting("The classes of the vehicle and of its gun.")] UIRect _classObj;
    [Setting] Image _classIcon;
    [Setting] Image _dmgClassIcon;
    [Setting("Explains the class of the vehicle.")] Button _classBtn;
    [Setting("Explains the class of its gun.")] Button _dmgClassBtn;
    [Setting] Image _skillImg;
    [Setting] public EquipmentBtn ModBtn { get; private set; }
    [Setting] public EquipmentBtn DroneBtn { get; private set; }
    [Setting] public AttachmentBtn AttachmentBtn { get; private set; }

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;
    [Inject] readonly WMLevelSkillBlueprint _modSkills;
    [Inject] readonly SquadStats _squadStats;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly DroneSO _droneSo;
    [Inject] readonly WeaponModSO _modSo;
    [Inject] readonly SkillSO _skillSo;
    [Inject] readonly ClassIconSO _classIconSo;

    /// <summary>The power shown last, to tell what a new star has brought.</summary>
    int _prePower;

    /// <summary>
    /// Each is killed before its text or bar is set directly, since a running animation would go on
    /// writing over the new value.
    /// </summary>
    TweenRun _powerRun, _levelRun;

    public int CurrentID { get; private set; } = -1;

    /// <summary>
    /// The level in the player's record, or the starting level for a vehicle he doesn't own.
    /// Without a record CurrentID indexes the blueprint, so it must not be -1 here.
    /// </summary>
    int Level => _userRecordManager.GetVehicleItemByID(CurrentID)?.Level ?? _vehicles[CurrentID].StartingLevel;

    public void ShowInfoCarWithSlot(int slot) => ShowInfoCarWithID(_userRecordManager.GetVehicleIDAtSlot(slot));

    /// <param name="id">-1 for an empty slot.</param>
    public void ShowInfoCarWithID(int id)
    {
        CurrentID = id;
        _powerRun.Kill();
        _levelRun.Kill();
        // Runs for -1 too, so that an empty slot also clears what the buttons showed for the
        // vehicle before.
        ShowItemEquipment(id);
        _classObj.Object.SetActive(id >= 0);
        _skillImg.Object.SetActive(id >= 0);
        if (id < 0)
        {
            _nameTMP.Text = ScriptLocalization.none;
            _levelTMP.Text = "";
            _powerTMP.Text = "???";
            _levelSlider.Value = 0;
            _starView.ShowStar(0, LevelsPerStar);
            return;
        }
        var row = _vehicles[id];
        _nameTMP.Text = LocalizationManager.GetTranslation(row.Name);
        _classIcon.Icon = _classIconSo.GetClassIconWithType((int)row.Class);
        _dmgClassIcon.Icon = _classIconSo.GetDMGClassIconWithType(row.DamageClass);
        _skillImg.Icon = _skillSo.GetItemWithID(id);
        ShowLevel();
        ShowPower();
    }

    /// <summary>The vehicle has gained a level. A new star has a window of its own.</summary>
    public void UpgradeCar(int id)
    {
        CurrentID = id;
        _levelRun.Kill();
        // Has to be read before ShowLevel overwrites the bar with its new value.
        float before = _levelSlider.Value;
        ShowLevel();
        float now = _levelSlider.Value;
        // From 0.4 to 0.6 the bar rises from 0.4. If it has wrapped at a star, say from 0.8 to
        // 0.2, it starts at 0 and rises to 0.2 instead of running backwards.
        _levelSlider.Value = now > before ? before : 0;
        _levelRun = _levelSlider.ValueTo(now, RiseTime).On(Clock.Real);
        _levelTMP.Rect.PunchOnce(Punch, RiseTime);
        // A new star may bring more room for attachments.
        ShowItemEquipment(id);
        // Must come before ShowPower, as the window needs the old power from _prePower. It then
        // stores the new power there, so the comparison below finds no gain and the number doesn't
        // count up behind the window.
        if (Level > 0 && Level % LevelsPerStar == 0) ShowPopupRankUp();
        int power = _prePower;
        ShowPower();
        if (_prePower <= power) return;
        // The gain is measured from the present power and stays fixed while the number runs. With
        // 100 before, 120 now and 145 next, the text counts from 100 to 120 beside a gain of 25.
        int gain = _squadStats.GetNextPowerOfVehicle(id) - _prePower;
        _powerRun = _powerTMP.CountTo(power, _prePower, RiseTime, shown => VehicleFacts.PowerText(shown, gain)).On(Clock.Real);
    }

    /// <summary>Lets the stars shine.</summary>
    public void OnChooseCar() => _starView.PlayFX(CurrentID < 0 ? 0 : GameServices.ConvertLevelToRank(Level) + 1);

    protected override void OnCreated()
    {
        // CurrentID is read at the tap, so registering once serves whichever vehicle the card
        // shows later.
        _classBtn.OnClick.Add(() => Explain(_classBtn, _classIconSo.GetClassDescriptionWithType((int)_vehicles[CurrentID].Class)));
        _dmgClassBtn.OnClick.Add(() => Explain(_dmgClassBtn, _classIconSo.GetDMGClassDescriptionWithType(_vehicles[CurrentID].DamageClass)));
    }

    static void Explain(Button button, string term) => BubbleTooltip.Instance.ShowTooltip(button.Rect, LocalizationManager.GetTranslation(term), 0.25f, 30);

    void ShowLevel() => VehicleFacts.ShowLevel(Level, _levelTMP, _levelSlider, _starView);

    void ShowPower()
    {
        _powerRun.Kill();
        _powerTMP.Text = VehicleFacts.PowerText(_squadStats, CurrentID);
        // A vehicle that is only previewed leaves _prePower as it was.
        if (_userRecordManager.IsVehicleInInventory(CurrentID)) _prePower = _squadStats.GetPowerOfVehicle(CurrentID);
    }

    void ShowPopupRankUp()
    {
        int power = _squadStats.GetPowerOfVehicle(CurrentID);
        // The passive counts only if the call returns true; -1 tells the window that there is
        // none.
        if (!_userRecordManager.IsUnlockNewPassive(CurrentID, Level, out int passive)) passive = -1;
        _screenManager.OpenScreen<RankupReviewPresenter, RankupReviewModel>(new RankupReviewModel
        {
            VehicleID = CurrentID,
            PrePower = _prePower,
            CurrentPower = power,
            UnlockedPassiveID = passive,
        });
        _prePower = power;
    }

    /// <summary>
    /// Mod and drone are found through the slot, attachments through the vehicle itself. A missing
    /// mod or drone is passed on as -1, which makes its button show the plus icon and no level.
    /// </summary>
    void ShowItemEquipment(int vehicle)
    {
        int slot = vehicle < 0 ? -1 : _userRecordManager.GetSlotByVehicleMapID(vehicle);
        var mod = _userRecordManager.GetModItemByMapID(_userRecordManager.GetModMapIDAtSlot(slot));
        ModBtn.ShowImage(mod?.ID ?? Unknown, mod is null ? null : _modSo.GetItemWithType(_modSkills[mod.ID].EffectType));
        ModBtn.ShowLevel(mod?.Level ?? Unknown);
        var drone = _userRecordManager.GetDroneItemByMapID(_userRecordManager.GetDroneMapIDAtSlot(slot));
        DroneBtn.ShowImage(drone?.ID ?? Unknown, drone is null ? null : _droneSo.GetItemWithID(drone.ID));
        DroneBtn.ShowLevel(drone?.Level ?? Unknown);
        var fitted = new List<PlayerAttachmentLevelRecord>();
        // A missing list counts as empty, and an ID without an item is skipped.
        foreach (int mapID in (vehicle < 0 ? null : _userRecordManager.GetAttachmentMapIDsConstrainOfVehicle(vehicle)) ?? [])
            if (_userRecordManager.GetAttachmentItemByMapID(mapID) is { } attachment) fitted.Add(_attachments[attachment.ID].GetLevelRecord(attachment.Level));
        AttachmentBtn.ShowListAttachment([.. fitted.Select(static level => level.Rank).OrderDescending()]);
        // Places taken against places in the slot: attachments that take 2 and 1 in a slot with
        // room for 5 give "3/5". The room belongs to the slot, so a vehicle outside the squad gets
        // no text.
        AttachmentBtn.ShowText(slot < 0 ? "" : $"{fitted.Sum(static level => level.Slot)}/{_userRecordManager.GetCapacityAtSlot(slot)}");
    }
}
