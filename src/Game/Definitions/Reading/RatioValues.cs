namespace Drellix.Game.Definitions.Reading;

/// <summary>A whole number with its weight in a random choice, written Ratio:Value in a cell.</summary>
public readonly record struct RatioValueInt(float Ratio, int Value);

/// <summary>A number with its weight in a random choice, written Ratio:Value in a cell.</summary>
public readonly record struct RatioValueFloat(float Ratio, float Value);
