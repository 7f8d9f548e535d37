/*
 * Runs the panel on which the options of one item are rolled anew. BindData names the item and
 * comes before Refresh, which makes the item's info, draws the header and reads the options into
 * the three lists. A press on the roll button passes the checks of ChangeRollStat, which hands the
 * cost and Roll to the presenter. Roll keeps the old options, rolls, reads the new ones, opens a
 * popup with both and draws the panel again.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>The options of a drone: each roll changes those that are not locked.</summary>
public sealed class EquipmentChangeOption : Component, IEnhancePanel
{
    [Setting] LockRollStatPanel _lockRollStatPanel;
    [Setting("Rolls.")] Button _confirmBtn;
    [Setting("Leads to the locks.")] Button _optionBtn;
    [Setting("Wakes a hidden option.")] Button _unlockBtn;
    [Setting] Button _infoResourceBtn;
    [Setting("Shown where an option can still be woken.")] UIRect _hiddenData;
    [Setting("The options that every drone of this kind has.")] LockOptionView _mainOptionView;
    [Setting("The options that were rolled for this one.")] LockOptionView _subOptionView;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _costChangeTMP;
    [Setting] Image _itemImg;
    [Setting("Frame of the picture; its style tells the rank.")] Widget _bgImg;
    [Setting] TextWidget _levelTMP;
    [Setting] RunningNumber _dps;
    [Setting] StarView _starView;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly EquipmentInfos _infos;
    [Inject] readonly StaticConfigsBlueprint _staticConfigsBlueprint;

    EnhanceEquipmentPanelPresenter _presenter = null!;
    int _currentMapID;
    ItemType _currentType;
    /// <summary>
    /// Null before the first Refresh; the methods that read it then fall back to empty lists, a
    /// hidden field or 0.
    /// </summary>
    IItemInfo? _itemInfo;

    public List<DataRollStat> MainStatInfos { get; private set; } = [];

    public List<DataRollStat> SubStatInfos { get; private set; } = [];

    /// <summary>All options as the player's record has them.</summary>
    public List<DataRollStat> CachedStats { get; private set; } = [];

    ResourceRecord Cost => _staticConfigsBlueprint.OptionChangeCost;

    public void BindData(EnhanceModel enhanceModel, EnhanceEquipmentPanelPresenter presenter)
    {
        _lockRollStatPanel.BindData(enhanceModel, presenter, this);
        _lockRollStatPanel.Object.Hide();
        (_presenter, _currentMapID, _currentType) = (presenter, enhanceModel.mapId, enhanceModel.itemType);
        _dps.Reset();
        // Refresh leaves the cost alone; only this call and Roll bring it up to date.
        SetCost();
    }

    public void AddListeners()
    {
        _confirmBtn.OnClick.Add(ChangeRollStat);
        _unlockBtn.OnClick.Add(TellComing);
        _optionBtn.OnClick.Add(TellComing);
        _infoResourceBtn.OnClick.Add(ShowInfoResource);
        _lockRollStatPanel.AddListeners();
    }

    public void RemoveListeners()
    {
        // RemoveAll empties a button's OnClick, so handlers added from elsewhere would go as well.
        _confirmBtn.OnClick.RemoveAll();
        _unlockBtn.OnClick.RemoveAll();
        _optionBtn.OnClick.RemoveAll();
        _infoResourceBtn.OnClick.RemoveAll();
        _lockRollStatPanel.RemoveListeners();
    }

    public void Refresh()
    {
        // Made anew, since BindData may have brought another type.
        _itemInfo = _infos.Make(_currentType);
        ShowHeader();
        // Has to come before ShowOptions, which draws the lists that are filled here.
        ResetRollStatView();
        ShowOptions();
    }

    /// <summary>Reads the options again.</summary>
    public void ResetRollStatView()
    {
        MainStatInfos = _itemInfo?.GetRollStatData(_currentMapID, true, false) ?? [];
        SubStatInfos = _itemInfo?.GetRollStatData(_currentMapID, false, false) ?? [];
        // Main options first, then the others: GetChangeOptionModel pairs old and new by position.
        // It is a new list each time, so one held from before keeps its entries.
        CachedStats = [.. MainStatInfos, .. SubStatInfos];
        _hiddenData.Object.SetActive(_itemInfo?.AvailableHiddenData(_currentMapID) == true);
    }

    public void CloseLockOption()
    {
        _lockRollStatPanel.Object.Hide();
        // The locks may have changed in the panel, and ChangeRollStat and the rows go by the lists
        // read here.
        ResetRollStatView();
        ShowOptions();
    }

    void ShowHeader()
    {
        // These stay where there is no info or no item: the level reads 0/0, with one star of one.
        int level = 0, highest = 0, stars = 1, mostStars = 1;
        if (_itemInfo is not null && _infos.Find(_currentType, _currentMapID) is { } item)
        {
            (level, highest) = (item.Level + 1, _itemInfo.GetMaxLevel(_currentMapID) + 1);
            // Level and highest were raised by 1 for display, so highest - 1 goes back to the
            // count from 0 that the conversion takes for item.Level. A drone's stars are its rank
            // plus 1; other types show one star of two.
            bool isDrone = _currentType == ItemType.Drone;
            (stars, mostStars) = isDrone ? (GameServices.ConvertLevelToRank(item.Level) + 1, GameServices.ConvertLevelToRank(highest - 1) + 1) : (1, 2);
            _nameTMP.Text = LocalizationManager.GetTranslation(_itemInfo.GetName(item.ID));
            _itemImg.Icon = _icons.GetItemIcon(_currentType, item.ID);
            // Back to the rank counted from 0; for types other than drones this is 0.
            _bgImg.Style = _itemBgso.GetItemBGInfoWithStar(stars - 1);
        }
        else (_nameTMP.Text, _itemImg.Icon, _bgImg.Style) = ("", null, null);
        _levelTMP.Text = Figures.Level($"{level}/{highest}");
        _starView.ShowStar(stars, mostStars);
        ResetDPS();
    }

    void ResetDPS() => _dps.Show((long)MathF.Round(_itemInfo?.GetDPS(_currentMapID) ?? 0));

    void ShowOptions()
    {
        _mainOptionView.SetInfo(MainStatInfos);
        _subOptionView.SetInfo(SubStatInfos);
    }

    void SetCost()
    {
        // What the player owns is read at each call, so Roll calls this again at its end.
        int owned = _userRecordManager.GetResourceWithType(Cost.Type, Cost.ItemID);
        _costChangeTMP.Text = $"{UIServices.ToIconResource(Cost)} {UIServices.ToTextCompare(owned, Cost.Amount)}";
        _confirmBtn.IsOff = !_userRecordManager.IsEnoughResource(Cost);
    }

    void ChangeRollStat()
    {
        // The result of the last roll may still be on its way.
        if (_screenManager.PresenterIsShowing<PopupChangeOptionPresenter>()) return;
        // TrueForAll also holds for an empty list, so an item without options gets this message
        // too and never reaches the presenter.
        if (CachedStats.TrueForAll(option => option.isLock)) ToastManager.Say(ScriptLocalization.all_stats_locked);
        else _presenter.CheckResourceToActive([Cost], Roll, null, "change_opt_equip");
    }

    void Roll()
    {
        _presenter.IsUpgrade = true;
        // In the language of now, or they could not be compared.
        ResetRollStatView();
        // Must be taken before the roll. The next ResetRollStatView puts a new list in CachedStats
        // and does not refill this one.
        var previous = CachedStats;
        _userRecordManager.ReRollStatsOf(_currentType, _currentMapID);
        ResetDPS();
        ResetRollStatView();
        // The model needs CachedStats as read after the roll. It leaves out locked options and
        // those with a negative index; minValue carries the value before and maxValue the one
        // after. An unavailable option counts as "0", so one that the roll wakes with 12 is shown
        // as going from 0 to 12.
        _screenManager.OpenScreen<PopupChangeOptionPresenter, ChangeOptionModel>(GetChangeOptionModel(previous));
        ShowOptions();
        SetCost();
    }

    /// <summary>The options that the roll could change, with the values before and after.</summary>
    ChangeOptionModel GetChangeOptionModel(List<DataRollStat> previous) => new()
    {
        iconImg = _itemImg.Icon,
        bgImg = _bgImg.Style,
        hideButtons = false,
        statInfos =
        [
            .. previous.Zip(CachedStats).Where(pair => pair.First.index >= 0 && !pair.First.isLock).Select(pair => new DataRollStat
            {
                index = pair.First.index,
                minValue = pair.First.isAvailable ? pair.First.value : "0",
                maxValue = pair.Second.isAvailable ? pair.Second.value : "0",
                isAvailable = pair.Second.isAvailable,
                isMax = pair.Second.isMax,
            }),
        ],
    };

    void ShowInfoResource() => _presenter.ShowInfoResource(Cost);

    static void TellComing() => ToastManager.Say(ScriptLocalization._feature_coming_soon);
}
