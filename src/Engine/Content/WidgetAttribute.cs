namespace Drellix.Engine.Content;

/// <summary>An element of this component's name makes a child object that carries the component.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class WidgetAttribute : Attribute;
