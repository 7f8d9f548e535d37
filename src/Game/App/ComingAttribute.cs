namespace Drellix.Game.App;

/// <summary>Marks a class that has only what others need of it so far.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Interface)]
public sealed class ComingAttribute : Attribute;
