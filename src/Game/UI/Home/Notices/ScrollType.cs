namespace Drellix.Game.UI.Home;

/// <summary>The axes along which notices move.</summary>
public enum ScrollType { XAxis, YAxis, PointAxis }
