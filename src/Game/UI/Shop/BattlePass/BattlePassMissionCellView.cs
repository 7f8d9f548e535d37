/*
 * Fixes the mission record as the type for the shared row.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

public sealed class BattlePassMissionCellView : GenericEnhanceCellView<PlayerTaskMissionViewData>;
