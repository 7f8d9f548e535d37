namespace Drellix.Engine.Content;

/// <summary>
/// An empty setting of this class takes the nearest one by itself: on the same object, then above, then below. For the
/// usual partners: unit, script, body, path agent, animator, collider.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface)]
public sealed class PartnerAttribute : Attribute;
