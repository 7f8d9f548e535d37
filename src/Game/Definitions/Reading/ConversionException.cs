namespace Drellix.Game.Definitions.Reading;

/// <summary>A text that is no value of its type.</summary>
public sealed class ConversionException(string text, Type type)
    : FormatException($"The conversion cannot be performed.{Environment.NewLine}    Text: '{text}'{Environment.NewLine}"
        + $"    MemberType: {type.FullName}{Environment.NewLine}")
{
    /// <summary>The same in one line.</summary>
    public string Summary => $"'{text}' is not of the type {type.Name}.";
}
