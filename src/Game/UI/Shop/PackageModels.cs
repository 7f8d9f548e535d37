namespace Drellix.Game.UI.Shop;

/// <summary>Opens the screen of a package.</summary>
public class BasePackageModel
{
    /// <summary>Lets the player ask for no more offers today.</summary>
    public bool showToggle;
}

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

/// <summary>What became of a member of staff who came with a package or a draw.</summary>
public enum StaffOutcome
{
    Joined,

    /// <summary>The player had this person already and got something else.</summary>
    Exchanged,

    /// <summary>The waiting room was full of better people.</summary>
    Left,
}
