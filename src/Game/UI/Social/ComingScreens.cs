namespace Drellix.Game.UI.Social;

// Screens that are still to be built; each moves to a file of its own then.

public sealed class LeaderboardPresenter : ComingPresenter;

public sealed class ChatPresenter : ComingPresenter;

public sealed class PopUpFriendPresenter : ComingPresenter;

public sealed class PopUpMailBoxPresenter : ComingPresenter;

public sealed class PlayerInfoEditorPresenter : ComingPresenter;

public sealed class AccountLvBonusPresenter : ComingPresenter;
