namespace Drellix.Engine.Pools;

/// <summary>What happens to an object that is to return to a pool that did not hand it out.</summary>
public enum Foreign { Refuse, Deactivate, Destroy }
