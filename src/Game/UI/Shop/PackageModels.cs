namespace Drellix.Game.UI.Shop;

/// <summary>Opens the screen of a package.</summary>
public class BasePackageModel;

/// <summary>Opens the offer for a chapter that was won.</summary>
public sealed class ChapterCompletionModel : BasePackageModel
{
    /// <summary>From 0.</summary>
    public int chapter;
}

public sealed class BattlePassModel
{
    public int battlePassID;
}

/// <summary>What a package or a banner gave.</summary>
public sealed class GachaResultModel
{
    public ResourceRecord[] resourceRecords = [];
}
