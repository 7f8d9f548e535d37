using Drellix.Game.UI.Garage.Options;
using Drellix.Game.UI.Garage.Preview;

namespace Drellix.Game.UI.Garage.Enhance;

public sealed class EnhanceEquipmentPanelView : EnhancePanelView
{
    [Setting("The tab with the options.")] EquipmentChangeOption equipmentChangeOption = null!;

    [Setting("From where one sees the hall behind the options.")] ViewData _hallView = new();

    public EquipmentChangeOption EquipmentChangeOption => equipmentChangeOption;

    public ViewData HallView => _hallView;

    public override IEnhancePanel FirstTab => equipmentChangeOption;
}
