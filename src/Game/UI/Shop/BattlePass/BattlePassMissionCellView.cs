namespace Drellix.Game.UI.Shop;

public sealed class BattlePassMissionCellView : GenericEnhanceCellView<PlayerTaskMissionViewData>;
