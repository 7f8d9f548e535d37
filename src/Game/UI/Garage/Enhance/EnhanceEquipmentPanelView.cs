/*
 * Hands the options tab to the presenter, both by its own type and as the first tab.
 */
namespace Drellix.Game.UI.Garage;

public sealed class EnhanceEquipmentPanelView : EnhancePanelView
{
    [Setting("The tab with the options.")] EquipmentChangeOption equipmentChangeOption;


    public EquipmentChangeOption EquipmentChangeOption => equipmentChangeOption;

    public override IEnhancePanel FirstTab => equipmentChangeOption;
}
