namespace Drellix.Engine.Content;

/// <summary>Many of this component stand on one object, such as the shapes of a model: a copy adds one, it changes none.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SeveralAttribute : Attribute;
