namespace Drellix.Game.Definitions.Checking;

/// <summary>A setting that no rule reads, so that its sheet needs no row for it.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SpareAttribute : Attribute;
