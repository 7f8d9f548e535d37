namespace Drellix.Game.Sdk;

/// <summary>Values that may change for all players, or for those of a test, without a new build: one field each, whose first value is the usual one.</summary>
public abstract class ZomedaConfig;
