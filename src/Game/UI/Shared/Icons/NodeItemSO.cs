namespace Drellix.Game.UI.Shared;

/// <summary>Looks of the nodes and lines of tuning maps. Looks are names of styles.</summary>
public sealed class NodeItemSO
{
    [Setting] public Colour VisitedColor { get; private set; } = Colour.White;

    [Setting] public Colour LockedColor { get; private set; } = new(128 / 255f, 128 / 255f, 128 / 255f);

    [Setting(Names = "Style")] public string? LineVisitedImage { get; private set; }

    [Setting(Names = "Style")] public string? LineLockedImage { get; private set; }

    [Setting("One for each rank of nodes.", Names = "Style")] public string[] RankBGs { get; private set; } = [];

    public string? GetBGWithRank(int rank) => rank >= 0 && rank < RankBGs.Length ? RankBGs[rank] : null;
}
