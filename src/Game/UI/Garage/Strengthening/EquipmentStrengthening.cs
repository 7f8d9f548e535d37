/*
 * Shows an item's strengthening level with cost, chance and insurance, and carries out the
 * attempts. BindData must come before Refresh, which draws the item and also makes the _itemInfo
 * that an attempt needs. A tap goes through the presenter's check of resources to Attempt, which
 * pays the insurance, has _itemInfo decide the outcome, reads the level again and animates the
 * result. UpdateInfo keeps the level and cost that the other methods rely on.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// Tries to strengthen a drone: a failure costs a level, unless the player insures the attempt. No screen of the game shows
/// this tab yet.
/// </summary>
public sealed class EquipmentStrengthening : Component, IEnhancePanel
{
    const int MAX_LEVEL_STRENGTHENING = 10;
    const string Where = "strengthening";

    /// <summary>Row of the table that serves every item.</summary>
    const int Rank = 0;

    /// <summary>Seconds in which the player sees how an attempt went.</summary>
    const float OutcomeTime = 0.5f;

    [Setting] TextWidget _nameTMP;
    [Setting("Frame of the item.")] Widget _bgImg;
    [Setting] Image _iconImg;
    [Setting("Fills up to the highest level.")] Bar _levelBar;
    [Setting("Thrown by a success.")] Sparks _successFX;
    [Setting] Button _confirmBtn;
    [Setting] Toggle _toggleInsurance;
    [Setting("Shown when there is too little for the insurance.")] UIRect _checkInsTMP;
    [Setting("What the insurance costs.")] TextWidget _insuranceCostTMP;
    [Setting] TextWidget _costTMP;
    [Setting] TextWidget _levelTMP;
    [Setting] TextWidget _rateTMP;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly StrengtheningBlueprint _strengtheningBlueprint;
    [Inject] readonly EquipmentInfos _infos;

    EnhanceEquipmentPanelPresenter _presenter = null!;
    int _currentMapID, _currentLevel;
    ItemType _currentType;
    IItemInfo? _itemInfo;
    ResourceRecord[] _listRecord = [];

    /// <summary>
    /// The cast keeps the fraction: level 3 of 10 gives 0.3, where whole numbers would give 0.
    /// </summary>
    float Share => (float)_currentLevel / MAX_LEVEL_STRENGTHENING;

    ResourceRecord Insurance => _strengtheningBlueprint[Rank].InsuranceResource;

    public void BindData(EnhanceModel enhanceModel, EnhanceEquipmentPanelPresenter presenter) =>
        (_presenter, _currentMapID, _currentType) = (presenter, enhanceModel.mapId, enhanceModel.itemType);

    public void AddListeners() => _confirmBtn.OnClick.Add(OnClickConfirmStrengthening);

    /// <summary>
    /// Takes every listener off the button, not just the one added above.
    /// </summary>
    public void RemoveListeners() => _confirmBtn.OnClick.RemoveAll();

    public void Refresh()
    {
        _itemInfo = _infos.Make(_currentType);
        // With no info for this type, or no such item, the tab keeps what it showed before.
        if (_itemInfo is null || _infos.Find(_currentType, _currentMapID) is not { } item) return;
        _nameTMP.Text = LocalizationManager.GetTranslation(_itemInfo.GetName(item.ID));
        _bgImg.Style = _itemBgso.GetItemBGInfoWithStar(0);
        _iconImg.Icon = _icons.GetItemIcon(_currentType, item.ID);
        UpdateInfo();
        // Set after UpdateInfo, because Share reads the level fetched there.
        _levelBar.Value = Share;
    }

    /// <summary>
    /// Judges by the level that UpdateInfo read last, not by the item itself.
    /// </summary>
    public bool CheckMaxLevel() => _currentLevel >= MAX_LEVEL_STRENGTHENING;

    void UpdateInfo()
    {
        _currentLevel = _infos.Find(_currentType, _currentMapID)?.StrengtheningLevel ?? 0;
        // The record belongs to the level to be reached: at 3 it is that of 4. At 10 none is read,
        // as there is no step to 11.
        var next = CheckMaxLevel() ? null : _strengtheningBlueprint[Rank].GetStrengtheningLevelRecord(_currentLevel + 1);
        // Kept for the tap, so the price charged is the one on display.
        _listRecord = next?.Resource ?? [];
        _costTMP.Text = next is null ? ScriptLocalization.max_upgrade
            : _listRecord.Length == 0 ? ScriptLocalization.none
            : UIServices.ListResources(_listRecord);
        _levelTMP.Text = World.Texts.Format("strengthening_x", _currentLevel);
        _rateTMP.Text = next is null ? "" : World.Texts.Format("chance_x", next.Rate);
        // Off without a next level, for anything but a drone, or if the cost can't be paid. The
        // tap handler tests the first two again and explains them in a window.
        _confirmBtn.IsOff = next is null || _currentType != ItemType.Drone || !_userRecordManager.IsEnoughResource(_listRecord);
        ShowAvailableInsurance();
    }

    /// <summary>Each attempt is insured anew.</summary>
    void ShowAvailableInsurance()
    {
        bool canInsure = _userRecordManager.IsEnoughResource(Insurance);
        _toggleInsurance.Value = false;
        (_toggleInsurance.Interactable, _toggleInsurance.IsOff) = (canInsure, !canInsure);
        _checkInsTMP.Object.SetActive(!canInsure);
        _insuranceCostTMP.Text = UIServices.ToResourceText(Insurance);
    }

    void OnClickConfirmStrengthening()
    {
        // The highest level is tested first, since _listRecord is empty then and would make the
        // attempt look free.
        if (CheckMaxLevel()) Tell(ScriptLocalization.max_upgrade);
        // Guns of the older kind cannot be strengthened.
        else if (_currentType != ItemType.Drone) Tell(ScriptLocalization._feature_coming_soon);
        else _presenter.CheckResourceToActive(_listRecord, Attempt, null, Where);
    }

    void Attempt()
    {
        _presenter.IsUpgrade = true;
        // Paid by the same tap as the attempt, which may have taken what the insurance costs.
        bool isInsured = _toggleInsurance.Value && _userRecordManager.IsEnoughResource(Insurance);
        // Paid before the outcome is known, so a success costs the insurance as well.
        if (isInsured) _userRecordManager.MinusResources(Insurance, Where, _presenter.Detail);
        bool isStronger = _itemInfo!.Strengthening(_currentMapID, isInsured);
        // Has to run before ShowOutcome, whose bar moves to the new Share: a drop from level 4 to
        // 3 takes it from 0.4 to 0.3. It also turns the insurance off, which is why isInsured was
        // read earlier.
        UpdateInfo();
        ShowOutcome(isStronger);
    }

    void ShowOutcome(bool isStronger)
    {
        _levelBar.ValueTo(Share, OutcomeTime).On(Clock.Real);
        // Brings a punch or shake that is still running to its end first. Otherwise quick attempts
        // would start from a frame that is shifted or enlarged, and it could stay that way.
        _bgImg.Transform.KillTweens(complete: true);
        if (isStronger)
        {
            AudioManager.Play2DSfx("ui_equip_upgrade");
            _successFX.Play();
            _bgImg.Transform.PunchScale(new Vector3(0.15f), OutcomeTime, vibrato: 1).On(Clock.Real);
            ToastManager.Say(ScriptLocalization.succeed);
        }
        else
        {
            AudioManager.Play2DSfx("ui_refused");
            _bgImg.Transform.ShakePosition(OutcomeTime, new Vector3(16, 0, 0)).On(Clock.Real);
            ToastManager.Warn(ScriptLocalization.failed);
        }
    }

    void Tell(string message) => _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = message });
}
