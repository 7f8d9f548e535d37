namespace Drellix.Game.UI.Home;

/// <summary>An entry of the notice line. Its texts are terms, or stand for themselves.</summary>
public readonly record struct UIScrollData
{
    /// <summary>Empty when the title is a countdown.</summary>
    public string? TitleTerm { get; init; }

    /// <summary>End of the countdown in Unix seconds; 0 for none.</summary>
    public long Timestamp { get; init; }

    /// <summary>Empty for none.</summary>
    public string? SecondTerm { get; init; }

    /// <summary>Shown when the countdown is over.</summary>
    public string? EndTerm { get; init; }
}
