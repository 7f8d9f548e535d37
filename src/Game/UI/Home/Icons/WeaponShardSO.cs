namespace Drellix.Game.UI.Home.Icons;

/// <summary>Pieces of guns.</summary>
public sealed class WeaponShardSO : ItemResourceSO;
