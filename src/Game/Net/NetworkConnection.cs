namespace Drellix.Game.Net;

/// <summary>Watches whether there is an internet connection.</summary>
[Coming]
public sealed class NetworkConnection;
