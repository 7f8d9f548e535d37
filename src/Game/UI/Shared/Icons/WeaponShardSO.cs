namespace Drellix.Game.UI.Shared;

/// <summary>Pieces of guns.</summary>
public sealed class WeaponShardSO : ItemResourceSO;
