/*
 * Shows how far a vehicle has evolved and what the next step brings, and takes that step on a
 * click. BindData must come first, then Refresh, which loads the vehicle's records through
 * SetInfoCar before ShowInfoUpdate draws them. Both buttons lead to Evolve, which lets the
 * presenter check the cost, has TakeStep do the step and goes on in EvoVehicle with signals and
 * the result. The changes that ShowTexts last displayed are kept in _changes and handed to the
 * result window.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// Raises a vehicle by one step of its evolution; some steps bring a new rank. No screen of the game shows this tab, since
/// vehicles don't evolve yet.
/// </summary>
public sealed class VehicleEvolve : Component, IEnhancePanel
{
    [Setting] Button _confirmBtn;
    [Setting("Takes a step without a question.")] Button _maxUpgradeBtn;
    [Setting] Button _infoResourceBtn;
    [Setting("The vehicle now.")] VisualItem _currentItem;
    [Setting("The vehicle at its next rank.")] VisualItem _upgradeItem;
    [Setting] TextWidget _infoSkill;
    [Setting] TextWidget _infoRank;
    [Setting] TextWidget _vehicleName;
    [Setting] TextWidget _costTMP;
    [Setting] Image _skillImg;
    [Setting] UIRect _skillObject;
    [Setting("Between the two vehicles.")] UIRect _arrowImg;
    [Setting("How far it has come within its rank.")] SliderEvolve _sliderEvolve;
    [Setting] GroupEvolveInfos _evolveInfos;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly PlayerVehicleBlueprint _playerVehicleBlueprint;
    [Inject] readonly VehicleSO _vehicleSo;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SkillSO _skillSo;
    [Inject] readonly PlayerSkillBlueprint _playerSkillBlueprint;
    [Inject] readonly LegacyEvoBlueprint _evoBlueprint;
    [Inject] readonly BuffTypeSO _buffs;
    [Inject] readonly SquadStats _squadStats;

    EnhanceCarPanelPresenter _presenter = null!;
    EnhanceModel _enhance = null!;
    /// <summary>
    /// This and the next field are null until SetInfoCar has run, and the rank properties below
    /// read them.
    /// </summary>
    LegacyEvoRecord _evoRecord = null!;
    LegacyEvoLevelRecord _evoLevelRecord = null!;
    ResourceRecord[] _cost = [];

    /// <summary>What the next step changes, as the tab tells it.</summary>
    InfoEvolve[] _changes = [];

    /// <summary>The window with the last step may still be on its way.</summary>
    bool _isResultComing;

    /// <summary>Raises a vehicle, or refuses to: the player's record refuses all of them, so developers put their own way here.</summary>
    public Func<int, bool> TakeStep { get => field ?? _userRecordManager.EvoVehicleByMapID; set; }

    /// <summary>
    /// The map id also serves as the vehicle's key in the evolution, vehicle, skill and picture
    /// tables.
    /// </summary>
    int Vehicle => _enhance.mapId;

    int CurrentRank => _evoLevelRecord.EvoRank;

    /// <summary>
    /// Ranks in the table needn't begin at 0. Subtracting this gives the rank counted from the
    /// vehicle's own start, as skills and squad buffs want it: with a first rank of 2, rank 3
    /// becomes 1.
    /// </summary>
    int FirstRank => _evoRecord.GetLevelRecord(0).EvoRank;

    int MaxRank => _evoRecord.GetLevelRecord(_evoRecord.EvoLevelCollection.Count - 1).EvoRank;

    /// <summary>
    /// Relies on a record's EvoLevel being its position in the collection.
    /// </summary>
    bool IsAtMaximum => _evoLevelRecord.EvoLevel >= _evoRecord.EvoLevelCollection.Count - 1;

    /// <summary>
    /// The last engine entry of the cost, or default when there is none. Only this part is
    /// displayed, though the whole cost is checked.
    /// </summary>
    ResourceRecord EngineCost => Array.FindLast(_cost, record => record.Type == ResourceType.EvoEngine);

    /// <summary>
    /// Clearing the flag keeps a window from an earlier binding from blocking steps.
    /// </summary>
    public void BindData(EnhanceModel enhanceModel, EnhanceCarPanelPresenter presenter) =>
        (_enhance, _presenter, _isResultComing) = (enhanceModel, presenter, false);

    public void AddListeners()
    {
        _confirmBtn.OnClick.Add(OnClick_ConfirmBtn);
        _maxUpgradeBtn.OnClick.Add(OnClick_MaxUpgradeBtn);
        _infoResourceBtn.OnClick.Add(ShowInfoResource);
    }

    public void RemoveListeners()
    {
        _confirmBtn.OnClick.RemoveAll();
        _maxUpgradeBtn.OnClick.RemoveAll();
        _infoResourceBtn.OnClick.RemoveAll();
    }

    public void Refresh()
    {
        SetInfoCar();
        ShowInfoUpdate();
    }

    public void ResetSlider() => _sliderEvolve.Reset();

    void SetInfoCar()
    {
        _evoRecord = _evoBlueprint[Vehicle];
        // A vehicle that the player doesn't have counts as level 0. A stored level beyond the
        // table is cut to the last one: 15 becomes 11 in a table of 12 levels.
        int level = Math.Min(_userRecordManager.GetVehicleItemByMapID(Vehicle)?.EvoLevel ?? 0, _evoRecord.EvoLevelCollection.Count - 1);
        _evoLevelRecord = _evoRecord.GetLevelRecord(level);
        _cost = _evoLevelRecord.Resources ?? [];
    }

    void ShowInfoUpdate()
    {
        string? icon = _vehicleSo.GetItemWithID(Vehicle);
        var next = IsAtMaximum ? null : _evoRecord.GetLevelRecord(_evoLevelRecord.EvoLevel + 1);
        // With ranks 0, 0, 1 over three levels, the step from level 0 stays within the rank and
        // the step from level 1 brings a new one.
        bool isNewRank = next is not null && next.EvoRank > CurrentRank;
        ShowItem(_currentItem, CurrentRank, icon, false);
        // The picture uses CurrentRank + 1, which takes ranks to rise one at a time.
        if (isNewRank) ShowItem(_upgradeItem, CurrentRank + 1, icon, true);
        else _upgradeItem.HideItem();
        _skillImg.Icon = _skillSo.GetItemWithID(Vehicle);
        _vehicleName.Text = LocalizationManager.GetTranslation(_playerVehicleBlueprint[Vehicle].Name);
        // The slider runs over the steps of this rank. With four steps its end is 3, and it goes
        // from 0 to 3, so it is full just before the step to the next rank.
        var steps = _evoRecord.EvoLevelCollection.Where(level => level.EvoRank == CurrentRank).ToList();
        if (next is null) _sliderEvolve.SetMaxUpgrade();
        // A rank of a single step is always full.
        else _sliderEvolve.SetInfo(steps.Count == 1 ? 1 : steps.IndexOf(_evoLevelRecord), Math.Max(1, steps.Count - 1));
        _arrowImg.Object.SetActive(isNewRank);
        // At the last step the skill stays visible, though there is no next vehicle to point at.
        _skillObject.Object.SetActive(isNewRank || next is null);
        _infoResourceBtn.Object.SetActive(next is not null);
        _confirmBtn.IsOff = _maxUpgradeBtn.IsOff = next is null || !_userRecordManager.IsEnoughResource(_cost);
        ShowTexts(next, isNewRank);
    }

    /// <summary>
    /// Ranks count from 0 and stars from 1, so rank 2 shows three stars.
    /// </summary>
    void ShowItem(VisualItem item, int rank, string? icon, bool isUpgrade) =>
        item.SetItem(_itemBgso.GetItemEnhancePanelWithStar(rank), icon, rank + 1, MaxRank + 1, isUpgrade);

    /// <param name="next">Null at the last step.</param>
    void ShowTexts(LegacyEvoLevelRecord? next, bool isNewRank)
    {
        int rank = CurrentRank - FirstRank, nextRank = (next?.EvoRank ?? CurrentRank) - FirstRank;
        // Names the rank being worked towards, counted from 1: relative rank 1 gives 3, also while
        // the next step stays within the rank. At the last step it is the present rank, here 2.
        _infoRank.Text = World.Texts.Format("rank_x", rank + (next is null ? 1 : 2));
        _infoSkill.Text = _playerSkillBlueprint.GetDetailDescriptionPassive(Vehicle, nextRank);
        var cost = EngineCost;
        _costTMP.Text = next is null ? ScriptLocalization.max_upgrade
            : $"{UIServices.ToIconResource(cost)} {UIServices.ToTextCompare(_userRecordManager.GetResourceWithType(cost.Type, cost.ItemID), cost.Amount)}";

        // Both without what the squad gives to it, or a better vehicle could seem to be weaker.
        int power = _squadStats.GetTemporaryPowerOfVehicleAtSlot(Vehicle, _enhance.slot);
        int nextPower = _squadStats.GetTemporaryPowerOfVehicleNextLevel(Vehicle, _enhance.slot);
        var infoPower = new InfoEvolve(ScriptLocalization.power + ":", $"{power}", next is null || nextPower == power ? "" : $"{nextPower}");
        // A step within a rank shows the power row alone. A new rank adds the squad buff and
        // capacity, and so does the last step, where the next values stay empty.
        if (next is not null && !isNewRank)
        {
            _evolveInfos.ShowAllInfo(_changes = [infoPower]);
            return;
        }
        string nextBuff = next is null ? "" : "+" + Figures.Share(_evoRecord.GetPartyBuffPercentAtRank(nextRank));
        var partyBuff = new InfoEvolve(PartyBuffName.Of(_evoRecord, _buffs), "+" + Figures.Share(_evoRecord.GetPartyBuffPercentAtRank(rank)), nextBuff);
        var capacity = new InfoEvolve(ScriptLocalization.at_capacity + ":", $"{_evoLevelRecord.Capacity}", next is null ? "" : $"{next.Capacity}");
        _evolveInfos.ShowAllInfo(_changes = [infoPower, partyBuff, capacity]);
    }

    /// <summary>
    /// Gives no action for lacking resources, and a step within the rank just plays an effect.
    /// </summary>
    void OnClick_ConfirmBtn() => Evolve("evo_vehicle", null, isShownAlways: false);

    void OnClick_MaxUpgradeBtn() => Evolve("upgrade_vehicle", _presenter.ShowToastNotEnough, isShownAlways: true);

    /// <summary>Pays only for a step that was taken.</summary>
    void Evolve(string where, Action? notEnough, bool isShownAlways)
    {
        // Ignores clicks until the result window has called back, so one step can't overlap the
        // display of another.
        if (_isResultComing) return;
        if (IsAtMaximum)
        {
            TellMaximum();
            return;
        }
        // Must be read before the step, because SetInfoCar replaces the record behind CurrentRank.
        int rank = CurrentRank;
        // The last delegate reports whether the step was taken; a refusal is told in a toast and
        // returns false.
        _presenter.CheckResourceToActive(_cost, () => EvoVehicle(rank, isShownAlways), notEnough, where, () =>
        {
            if (TakeStep(Vehicle)) return true;
            ToastManager.Say(ScriptLocalization._feature_coming_soon);
            return false;
        });
        _presenter.Refresh();
    }

    /// <param name="rank">Before the step.</param>
    /// <param name="isShownAlways">Also when it has brought no new rank.</param>
    void EvoVehicle(int rank, bool isShownAlways)
    {
        _presenter.IsUpgrade = true;
        _signalBus.Fire(new UpgradeSuccessfulSignal { vehicleID = Vehicle });
        _signalBus.Fire<CheckEnhanceSignal>();
        // Loads the new level without redrawing, so _changes still describes the step just taken
        // when ShowResult passes it on.
        SetInfoCar();
        bool isNewRank = rank < CurrentRank;
        // The new rank, counted from the vehicle's first: from rank 3 with a first rank of 2 this
        // is 2.
        if (isNewRank) _userRecordManager.SetNewSkillNotifyByMapID(Vehicle, rank + 1 - FirstRank);
        if (isNewRank || isShownAlways) ShowResult(rank, isNewRank);
        else _currentItem.ShowFX();
    }

    void ShowResult(int rank, bool isNewRank)
    {
        // Set before the window is opened, so that a callback during the opening can still clear
        // it.
        _isResultComing = true;
        // Stars are those before the step, while deltaRank is the rank after it. From rank 3, with
        // ranks 2 to 6, the window gets 4 stars of 7 and a deltaRank of 2.
        _screenManager.OpenScreen<UpgradeItemPresenter, UpgradeItemModel>(new UpgradeItemModel
        {
            intStar = rank + 1,
            maxStar = MaxRank + 1,
            deltaRank = rank + 1 - FirstRank,
            tmpName = _vehicleName.Text,
            isAddStar = isNewRank,
            changes = _changes,
            callback = _ =>
            {
                _isResultComing = false;
                _currentItem.ShowFX();
                if (isNewRank) _presenter.ShowTuningMapWhenEvo();
            },
        });
    }

    void TellMaximum() =>
        _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = ScriptLocalization.max_upgrade });

    void ShowInfoResource() => _presenter.ShowInfoResource(EngineCost);
}
