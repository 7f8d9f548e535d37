namespace Drellix.Game.UI.Shop;

/// <summary>A package on sale.</summary>
/// <param name="SubID">Which of several offers of the package.</param>
/// <param name="IsPriority">Shown before the others.</param>
public sealed record IAPRecordModel(int ID, int SubID, bool IsPriority);
