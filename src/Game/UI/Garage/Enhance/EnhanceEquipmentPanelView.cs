using Drellix.Game.UI.Garage.Options;

namespace Drellix.Game.UI.Garage.Enhance;

public sealed class EnhanceEquipmentPanelView : BaseView
{
    [Setting] Button backBtn = null!;
    [Setting("The tab with the options.")] EquipmentChangeOption equipmentChangeOption = null!;

    public Button BackBtn => backBtn;

    public EquipmentChangeOption EquipmentChangeOption => equipmentChangeOption;
}
