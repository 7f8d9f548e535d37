namespace Drellix.Game.UI.Shop;

// What the pages of the shop, their products and their popups tell each other.

public class InfoShopModel : ConfirmWindowBaseModel;

/// <summary>Opens the popup of something to fit into a vehicle.</summary>
public sealed class InfoEquipmentModel : InfoShopModel
{
    /// <summary>A row of the table of its kind.</summary>
    public int ID;

    public ItemType itemType;

    /// <summary>Shown and taken: what the player has seen on the card.</summary>
    public required ResourceRecord price;
}

/// <summary>Opens the popup of an amount of something.</summary>
public sealed class InfoSpecialShopModel : InfoShopModel
{
    /// <summary>A row of the special shop.</summary>
    public int ID;
}

/// <summary>An amount of money.</summary>
public sealed class InfoInAppModel : InfoShopModel
{
    public float price;
    public int amount;

    /// <summary>Comes on top.</summary>
    public int saleAmount;

    /// <summary>Place of the product in its table.</summary>
    public int id;
}

public sealed class DataEquipmentModel : InfoShopModel
{
    /// <summary>An icon.</summary>
    public string? visualImg;

    /// <summary>A style that tells the rank, or the class of damage.</summary>
    public string? bgImg;

    /// <summary>An icon; none for what has no class of damage.</summary>
    public string? classImg;

    /// <summary>A term.</summary>
    public string tmpName = "";

    /// <summary>How much it does, and what else, in the player's language.</summary>
    public string strength = "", ability = "";

    /// <summary>How many of them the player has.</summary>
    public int owned;

    public ResourceRecord price;
}

public sealed class DataResourceModel : InfoShopModel
{
    /// <summary>An icon.</summary>
    public string? visualImg;

    /// <summary>An icon; none for what has no class.</summary>
    public string? classImg;

    /// <summary>In the player's language.</summary>
    public string tmpName = "";

    public ResourceRecord price;
    public int amount;

    /// <summary>Percent, against as many of the smallest pack.</summary>
    public int saving;
}
