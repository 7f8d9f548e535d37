using Drellix.Game.UI.Home.Widgets.Views;

namespace Drellix.Game.UI.Shop;

public sealed class BattlePassMissionCellView : GenericEnhanceCellView<PlayerTaskMissionViewData>;
