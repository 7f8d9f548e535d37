namespace Drellix.Game.UI.Shared;

/// <summary>The badges of account ranks.</summary>
public sealed class AccountLevelIconSO : CollectionIconImgSO;
