namespace Drellix.Game.UI.Shared;

/// <summary>Where staff come from, by the number of the nation.</summary>
public sealed class NationSO
{
    [Setting] List<NationData> _nationList = [];

    /// <summary>None for a nation of a newer game.</summary>
    public string? GetFlagNation(int id) => _nationList.ElementAtOrDefault(id)?.FlagSprite;
}

public sealed class NationData
{
    [Setting] public string Name { get; private set; } = "";

    [Setting(Names = "Icon")] public string? FlagSprite { get; private set; }
}
