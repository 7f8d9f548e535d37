/*
 * Describes one passive and sells its next level. SetInfo stores the ids that all other methods
 * work with, and Refresh then shows either the price or the reason why nothing can be bought. A
 * purchase goes through the till, after which the panel refreshes itself and calls Upgraded, so
 * that the owner can update the tabs. The price counts up visibly, and taps that begin before the
 * count has ended buy nothing.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A passive with the price of its next level, or with what the vehicle still lacks for it.</summary>
public sealed class TabPassiveInfo : Component
{
    /// <summary>Seconds in which the price counts up.</summary>
    const float CountTime = 0.2f;

    [Setting] SkillDetails _details;
    [Setting("Holds price and button.")] UIRect _pressUnlockContainer;
    [Setting] Image _requirementIcon;
    [Setting] TextWidget _requirementNameTMP;
    [Setting] TextWidget _requirementTMP;
    [Setting] Button _upgradeBtn;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerSkillBlueprint _playerSkillBlueprint;
    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly AbilitySO _abilitySo;
    [Inject] readonly StatsAbilitySO _statsAbilitySo;
    [Inject] readonly Till _till;

    int _vehicleID, _passiveID;
    TweenRun _counting;

    /// <summary>Real time from which the whole price is in sight.</summary>
    double _priced;

    public Action? Upgraded { get; set; }

    /// <summary>
    /// Worked out at each read from the current level, so after a purchase it is the price of the
    /// following level.
    /// </summary>
    ResourceRecord Price => _userRecordManager.GetUpgradeCostResource(_vehicleID, _passiveID, _userRecordManager.GetLevelPassive(_vehicleID, _passiveID));

    /// <summary>
    /// The earlier checks keep the maximum from being asked for a missing or locked passive.
    /// </summary>
    bool IsFull => _passiveID >= 0 && _userRecordManager.IsUnlockPassive(_vehicleID, _passiveID)
        && _userRecordManager.IsMaxUpgradePassiveOfVehicle(_vehicleID, _passiveID);

    /// <param name="passiveID">-1 for none.</param>
    public void SetInfo(int vehicleID, int passiveID)
    {
        _vehicleID = vehicleID;
        _passiveID = passiveID;
        bool exists = passiveID >= 0;
        _details.Show(
            exists ? _playerSkillBlueprint.GetNamePassive(vehicleID, passiveID) : "",
            exists ? _playerSkillBlueprint.GetDetailDescriptionPassive(vehicleID, passiveID) : "",
            _abilitySo.GetImgPassive(vehicleID, passiveID));
        Refresh();
    }

    protected override void OnCreated() => _upgradeBtn.OnClick.Add(UpgradePassive);

    void Refresh()
    {
        _details.ShowStats(_passiveID < 0 ? [] : ListStats());
        string? missing = WhatIsMissing();
        _details.Tell(missing, IsFull);
        // Price and button appear only when nothing is missing; a full passive also counts as
        // having nothing to buy.
        _pressUnlockContainer.Object.SetActive(missing is null);
        if (missing is null) ShowPrice(Price);
    }

    /// <summary>Why there is nothing to buy here; null when there is.</summary>
    string? WhatIsMissing()
    {
        if (!_userRecordManager.IsVehicleInInventory(_vehicleID)) return ScriptLocalization.require_unlock;
        // Not null, so a place without a passive shows no price.
        if (_passiveID < 0) return "";
        if (!_userRecordManager.IsUnlockPassive(_vehicleID, _passiveID))
            return World.Texts.Format("vehicle_level_require_x", _playerSkillBlueprint.GetUnlockLevel(_vehicleID, _passiveID) + 1);
        return IsFull ? ScriptLocalization.max_upgrade : null;
    }

    void ShowPrice(ResourceRecord price)
    {
        _requirementIcon.Icon = _resourceIconSo.GetResourceIcon(price);
        _requirementNameTMP.Text = _resourceIconSo.GetResourceName(price.Type, price.ItemID) ?? "";
        int owned = _userRecordManager.GetResourceWithType(price.Type, price.ItemID);
        // Stops the count of an earlier price, which would otherwise write to the same text.
        _counting.Kill();
        // Compare runs for each counted amount: with 50 owned and a price of 80, the colour
        // changes once the count passes 50.
        _counting = _requirementTMP.CountTo(0, price.Amount, CountTime, amount => Compare(owned, amount)).On(Clock.Real)
            .OnComplete(() => _priced = World.Time.RealNow);
        // No tap can begin after infinity, so buying is blocked until the count completes and sets
        // the real time.
        _priced = double.PositiveInfinity;
        _upgradeBtn.IsOff = !_userRecordManager.IsEnoughResource(price);
    }

    List<(string? Icon, string Name, string Now, string Next)> ListStats()
    {
        int level = _userRecordManager.GetLevelPassive(_vehicleID, _passiveID), next = level;
        // Levels count from 0. With 5 levels, level 2 leads to 3, but level 4 is held at 4, so
        // both texts match and the arrow disappears. A locked passive keeps next equal to level
        // for the same effect.
        if (_userRecordManager.IsUnlockPassive(_vehicleID, _passiveID))
            next = Math.Clamp(level + 1, 0, _userRecordManager.GetMaxLevelPassiveOfVehicle(_vehicleID, _passiveID) - 1);
        return [.. _playerSkillBlueprint.GetAllStatsPassiveRecord(_vehicleID, _passiveID).Select(stat =>
            (_statsAbilitySo.GetStatsIcon(stat.Type), LocalizationManager.GetTranslation(stat.Description), Write(stat, level), Write(stat, next)))];
    }

    static string Write(StatCollectionRecord stat, int level) => stat.UnitMeasure switch
    {
        "%" => Figures.Share(stat.BuffValues[level]),
        "s" => Figures.Seconds(stat.BuffValues[level]),
        _ => Figures.Number(stat.BuffValues[level]),
    };

    /// <summary>
    /// Owning exactly the needed amount counts as enough.
    /// </summary>
    static string Compare(int owned, int needed) =>
        $"<color=#{(owned < needed ? "FA5151" : "85BC61")}>{UIServices.ConvertCurrency(owned, false)}</color>/{needed}";

    void UpgradePassive()
    {
        // Judged by when the tap began, not when it ended: a finger put down before the full price
        // was in sight buys nothing.
        if (WhatIsMissing() is not null || World.Input.Taps.Began < _priced) return;
        string reason = $"up_skill_{_vehicleID}_{_passiveID}";
        // If the till refuses, nothing below runs and the panel stays as it is.
        if (!_till.Buy([Price], reason, reason, () => _userRecordManager.UpgradePassiveOfVehicle(_vehicleID, _passiveID))) return;
        AudioManager.Play2DSfx("ui_equip_upgrade");
        ToastManager.Say(ScriptLocalization.succeed);
        // Starts the count of the new price, which blocks a quick second tap from buying a level
        // whose price hasn't been shown yet.
        Refresh();
        _details.Celebrate();
        Upgraded?.Invoke();
    }
}
