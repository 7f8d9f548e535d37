namespace Drellix.Game.UI.Base.Crafting.Infos;

/// <summary>For drones and weapons. They can be tried before they are built.</summary>
[PopupInfo("InfoCraftItem", isCloseWhenTapOutside: true)]
public sealed class InfoCraftItemPresenter(
    SignalBus signalBus, PlayerDroneBlueprint drones, PlayerGunBlueprint guns, StatsBlueprint stats, GameClientTracker tracker, SceneDirector director)
    : AbstractInfoCraftItemPresenter<InfoCraftItemView>(signalBus)
{
    const string TryScene = "Level_Try";

    CraftPreview _itemInfo = null!;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.TryBtn.OnClick.Add(Try);
    }

    protected override void Refresh()
    {
        _itemInfo = Type == ItemType.Drone ? new DroneCraftItem(drones, stats) : new WeaponCraftItem(guns);
        base.Refresh();
    }

    protected override void LoadGeneralInfo()
    {
        View.GeneralCraftItemInfo.SetData(_data.ItemID, Type, _itemInfo);
        View.SubOptionStat.LoadData([.. _itemInfo.GetRollStatData(_data.ItemID)]);
    }

    protected override string NameOf(int itemID) => _itemInfo.GetName(itemID);

    void Try()
    {
        tracker.SetTrySelection(-1, Type == ItemType.Weapon ? _data.ItemID : -1, Type == ItemType.Drone ? _data.ItemID : -1);
        director.LoadInnerLoadingScene(TryScene);
    }
}

public sealed class InfoCraftItemView : AbstractInfoCraftItemView
{
    [Setting] GeneralCraftItemInfoView _generalCraftItemInfo = null!;
    [Setting("What it can do, from the worst to the best.")] RollStatScrollView _subOptionStat = null!;
    [Setting] Button _tryBtn = null!;

    public GeneralCraftItemInfoView GeneralCraftItemInfo => _generalCraftItemInfo;

    public RollStatScrollView SubOptionStat => _subOptionStat;

    public Button TryBtn => _tryBtn;
}
