namespace Drellix.Game.UI.Garage.Lists;

/// <summary>The items of an equipment panel.</summary>
public sealed class EquipmentScrollView : BaseScrollView;
