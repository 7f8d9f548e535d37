namespace Drellix.Game.UI.Shared;

// What the windows show that present something new.

public sealed class VehicleModel
{
    public int vehicleID;

    /// <summary>The player had it already and gets something else for it.</summary>
    public bool isCompensate;
}

public sealed class ReceiveItemModel : ConfirmWindowBaseModel
{
    public string tmpName = "";

    /// <summary>Name of an icon.</summary>
    public string? viusalImg;

    /// <summary>Name of a style; for attachments only.</summary>
    public string? bgImg;

    /// <summary>Stars, from 1.</summary>
    public int star;
}

public sealed class ReceiveModModel : ConfirmWindowBaseModel
{
    public int id;
}

public sealed class ReceiveResourceModel : ConfirmWindowBaseModel
{
    public ResourceRecord resource;
}

/// <summary>What a package or a banner gave, or what it may give.</summary>
public sealed class GachaResultModel : ConfirmWindowBaseModel
{
    public ResourceRecord[] resourceRecords = [];

    /// <summary>The chance of each record in percent; empty where it does not matter.</summary>
    public float[] rate = [];
}
