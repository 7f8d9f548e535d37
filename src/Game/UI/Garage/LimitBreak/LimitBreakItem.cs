/*
 * Shows one material in the choice window and tells of a tap on it. The cell follows the selection
 * of its entry through selectedChanged, so the mark lives in the data and not in the cell. A tap
 * marks the entry in the whole list, then fires the signal that the window and the tab listen to.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A material: a hammer, or an item that the player has twice.</summary>
public sealed class LimitBreakItem : Component
{
    [Setting] Toggle _button;
    [Setting] Image _icon;
    [Setting("Its style tells the rank.")] Widget _frame;
    [Setting] TextWidget _levelTMP;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly EquipmentInfos _infos;

    DataEquipment? _data;

    /// <summary>Null hides the cell.</summary>
    public void ShowItemData(DataEquipment? data)
    {
        // Lets go of the old entry first, or its changes would go on moving this cell's toggle.
        _data?.selectedChanged -= _button.Show;
        _data = data;
        Object.SetActive(data is not null);
        if (data is null) return;
        data.selectedChanged += _button.Show;
        // The event tells only of later changes, so the present state is set by hand.
        _button.Show(data.isChoose);
        bool isHammer = data.itemType == ItemType.LimitBreakHammer;
        // An item that is not found counts as level 0, which is written as level 1.
        int level = isHammer ? 0 : _infos.Find(data.itemType, data.MapID)?.Level ?? 0;
        _icon.Icon = isHammer ? _icons.GetResourceIcon(ResourceType.LimitBreakHammer, data.id) : _icons.GetItemIcon(data.itemType, data.id);
        // Only drones get a frame by rank; the others take that of 0.
        _frame.Style = _itemBgso.GetItemBGInfoWithStar(data.itemType == ItemType.Drone ? GameServices.ConvertLevelToRank(level) : 0);
        _levelTMP.Text = isHammer ? "" : Figures.Level(level + 1);
    }

    protected override void OnCreated() => _button.OnClick.Add(OnClick_ChooseItem);

    void OnClick_ChooseItem()
    {
        if (_data is null) return;
        // Goes through the data and not the cells, so entries out of view lose their mark too. The
        // cell has to stand below a ChooseResourceScrollView.
        foreach (var cell in Object.GetAbove<ChooseResourceScrollView>()!.Data.OfType<DataEquipment>()) cell.isChoose = cell == _data;
        _signalBus.Fire(new ChooseResourceLimitBreakSignal { mapID = _data.MapID, type = _data.itemType });
    }
}
