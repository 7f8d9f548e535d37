namespace Drellix.Game.Definitions.Reading;

/// <summary>One bonus of a tuning node, in percent, written BuffType:Value in a cell.</summary>
public readonly record struct TuningNodeData(BuffType NodeType, float Value);
