namespace Drellix.Game.UI.Shared;

/// <summary>Where staff come from, by the number of the nation.</summary>
public sealed class NationSO
{
    [Setting] List<NationData> _nationList = [];

    public string? GetFlagNation(int id) => _nationList[id].FlagSprite;
}

public sealed class NationData
{
    [Setting] public string Name { get; private set; } = "";

    [Setting(Names = "Icon")] public string? FlagSprite { get; private set; }
}
