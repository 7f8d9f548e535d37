namespace Drellix.Game.Definitions.Checking;

/// <summary>The keys of this table or nested collection run 0, 1, 2 without gaps. The check of the tables sees to it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class KeysFromZeroAttribute : Attribute;
