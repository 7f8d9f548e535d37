namespace Drellix.Game.UI.Shop;

/// <summary>A level of the battle pass in its track.</summary>
public sealed class BPComboRewardData : Data
{
    public int battlePassID;

    /// <summary>From 0.</summary>
    public int level;

    /// <summary>The first one that was not reached; it can be bought at once.</summary>
    public bool isNext;
}

/// <summary>A reward in a list.</summary>
public sealed class ScrollResourceData : Data
{
    public ResourceRecord record;
}
