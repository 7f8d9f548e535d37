namespace Drellix.Game.UI.Garage;

// What the windows of the garage ask and show. Pictures are names of icons, grounds names of styles.

public sealed class GarageCWModel : ConfirmWindowBaseModel
{
    public string? visualImg;
    public string tmpContent = "";
}

public sealed class UnlockVehicleCWModel : ConfirmWindowBaseModel
{
    public int vehicleID;
}

public sealed class UnlockCWModel : ConfirmWindowBaseModel
{
    /// <summary>The player can pay.</summary>
    public bool canUnlock;

    /// <summary>Leads to the workbench in place of a price.</summary>
    public bool craft;

    /// <summary>The level of the campaign from which the slot is free.</summary>
    public int unlockLv;

    /// <summary>Ready to show.</summary>
    public string price = "";
}

public sealed class UpgradeItemModel : ConfirmWindowBaseModel
{
    public string tmpName = "";

    /// <summary>Stars before.</summary>
    public int intStar;

    public int maxStar;

    /// <summary>The rank that the preview shows.</summary>
    public int deltaRank;

    public bool isAddStar;

    /// <summary>What is better now.</summary>
    public InfoEvolve[] changes = [];
}

public sealed class LimitBreakModel : ConfirmWindowBaseModel
{
    /// <summary>The last limit that is broken, from 0; -1 for none.</summary>
    public int level;

    /// <summary>How many limits are broken.</summary>
    public int rank;

    public string? icon;
    public string? bg;
    public string name = "";
}

public sealed class ChangeOptionModel : ConfirmWindowBaseModel
{
    /// <summary>The bounds hold the values before and after.</summary>
    public List<DataRollStat> statInfos = [];

    public string? bgImg;
    public string? iconImg;
}
