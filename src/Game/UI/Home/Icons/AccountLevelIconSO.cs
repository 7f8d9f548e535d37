namespace Drellix.Game.UI.Home.Icons;

/// <summary>The badges of account ranks.</summary>
public sealed class AccountLevelIconSO : CollectionIconImgSO;
