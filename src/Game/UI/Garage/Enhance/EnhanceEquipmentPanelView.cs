using Drellix.Game.UI.Garage.Options;

namespace Drellix.Game.UI.Garage.Enhance;

public sealed class EnhanceEquipmentPanelView : EnhancePanelView
{
    [Setting("The tab with the options.")] EquipmentChangeOption equipmentChangeOption = null!;


    public EquipmentChangeOption EquipmentChangeOption => equipmentChangeOption;

    public override IEnhancePanel FirstTab => equipmentChangeOption;
}
