/*
 * Lets the player spend one material to raise the limit of the bound item. BindData remembers the
 * item, Refresh then draws it, and AddListeners makes the buttons and the choice signal work. The
 * plus button opens the material window, whose signal comes back to Choose; the confirm button
 * asks first and then runs BreakNow. The chosen material is the state that ties these steps
 * together, and Choose is the one place that sets it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>
/// Raises the limit of a drone or gun, for a second one of its kind or a hammer. No screen of the game shows this tab yet.
/// </summary>
public sealed class EquipmentLimitBreak : Component, IEnhancePanel
{
    const int MostLimits = 5;
    const string Where = "lmb_equipment";

    /// <summary>Seconds.</summary>
    const float ToastRise = 0.7f, ToastStay = 0.2f;

    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _dpsTMP;
    [Setting("How many limits are raised.")] TextWidget _levelLimitBreakTMP;
    [Setting] TextWidget _levelTMP;
    [Setting("Frame of the item.")] Widget _bgImg;
    [Setting] Image _iconImg;
    [Setting("The chosen material.")] Image _iconResource;
    [Setting("How many materials there are of the one that is needed.")] TextWidget _amountTMP;
    [Setting] LevelLimitBreak _currentLevel;
    [Setting] LevelLimitBreak _nextLevel;
    [Setting("Shown when there is no limit left.")] UIRect _panelMaxLevel;
    [Setting("Shown while there is a limit left.")] UIRect _panelLimitBreak;
    [Setting("Asks for a material.")] UIRect _plusObject;
    [Setting] UIRect _arrowObj;
    [Setting] Button _confirmBtn;
    [Setting("Chooses the material.")] Button _addBtn;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly EquipmentInfos _infos;
    [Inject] readonly Till _till;

    EnhanceEquipmentPanelPresenter _presenter = null!;
    int _currentMapID;
    ItemType _currentType;
    /// <summary>
    /// Made by Refresh for the type of the item. Null before that, or when there is none for the
    /// type, and then CheckMaxLevel reports the maximum.
    /// </summary>
    IItemInfo? _itemInfo;

    /// <summary>The chosen material: its map id, or -1 for none.</summary>
    (int MapID, ItemType Type) _material = (-1, default);

    /// <summary>
    /// Looked up anew at each use, so BreakLimit shows the raised limit right after a break.
    /// </summary>
    RollStatsUpgradableItem? Item => _infos.Find(_currentType, _currentMapID);

    int BreakLimit => Item?.BreakLimit ?? 0;

    /// <summary>
    /// Draws nothing; Refresh has to follow.
    /// </summary>
    public void BindData(EnhanceModel enhanceModel, EnhanceEquipmentPanelPresenter presenter) =>
        (_presenter, _currentMapID, _currentType) = (presenter, enhanceModel.mapId, enhanceModel.itemType);

    public void AddListeners()
    {
        _confirmBtn.OnClick.Add(OnClickConfirmLimitBreak);
        _addBtn.OnClick.Add(OnClickAddResource);
        _signalBus.Subscribe<ChooseResourceLimitBreakSignal>(OnChooseItem);
    }

    /// <summary>
    /// Needed before the listeners are added again, or one click would act twice. RemoveAll also
    /// drops click handlers that others have put on these two buttons.
    /// </summary>
    public void RemoveListeners()
    {
        _confirmBtn.OnClick.RemoveAll();
        _addBtn.OnClick.RemoveAll();
        _signalBus.Unsubscribe<ChooseResourceLimitBreakSignal>(OnChooseItem);
    }

    public void Refresh()
    {
        _itemInfo = _infos.Make(_currentType);
        // Comes after Make, because the amount it writes counts twins through _itemInfo, and
        // before the early return, so that no material of an earlier item stays chosen.
        Choose(-1, default);
        if (_itemInfo is null || Item is not { } item) return;
        _nameTMP.Text = LocalizationManager.GetTranslation(_itemInfo.GetName(item.ID));
        _dpsTMP.Text = $"DPS {_itemInfo.GetDPS(_currentMapID):F0}";
        _bgImg.Style = _itemBgso.GetItemBGInfoWithStar(0);
        _iconImg.Icon = _icons.GetItemIcon(_currentType, item.ID);
        ShowInfo();
    }

    /// <summary>
    /// Either bound ends it: the 5 limits of this tab or the item's own. Without _itemInfo the
    /// comparison with false gives true, so nothing can be raised.
    /// </summary>
    public bool CheckMaxLevel() => BreakLimit >= MostLimits || _itemInfo?.CheckMaxLimitBreak(_currentMapID) != false;

    /// <summary>
    /// Needs _itemInfo; its callers run only after Refresh has made it.
    /// </summary>
    void ShowInfo()
    {
        // Levels count from 0 and are written from 1: a level of 9 with a maximum of 19 reads
        // 10/20.
        int limit = BreakLimit, highest = _itemInfo!.GetMaxLevel(_currentMapID) + 1;
        bool isMaximum = CheckMaxLevel();
        _levelLimitBreakTMP.Text = World.Texts.Format("limit_break_available", limit, MostLimits);
        _levelTMP.Text = World.Texts.Format("level_x", $"{_itemInfo.GetCurrentLevel(_currentMapID) + 1}/{highest}");
        _currentLevel.SetText($"{limit}");
        _currentLevel.SetBG(limit);
        _nextLevel.SetText($"{limit + 1}");
        _nextLevel.SetBG(limit + 1);
        _nextLevel.SetActive(!isMaximum);
        _arrowObj.Object.SetActive(!isMaximum);
        _panelMaxLevel.Object.SetActive(isMaximum);
        _panelLimitBreak.Object.SetActive(!isMaximum);
    }

    void OnChooseItem(ChooseResourceLimitBreakSignal signal) => Choose(signal.mapID, signal.type);

    /// <summary>
    /// Keeps the material and brings icon, plus sign, amount and confirm button in line with it. A
    /// map id below 0 clears the choice.
    /// </summary>
    void Choose(int mapID, ItemType type)
    {
        _material = (mapID, type);
        bool isChosen = mapID >= 0;
        _plusObject.Object.SetActive(!isChosen);
        _iconResource.Object.SetActive(isChosen);
        _confirmBtn.IsOff = !isChosen;
        // Before a choice all usable materials count, afterwards only those of the chosen sort: 2
        // hammers and 3 twins read 5/1, then 2/1 once a hammer is chosen.
        _amountTMP.Text = $"{CountMaterials(isChosen ? type : null)}/1";
        if (!isChosen) return;
        // A twin is of the same kind as the item, so the item's own icon serves for it.
        _iconResource.Icon = type == ItemType.LimitBreakHammer
            ? _icons.GetResourceIcon(ResourceType.LimitBreakHammer, 0)
            : _icons.GetItemIcon(_currentType, Item?.ID ?? 0);
    }

    /// <param name="type">Null for all that will do.</param>
    int CountMaterials(ItemType? type)
    {
        // The -1 asks for the twins with none of them marked as chosen.
        int hammers = _userRecordManager.GetResourceWithType(ResourceType.LimitBreakHammer, 0), twins = _itemInfo?.LoadDataWithID(_currentMapID, -1).Count ?? 0;
        return type is null ? hammers + twins : type == ItemType.LimitBreakHammer ? hammers : twins;
    }

    void OnClickAddResource()
    {
        if (_itemInfo is null) return;
        bool isHammer = _material is { MapID: >= 0, Type: ItemType.LimitBreakHammer };
        int hammers = _userRecordManager.GetResourceWithType(ResourceType.LimitBreakHammer, 0);
        var materials = new List<Data>();
        // Hammers are only a number in the player's record, so each gets an entry of its own here,
        // and the first stands for the chosen one.
        for (int i = 0; i < hammers; i++) materials.Add(new DataEquipment { slot = -1, itemType = ItemType.LimitBreakHammer, isChoose = isHammer && i == 0 });
        // While a hammer is chosen no twin may be marked, hence -1; otherwise the chosen twin's
        // map id is handed on.
        materials.AddRange(_itemInfo.LoadDataWithID(_currentMapID, isHammer ? -1 : _material.MapID));
        var model = new LimitBreakResourceModel { data = materials, isActive = _material.MapID >= 0 };
        _screenManager.OpenScreen<ChooseResourceLimitBreakPresenter, LimitBreakResourceModel>(model);
    }

    void OnClickConfirmLimitBreak()
    {
        // The maximum is told first, even when no material is chosen.
        if (CheckMaxLevel()) TellMaximum();
        else if (_material.MapID < 0) ToastManager.Instance.ShowToast(ScriptLocalization.empty_mat, ToastManager.Instance.WarningColor, ToastRise, ToastStay);
        else _screenManager.OpenScreen<LimitBreakCWPresenter, LimitBreakModel>(Describe(isYes =>
        {
            // After a No the material stays chosen.
            if (isYes) BreakNow();
        }));
    }

    void TellMaximum() =>
        _screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = ScriptLocalization.max_upgrade });

    /// <summary>
    /// Reads the limit at the moment of the call: the question shows the old one, the success
    /// window the new one. A limit of 2 gives rank 2 and level 1.
    /// </summary>
    LimitBreakModel Describe(Action<bool>? callback) => new()
    {
        title = ScriptLocalization.confirm_limit_break,
        hideButtons = false,
        rank = BreakLimit,
        level = BreakLimit - 1,
        icon = _iconImg.Icon,
        bg = _bgImg.Style,
        name = _nameTMP.Text,
        callback = callback,
    };

    void BreakNow()
    {
        // The maximum is checked again, as the question stood open in between. The limit rises
        // only when Close returns true, so a material that is gone stops the break before anything
        // is raised.
        if (CheckMaxLevel() || !_till.Close(TakeMaterial)) return;
        _presenter.IsUpgrade = _presenter.ReloadData = true;
        _itemInfo!.LimitBreak(_currentMapID);
        AudioManager.Play2DSfx("ui_equip_evolve");
        // The spent material must not stay chosen. This also counts the rest anew, and ShowInfo
        // then draws the raised limit.
        Choose(-1, default);
        ShowInfo();
        _screenManager.OpenScreen<LimitBreakSuccessCWPresenter, LimitBreakModel>(Describe(null));
    }

    /// <summary>False when it is gone meanwhile.</summary>
    bool TakeMaterial()
    {
        var (mapID, type) = _material;
        switch (type)
        {
            case ItemType.LimitBreakHammer:
                // Looked at before the subtraction, so that a missing hammer gives false and takes
                // nothing.
                if (_userRecordManager.GetResourceWithType(ResourceType.LimitBreakHammer, 0) < 1) return false;
                _userRecordManager.MinusResourceWithType(ResourceType.LimitBreakHammer, 0, 1, Where, _presenter.Detail);
                return true;
            // A drone is taken as a resource under its own map id, after a look whether it is
            // still there.
            case ItemType.Drone:
                if (_userRecordManager.GetDroneItemByMapID(mapID) is null) return false;
                _userRecordManager.MinusResourceWithType(ResourceType.Drone, mapID, 1, Where, _presenter.Detail);
                return true;
            // The removal itself tells whether the weapon was there.
            case ItemType.Weapon: return _userRecordManager.RemoveWeaponInInventory(mapID);
            // No other type can be spent, so the break does not go on.
            default: return false;
        }
    }
}
