namespace Drellix.Game.Definitions.Checking;

/// <summary>A number or the amounts of rewards that make no sense below 0. The check of the tables sees to it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class NotNegativeAttribute : Attribute;
